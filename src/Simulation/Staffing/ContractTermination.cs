namespace Pitchwright.Simulation;

/// <summary>The user's wish to end a contract early. The board decides, and answers by mail.</summary>
public static class ContractTermination
{
    private const int LosingStreak = 10;

    /// <summary>Whether he is still at the user's club, or lent out by it.</summary>
    public static bool IsStillHere(Person person) => ContractTalk.IsOwn(person) || person is Player { _currentClub.IsUsersClub: true };

    /// <summary>False if the request never reached the board, since he has left meanwhile; the user is told so.</summary>
    public static bool Request(Person person)
    {
        var client = Client.Of(person);
        if (MyClub is not { } club || !IsStillHere(person))
        {
            client.SayHeHasLeft();
            return false;
        }

        if (client.GetObjectionToTermination(club) is { } refusal)
        {
            client.SendMail(refusal, delay: 0, expiry: 3, action: MailAction.Attention);
            return true;
        }

        client.Terminate(club);
        client.SendMail(Mail.MailType.TerminateContractAgreed, delay: 0, expiry: 2);
        return true;
    }

    public static bool AreWeOnALosingStreak(Club myClub) =>
        myClub.GetGamesPlayed() >= LosingStreak
        && FixtureManager.Instance.GetLastXFixturesForClub(myClub.ClubID, LosingStreak).Count(fixture => fixture.GetLoser() == myClub) == LosingStreak;
}
