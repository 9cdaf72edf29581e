using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Drawer with the emoji that the player can send to the others in the battle.</summary>
public sealed class BattleEmojiPage : UIWindowWidget
{
    /// <summary>Ways to unlock an emoji, as the tables number them.</summary>
    private const byte c_forMoney = 1, c_forItem = 2;
    private const float c_slideTime = 0.15f;

    private readonly List<BattleEmojiPageItem> m_listEmojiItem = [];
    private RectTransform m_tfEmojiPanel, m_tfContent;
    private SceneObject m_itemEmoji;
    private Button m_btnEmoji;
    private bool m_isShow;
    private float m_nextSend; // game time from which on another emoji can be sent

    protected override void BindMemberProperty() => m_btnEmoji.Clicked.Add(() => SetOpen(!m_isShow));

    protected override void RegisterEvent()
    {
        AddUIEvent(IBattleLogic_Event.StartTouchMove, () => SetOpen(false));
        AddUIEvent(IBattleUI_Event.UpdateLevelEmjioData, Refresh);
    }

    protected override void OnCreate() => Refresh();

    protected override void OnHidden() => SetOpen(false);

    /// <summary>Unlocks an emoji for the item that it costs, or for money if the player agrees. Without the item, tells how to get the emoji.</summary>
    /// <param name="useItem">Called in place of the unlock request for an emoji that costs an item.</param>
    public static void Unlock(MultiplayerExpressionConfig cfg, Action? useItem = null)
    {
        var what = cfg.ActiveParam.ArrParam[0];
        var amount = (uint)cfg.ActiveParam.ArrParam[1];
        if (cfg.ActiveType == c_forItem)
        {
            if (Cost.Item(what, amount).IsMet)
                (useItem ?? Send)();
            else
                UISys.Mgr.ShowTipMsg(cfg.ActiveDesc);
        }
        else if (cfg.ActiveType == c_forMoney && Cost.Money(what, amount).Check())
        {
            var question = G.R(TextDefine.ID_LABEL_HEAD_COST, amount, UICommonCfg.GetCurrencyName((CurrencyType)what), cfg.FormatStr);
            Question.Ask(TextDefine.ID_LABEL_COMM_TIP, question, Send);
        }

        void Send() => LevelNetMsgMgr.Instance.SendLevelEmjioUnlockReq((uint)cfg.GifID);
    }

    private void Refresh()
    {
        var emojis = ChatConfigMgr.Instance.GetBattleEmojiList();
        AdjustIconNum(m_listEmojiItem, emojis.Count, m_tfContent, m_itemEmoji);
        foreach (var (item, cfg) in m_listEmojiItem.Zip(emojis))
        {
            item.UpdateInfo(cfg);
            item.BindClickEvent(_ => OnClickEmojiItem(cfg));
        }
    }

    private void SetOpen(bool isOpen)
    {
        if (isOpen == m_isShow)
            return;

        m_isShow = isOpen;
        UICommonCfg.SetSprite(m_btnEmoji.SceneObject.Get<Image>(), isOpen ? "zd_btn_packup" : "zd_btn_emoji");
        Tweens.Scale(m_tfEmojiPanel, new(isOpen ? 1 : 0, 1, 1), c_slideTime);
    }

    private void OnClickEmojiItem(MultiplayerExpressionConfig cfg)
    {
        if (GameTime.time < m_nextSend)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_EMJIO_CD_TIME);
        }
        else if (!LevelEmjioDataMgr.Instance.IsUnLockEmojio(cfg))
        {
            Unlock(cfg);
        }
        else
        {
            m_nextSend = GameTime.time + ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.BattleEmjioCD);
            LevelNetMsgMgr.Instance.SendLevelEmjioReq(cfg.GifID);
            SetOpen(false);
        }
    }
}

/// <summary>An emoji, which may be locked.</summary>
public sealed class BattleEmojiPageItem : UIEventItem<BattleEmojiPageItem>
{
    private RichTextItem m_richTextEmoji;
    private SceneObject m_goLock;

    public void UpdateInfo(MultiplayerExpressionConfig cfg)
    {
        m_richTextEmoji.UpdateLabel(cfg.FormatStr);
        m_goLock.SetActive(!LevelEmjioDataMgr.Instance.IsUnLockEmojio(cfg));
    }
}
