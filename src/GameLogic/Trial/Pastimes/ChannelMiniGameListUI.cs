/*
 * Shows one item for each game of a set, taken from ChannelMiniGameEntryDataMgr. A tap stores the
 * game's type there and opens the main mini-game window; new progress data fills the list again.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Lists the mini-games of a channel.</summary>
public sealed class ChannelMiniGameListUI : UIWindow
{
    private readonly List<MiniGameListItem> m_itemLst = [];
    private Transform m_tfRows;
    private SceneObject m_itemMiniGame;
    private uint m_setType;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void InitUI(uint type)
    {
        // Kept for the refresh event, which brings no type and calls this method again with the
        // stored one.
        m_setType = type;
        var games = ChannelMiniGameEntryDataMgr.Instance.GetMiniGameSetCfgLst(type);
        // Fits the number of items to the games first, so that the pairing below leaves no game
        // out.
        AdjustIconNum(m_itemLst, games.Count, m_tfRows, m_itemMiniGame);
        foreach (var (item, game) in m_itemLst.Zip(games))
            item.InitItem(game);
    }

    protected override void RegisterEvent() => AddUIEvent(IChannelMiniGameUI_Event.RefreshMiniGameUIData, () => InitUI(m_setType));
}

/// <summary>A game's picture. A tap opens its stages.</summary>
public sealed class MiniGameListItem : UIEventItem<MiniGameListItem>
{
    private Image m_imgBg;
    private ZorText m_textName;
    private SceneObject m_goRedNode;

    public void InitItem(CSMiniGameSetCfgEntry game)
    {
        UICommonCfg.SetSprite(m_imgBg, game.Background);
        m_textName.Text = game.GameName;
        m_goRedNode.SetActive(ChannelMiniGameEntryDataMgr.Instance.CheckHaveRewardToGet(game.MiniGameType));
        BindClickEvent(_ =>
        {
            // Must be set before the window opens, since the data manager's CurType, and with it
            // the chapters and stages, follows ChosenType.
            ChannelMiniGameEntryDataMgr.Instance.ChosenType = game.MiniGameType;
            GameEvent.Get<IChannelMiniGameUI>().ShowChannelMiniGameMainUI();
        });
    }
}
