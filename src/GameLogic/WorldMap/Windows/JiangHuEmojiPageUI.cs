/*
 * Lists the emotes of the world map and sends the one clicked. Refresh fills the list at creation
 * and again on UpdateLevelEmjioData, keeping its items in m_listEmojiItem.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The emotes that the hero can show on the world map.</summary>
public sealed class JiangHuEmojiPageUI : UIWindow
{
    private readonly List<BattleEmojiPageItem> m_listEmojiItem = [];
    private Transform m_tfContent;
    private SceneObject m_itemEmoji;

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    protected override void RegisterEvent() => AddUIEvent(IBattleUI_Event.UpdateLevelEmjioData, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        var emojis = ChatConfigMgr.Instance.GetJiangHuEmojiList();
        AdjustIconNum(m_listEmojiItem, emojis.Count, m_tfContent, m_itemEmoji);
        foreach (var (item, cfg) in m_listEmojiItem.Zip(emojis))
        {
            item.UpdateInfo(cfg);
            // Bound together with the data, because an item may stand for another emote after a
            // refresh.
            item.BindClickEvent(_ => OnClickEmojiItem(cfg));
        }
    }

    private void OnClickEmojiItem(MultiplayerExpressionConfig cfg)
    {
        if (!LevelEmjioDataMgr.Instance.IsUnLockEmojio(cfg))
        {
            // A locked emote isn't sent here: sending it is handed to Unlock as a callback, and
            // this window stays open.
            BattleEmojiPage.Unlock(cfg, () => JiangHuNetMgr.Instance.JiangHuEmojisSendReq(cfg.GifID));
            return;
        }

        JiangHuNetMgr.Instance.JiangHuEmojisSendReq(cfg.GifID);
        Close();
    }
}
