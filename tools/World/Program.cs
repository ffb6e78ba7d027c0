/*
 * Builds the world from the lists, then writes its files and the balance; exits with 2 for wrong
 * arguments and 1 for a caught data or file error.
 */
using Pitchwright.World;

if (args is not [var lists, var made])
{
    Console.Error.WriteLine("Say where the lists are and where the world goes.");
    return 2;
}

try
{
    Directory.CreateDirectory(made);
    var session = new GameSession(rng: new Rng(WorldMaker.Seed));
    GameSession.Current = session;
    new WorldMaker(lists, session).Make();
    WorldFiles.Write(session.DataManager, made);
    Balance.Write(made);
    return 0;
}
catch (Exception problem) when (problem is FormatException or IOException or InvalidDataException)
{
    Console.Error.WriteLine($"World : error : {problem.Message}");
    return 1;
}
