/*
 * Opens the feast's window, and turns a wish to sign for a missed day into a question with its
 * price. The request is sent only after the player agrees and the price check passes.
 */
namespace Q9Game;

/// <summary>Opens the feast of the immortals, and asks before a missed day is paid for.</summary>
public sealed class ImmortalCelebrationUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<ImmortalCelebrationMainUI>(IImmortalCelebrationUI_Event.ShowImmortalCelebrationMainUI);
        GameEvent.AddListener<uint>(IImmortalCelebrationUI_Event.ShowSignRetroActiveUI, ShowSignRetroactiveUI);
    }

    private static void ShowSignRetroactiveUI(uint day)
    {
        // The price is read once, so the amount named in the question is also the one checked on
        // agreement.
        var price = ImmortalCelebrationDataMgr.Instance.LateSignPrice;
        // If the item isn't configured, its name stays empty and only the number shows.
        var text = G.R(TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_RETROACTIVE_DESC, $"{price.Need} {ItemConfigDataMgr.Instance.GetItemConfig(price.ShownItemId)?.ItemName}", day);
        Question.Ask(TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_SIGN_RETROACTIVE, text, () =>
        {
            if (price.Check()) ImmortalCelebrationNetMgr.Instance.SendImmortalCelebrationSignReq(day);
        });
    }
}
