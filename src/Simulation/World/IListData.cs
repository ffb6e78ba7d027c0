namespace Pitchwright.Simulation;

/// <summary>Marks what a long list can show, a row for each.</summary>
public interface IListData;
