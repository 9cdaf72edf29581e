/*
 * Shows the kinds of fireworks the player owns and fires the chosen one with a greeting. Opening
 * the window, clicking a row and both events lead to SelectFirework, which settles the choice and
 * redraws the list and the greeting. FireSelected then reads m_chosen and sends the request,
 * unless the kind is still cooling down.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Lets the player choose a firework and its greeting, and fire it.</summary>
public sealed class JiangHuFireworksUI : UIWindow
{
    [Child] private RowList<JiangHuFireworksBurningItem> m_kinds;
    [Child] private InputField m_inputField;
    private ZorText m_textGreeting;
    private SceneObject m_textTips, m_goBottomNode;
    private Button m_btnSend;
    private FireworksConfig? m_chosen;

    private static JiangHuFireworkConfigMgr Config => JiangHuFireworkConfigMgr.Instance;

    private static List<FireworksConfig> OwnedFireworks => JiangHuFireworkDataMgr.Instance.GetFireworksList();

    /// <summary>
    /// The input field and the fixed greeting exclude each other: this decides which one is visible
    /// and which text is sent.
    /// </summary>
    private bool IsTyped => m_chosen is { FireworksType: (int)FIREWORKS_TYPE.EN_FIREWORKS_TYPE_DIY_TEXT, RandomTextID: not 0 };

    public override ModalType GetModalType() => ModalType.TransparentHaveClose;

    protected override void BindMemberProperty()
    {
        m_btnSend.AddSingleClick(FireSelected);
        m_inputField.CharacterLimit = Config.GetIntParam(FIREWORKS_FUNC_PARAM_DEF.DIY_TEXT_MAX_CHARACTER);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IJiangHuFireworksUI_Event.UpdateFireworksBox, () => SelectFirework(m_chosen));
        // A changed number of owned kinds resets the choice to the first. With 3 rows shown and 2
        // kinds left, null is passed; if only an item count changed, the choice stays.
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, () => SelectFirework(m_kinds.Rows.Count == OwnedFireworks.Count ? m_chosen : null));
    }

    protected override void OnCreate() => SelectFirework(m_chosen);

    /// <param name="kind">Null selects the first that the player owns.</param>
    private void SelectFirework(FireworksConfig? kind)
    {
        var held = OwnedFireworks;
        // A kind that has run out is replaced by the first one owned, or by null if none is left.
        kind = held.Find(cfg => cfg == kind) ?? held.FirstOrDefault();
        // Drawing a greeting only for a new choice keeps the text steady during refreshes, so the
        // player sends the one he has read.
        if (kind != m_chosen)
            m_textGreeting.Text = Config.GetRandomGreeting(kind?.RandomTextID ?? 0);

        // Must be set before the lines below, since IsTyped reads it.
        m_chosen = kind;
        m_kinds.SetItems(held, (item, cfg) =>
        {
            item.RefreshItem(cfg, cfg == kind);
            item.BindClickEvent(_ => SelectFirework(cfg));
        });
        m_textTips.SetActive(kind is null);
        m_goBottomNode.SetActive(kind is not null);
        m_inputField.SceneObject.SetActive(IsTyped);
        m_textGreeting.SetActive(!IsTyped);
    }

    private void FireSelected()
    {
        if (m_chosen is not { FireworksID: var id, RandomTextID: var greetings })
            return;

        // Both times are in server seconds. With a ready time of 1000 the tip shows at 999 and the
        // request goes out at 1000; a kind without a known cooldown has 0 and can be fired.
        if (JiangHuFireworkDataMgr.Instance.GetReadyTime(id) > TimeUtil.GetServerSeconds())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FIREWORKS_COOLING);
        else
            JiangHuFireworkNetMgr.Instance.FireFireworksReq(id, IsTyped ? Typed() : m_textGreeting.Text);

        // An empty field is replaced by a random greeting from the kind's own group.
        string Typed() => m_inputField.Text.Length > 0 ? m_inputField.Text : Config.GetRandomGreeting(greetings);
    }
}

/// <summary>A kind of firework that the player owns, with its number and cooldown.</summary>
public sealed class JiangHuFireworksBurningItem : UIEventItem<JiangHuFireworksBurningItem>
{
    [Child] private TimeLeftLabel m_textCooldown;
    private Image m_imgIcon;
    private ZorText m_textNum;
    private SceneObject m_goSelect, m_goCD;

    public void RefreshItem(FireworksConfig cfg, bool isChosen)
    {
        UICommonCfg.SetSprite(m_imgIcon, ItemConfigDataMgr.Instance.GetItemConfig((uint)cfg.ItemID)?.IconName);
        m_textNum.Text = $"{ActorHelper.GetItemNum((uint)cfg.ItemID)}";
        m_goSelect.SetActive(isChosen);
        var ready = JiangHuFireworkDataMgr.Instance.GetReadyTime(cfg.FireworksID);
        m_goCD.SetActive(ready > TimeUtil.GetServerSeconds());
        // The callback hides the cooldown mark when the time is up, without waiting for another
        // RefreshItem. Seconds have at least two digits, so 7 reads "07".
        m_textCooldown.CountTo(ready, static left => left > 0 ? $"{left:00}" : "", () => m_goCD.SetActive(false));
    }
}
