/*
 * Counts games, results and league points for one stretch at a club. Reset opens a stretch,
 * AddResult then books one game at a time, and SetFromRecord copies one tally into another. Layout
 * passes the same fields to a save or takes them from it. Today and MyClub are reached without a
 * user object, so the class holds no link back to its user.
 */
namespace Pitchwright.Simulation;

public sealed partial class QXVUser
{
    /// <summary>The results of one stretch of the user's career.</summary>
    public sealed class ClubRecord : IListData
    {
        public int _played;
        public int _won;
        public int _drawn;
        public int _lost;
        public int _leaguePlayed;
        public int _points;
        /// <summary>
        /// -1 stands for no club, the value Reset also writes when the user has none.
        /// </summary>
        public int _clubID = -1;
        public string _startDate = "";
        public string _endDate = "";

        /// <summary>Adds a win (1), a draw (0) or a loss; only league games bring points.</summary>
        public void AddResult(int result, bool leagueGame)
        {
            _played++;
            if (leagueGame)
                _leaguePlayed++;

            // Worked out for cup games too, but added just for league games: a league win followed
            // by a cup draw gives two played, one league game and 3 points.
            var points = 0;
            switch (result)
            {
                case 0:
                    _drawn++;
                    points = 1;
                    break;
                case 1:
                    _won++;
                    points = 3;
                    break;
                // Anything but 0 and 1 lands here, so -1 and 2 both count as a loss, and wins,
                // draws and losses still add up to the games played.
                default:
                    _lost++;
                    break;
            }
            if (leagueGame)
                _points += points;
        }

        /// <summary>Begins anew today, at the user's present club.</summary>
        public void Reset()
        {
            _played = _won = _drawn = _lost = _leaguePlayed = _points = 0;
            _startDate = StoredDate.Write(Today);
            _endDate = "";
            _clubID = MyClub?.ClubID ?? -1;
        }

        /// <summary>Takes over everything but the end date.</summary>
        public void SetFromRecord(ClubRecord oldRecord)
        {
            // Numbers and strings are copied one by one, so the two records stay independent
            // afterwards. This record keeps its own end date.
            _played = oldRecord._played;
            _won = oldRecord._won;
            _drawn = oldRecord._drawn;
            _lost = oldRecord._lost;
            _leaguePlayed = oldRecord._leaguePlayed;
            _points = oldRecord._points;
            _startDate = oldRecord._startDate;
            _clubID = oldRecord._clubID;
        }

        internal void Layout(RecordFields fields)
        {
            // The order is part of the save format, and the same lines serve reading and writing.
            fields.Take(ref _played);
            fields.Take(ref _won);
            fields.Take(ref _drawn);
            fields.Take(ref _lost);
            fields.Take(ref _leaguePlayed);
            fields.Take(ref _points);
            fields.Take(ref _clubID);
            fields.Take(ref _startDate);
            fields.Take(ref _endDate);
        }
    }
}
