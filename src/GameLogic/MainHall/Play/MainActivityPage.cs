/*
 * Builds the list of mode cards when the window is created and rebuilds it whenever one of the
 * watched events reports changed opening data. InitPage does all of it and reuses the cards in
 * m_cards.
 */
using Engine;

namespace Q9Game;

/// <summary>List of all modes besides the story.</summary>
public sealed class MainActivityPage : UIWindow
{
    /// <summary>Sorting number of the row that announces further modes.</summary>
    private const int c_moreToCome = 99;

    private readonly List<MainChallengeItemBase> m_cards = [];
    private Transform m_rectContent, m_goMoreActivity;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty() => CreateWidget<CurrencyDisplayBlock>("m_goTopInfo");

    protected override void RegisterEvent() =>
        WatchUIEvents(InitPage, IGodTreeUI_Event.UpdateGodTreeNextActOpenTime, ICommUI_Event.OnActivityOpenChg, IFuncOpenLogic_Event.OnFuncOpenDataChange);

    protected override void OnCreate() => InitPage();

    private void InitPage()
    {
        var modes = MainActivityConfigMgr.Instance.GetChallengActivityCfgsList();
        // RemoveAll drops the announcing row, so it gets no card, and its count decides whether
        // the separate node shows.
        m_goMoreActivity.SceneObject.SetActive(modes.RemoveAll(static cfg => cfg.SortingID == c_moreToCome) > 0);
        AdjustIconNum(m_cards, modes.Count, m_rectContent);
        for (var i = 0; i < modes.Count; i++)
            m_cards[i].Init(modes[i]);

        // Cards added above may stand behind this node, so it is moved to the end again.
        m_goMoreActivity.SiblingIndex = m_rectContent.ChildCount - 1;
    }
}
