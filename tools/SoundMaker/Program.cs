/*
 * Writes all sounds of the table as wave files into the folder named on the command line. The
 * table pairs a file name with the method that makes the sound and with its loudness;
 * WaveFile.Save levels the result and stores it.
 */
using Pitchwright.SoundMaker;

if (args.Length != 1)
{
    Console.Error.WriteLine("usage: SoundMaker FOLDER");
    return 1;
}

// Holds methods, not waves, so nothing is computed until the loop below. Loudness scales the
// levelled sound, so gains inside a maker set its balance, not its final volume.
var sounds = new (string Name, Func<Wave> Make, double Loudness)[]
{
    ("buttonclick", Interface.Click, 0.6),
    ("rewardGiven", Interface.Reward, 0.9),
    ("incommingMail", Interface.Mail, 0.85),
    ("panelin", Interface.PanelIn, 0.5),
    ("panelout", Interface.PanelOut, 0.5),
    ("panelswish", Interface.Swish, 0.5),
    ("newshit", Interface.NewsHit, 0.9),
    ("tweet", Interface.Tweet, 0.6),
    ("incomingCall", Interface.Ringing, 0.9),
    ("hangUp", Interface.HangUp, 0.7),
    ("phoneCall", Interface.Talking, 0.4),
    ("CrowdExcited", Crowd.Excited, 1),
    ("CrowdDisappointed1", () => Crowd.Sigh(63, 2.1, 1.35, 0.85, true), 0.9),
    ("CrowdDisappointed2", () => Crowd.Sigh(65, 2.6, 1.1, 0.72, false), 0.85),
    ("CrowdDisappointed3", () => Crowd.Sigh(67, 1.5, 1.6, 1.15, true), 0.9),
    ("CrowdAngry", Crowd.Angry, 0.9),
    ("BallKick", Match.Kick, 1),
    ("NetWhoosh", Match.Net, 0.8),
    ("BallPost", Match.Post, 0.95),
    ("Crowdclaps", Crowd.Claps, 0.9),
    ("Crowdchants", Crowd.Chants, 0.9),
    ("CrowdDrums", Match.Drums, 0.95),
    ("CrowdLa", Crowd.La, 0.85),
    ("MatchKickOff", Ground.KickOff, 0.5),
    ("MatchShot", Ground.Shot, 0.9),
    ("MatchGoal", Ground.Goal, 1),
    ("MatchSave", Ground.Save, 0.85),
    ("MatchMiss", Ground.Miss, 0.85),
    ("MatchMissLong", Ground.MissLong, 0.7),
    ("MatchYellowCard", Ground.Yellow, 0.6),
    ("MatchRedCard", Ground.Red, 0.8),
    ("MatchEndHalfGood", Ground.HalfEnd, 0.5),
    ("MatchPenaltyAwarded", Ground.Penalty, 0.5),
    ("MatchSubstitution", Ground.Substitution, 0.7),
    ("MatchAmbience", Ground.Ambience, 0.25),
};

Directory.CreateDirectory(args[0]);
// Sounds are made side by side, which works because makers create their own waves and generators.
// Names must differ, or two threads would write one file.
Parallel.ForEach(sounds, sound => WaveFile.Save(Path.Combine(args[0], sound.Name + ".wav"), sound.Make(), sound.Loudness));
return 0;
