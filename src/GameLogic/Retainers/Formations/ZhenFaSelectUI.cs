/*
 * Shows a row for each visible formation and celebrates a newly activated one for a few seconds.
 * Refresh rebuilds the rows when belongings or formation data change, since both can alter what
 * may be activated. A tap on a row either opens the formation or sends the activation request. The
 * celebration starts from the separate NewZhenFaActive event and ends by timer or by the skip
 * button, both through EndAnim.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Lists all formations. A tap opens an active one, or activates one whose condition is met.</summary>
public sealed class ZhenFaSelectUI : FullScreenUI
{
    private const float c_celebrationTime = 5, c_firstScale = 0.2f;

    private readonly List<ZhenFaSelectItem> m_items = [];
    [Child] private ZhenFaEmblem m_newEmblem;
    private RectTransform m_tfContent;
    private SceneObject m_itemZhenFa, m_goNew;
    private Button m_btnDetail, m_btnSkip;
    private ZorText m_textNew, m_textNewGain;
    private GameTimer? m_updateAnimTimer;

    protected override void BindMemberProperty()
    {
        m_btnDetail.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_ZHENFA_RULE_SELECTUI));
        m_btnSkip.Clicked.Add(EndAnim);
    }

    protected override void RegisterEvent()
    {
        this.OnBelongingsChange(Refresh);
        AddUIEvent(IZhenFaUI_Event.ZhenFaDataChange, Refresh);
        AddUIEvent<uint>(IZhenFaUI_Event.NewZhenFaActive, OnNewZhenFaActive);
    }

    protected override void OnCreate() => Refresh();

    /// <summary>
    /// Without this the timer could still call EndAnim after the window and its objects are gone.
    /// </summary>
    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_updateAnimTimer);

    private void Refresh()
    {
        var listed = ZhenFaConfigMgr.Instance.VisibleFormations;
        // Must come before the loop, which expects an item in m_items for each listed formation.
        AdjustIconNum(m_items, listed.Count, m_tfContent, m_itemZhenFa);
        for (var i = 0; i < listed.Count; i++)
            m_items[i].Init(listed[i]);
    }

    private void OnNewZhenFaActive(uint id)
    {
        // Ends a celebration that is still running. Otherwise its timer would be lost from the
        // field and would cut the new celebration short.
        EndAnim();
        // The ID must exist in the configuration, as the result is used without a null check.
        var cfg = ZhenFaConfigMgr.Instance.GetZhenFaBaseConfig(id)!;
        m_goNew.SetActive(true);
        m_newEmblem.Init(cfg);
        m_textNew.Text = cfg.Name;
        // Missing formation data gives an empty list, and OfType drops attributes for which no
        // display info is found.
        var gains = (ZhenFaDataMgr.Instance.GetZhenFaData(id)?.Attrs ?? []).Select(AttrHelper.GetAttrDisplayInfo).OfType<AttrDisplayInfo>();
        m_textNewGain.Text = string.Join("   ", gains.Select(static gain => $"{gain.attrName} +{gain.strVal}"));
        // The emblem is shrunk first so that the tween has a range to grow through, from 0.2 to
        // full size.
        m_newEmblem.transform.LocalScale = new(c_firstScale);
        Tweens.Scale(m_newEmblem.transform, new(1), 1).Eased(Ease.OutCubic);
        m_updateAnimTimer = GameTimerMgr.Instance.CreateOnceTimer("OpenZhenFaEnhanceUI", c_celebrationTime, EndAnim);
    }

    private void EndAnim()
    {
        m_goNew.SetActive(false);
        GameTimerMgr.Instance.DestroyTimer(ref m_updateAnimTimer);
    }
}

/// <summary>A formation in the list.</summary>
public sealed class ZhenFaSelectItem : UIEventItem<ZhenFaSelectItem>
{
    [Child] private ZhenFaEmblem m_emblem;
    [Child] private FashionStarNode m_stars;
    private ZorText m_textName, m_textPower, m_textUnlock;
    private SceneObject m_goPower, m_goLock, m_goRed;

    /// <summary>
    /// The tap handler captures info and canActivate as they are now, so Init has to run again
    /// after a change for the tap to act on the new state.
    /// </summary>
    public void Init(ZhenFaBaseConfig cfg)
    {
        var info = ZhenFaDataMgr.Instance.GetZhenFaData(cfg.ZhenFaID);
        var canActivate = ZhenFaDataMgr.Instance.IsReachActiveCondition(cfg);
        var maxStar = ZhenFaConfigMgr.Instance.GetMaxStar(cfg.ZhenFaID);
        m_emblem.Init(cfg, isAslant: true);
        // Caps the stars at the maximum, so level 6 with a maximum of 5 shows 5 of 5. A formation
        // that is not active shows 0.
        m_stars.SetStar(Math.Min(maxStar, (int)(info?.Entry.StarLevel ?? 0)), maxStar);
        m_textName.Text = cfg.Name;
        m_textPower.Text = $"{info?.Entry.FightVal}";
        // The level is named before the other condition. With NeedLevel 30, a level 25 player sees
        // the level text, and a level 30 player who still cannot activate sees UnlockText.
        m_textUnlock.Text = info is not null || canActivate ? ""
            : ZhenFaInfo.PlayerLevel >= cfg.NeedLevel ? cfg.UnlockText
            : G.R(TextDefine.ID_LABEL_ZHENFA_OPENS_AT_LEVEL, cfg.NeedLevel);
        m_goPower.SetActive(info is not null);
        m_goLock.SetActive(info is null && !canActivate);
        m_goRed.SetActive(info?.HasRedDot ?? canActivate);
        BindClickEvent(_ =>
        {
            if (info is not null)
                GameEvent.Get<IZhenFaUI>().ShowZhenFaEnhanceUI(cfg.ZhenFaID, ZhenFaPageType.Enhance);
            else if (canActivate)
                ZhenFaNetMgr.Instance.ZhenFaActivateReq(cfg.ZhenFaID);
        });
    }
}
