namespace Pitchwright.Game.Tests;

/// <summary>What the tests of the markets' screens do again and again.</summary>
internal static class MarketGame
{
    /// <summary>A hub on the second day of July, when the clubs have listed their players and begun their searches.</summary>
    public static HubGame InJuly(bool portrait = false) => new(portrait, prepare: () =>
    {
        DateManager.Instance.SetDate(new DateTime(2019, 7, 2));
        TransferMarket.Instance.Reset();
        TransferMarket.Instance.TransferWindowUpdate();
        MyClub!._financeController.TransferBudget = 20_000_000;
        MyClub._financeController.WageBudget *= 2;
        Utils.ResetAllAgentsConfidenceInYou();
        MailManager.Instance.ClearMail();
        TickerTapeList.Instance.ClearAllMessages();
    });

    public static T Shown<T>(this PlayedGame game) where T : Element => game.Stage.Root.FindAll<T>().Last(element => element.IsLive);

    public static bool IsShown<T>(this PlayedGame game) where T : Element => game.Stage.Root.FindAll<T>().Any(element => element.IsLive);

    /// <summary>Answers the question with that caption by a click on it and one on the answer.</summary>
    public static void Choose(this PlayedGame game, string caption, string answer)
    {
        var choice = game.Stage.Root.FindAll<Choice>().Last(choice => choice.IsLive && choice.Find<Label>()!.Text == caption);
        game.Stage.Input.Click(choice.List);
        game.Stage.Run(10);
        game.Stage.Input.Click(game.Stage.Overlay.FindAll<Label>().First(label => label.Text == answer));
        game.Stage.Run(10);
    }

    /// <summary>The button with that text that can be reached: a pop-up's, if one is open.</summary>
    public static PushButton Button(this PlayedGame game, string text) =>
        game.Stage.Root.FindAll<PushButton>().FirstOrDefault(button => button is { IsLive: true, IsInteractable: true } && button.Text == text)
        ?? throw new InvalidOperationException($"No {text} among: " + string.Join(" | ", game.Stage.Root.FindAll<Label>(evenInactive: false)
            .Select(label => label.Text)));

    public static void PressOnTop(this PlayedGame game, string text)
    {
        game.Stage.Run(40);
        game.Stage.Input.Click(game.Button(text));
        game.Stage.Run(40);
    }

    public static void FindByName(this HubGame game, string text)
    {
        game.Open(ScreenID.Options);
        game.Open(ScreenID.Transfers);
        game.Press("Find a player");
        game.Stage.Input.Type(text);
        game.Stage.Input.Tap(Key.Enter);
        game.Stage.Run(40);
    }

    public static Mail Read(this HubGame game, Mail.MailType type)
    {
        var mail = MailManager.Instance.GetMail(unreadOnly: false).First(mail => mail._mailType == type);
        game.Hub.Panels.ShowMail(mail);
        game.Stage.Run(40);
        return mail;
    }

    /// <summary>Gives the agent all that he could want. Answers with what that costs at once, beside the fee.</summary>
    public static int AgreeTerms(this HubGame game)
    {
        var talk = PanelManager.Instance.Get<StaffRenewContractPopUp_Panel>()!.Talk;
        game.PlayUntil(() => talk.IsBargaining);
        talk.Offer(2 * talk.Asking, 50 * talk.Asking, term: 3);
        game.PressOnTop(ScriptLocalization.SubmitOffer);
        game.PressOnTop("Okay");
        return talk.SigningOnFee + talk.AgentsFee;
    }

    public static Player ForSale() => TransferMarket.Instance.TransferList.Where(player => player._currentClub != MyClub && !player.IsStarPlayer()
        && player.IsPlayerAttractedToClub(MyClub) && player.GetMinFeeThatTheClubWillAccept() > player.GetGenericPlayerValuation() / 2)
            .MaxBy(player => player.Overall)!;

    public static Staff CoachUnderContract() => StaffTransferMarket.Instance
        .GetAvailableStaff(new StaffFilter { _staffRole = StaffType.Coach, contractStatus = StaffFilter.UnderContract }).MaxBy(coach => coach.Rating)!;
}
