/*
 * Runs an attempt at a break-through, which SetData must prepare: it takes the config and makes a
 * row per aid. Rows report clicks to ChangeAidCount, which alters UseNum, and Refresh then redraws
 * rows and chance. The start button only sends the selection. The answer, ThroughCoupleBack,
 * replaces the layout with an effect, and a timer later raises ShowResultUI. Effect and timer live
 * in m_outcome and m_timer and end together in DestroyAllEffect.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Break-through to the next realm: the player adds items that raise the chance of success, and the server decides.</summary>
public sealed class RefineSoulThroughWidget : UIWindowWidget
{
    private const uint c_successEffect = 22, c_failureEffect = 23;
    private const float c_outcomeSeconds = 10;

    /// <summary>Chance in percent from which further items are useless.</summary>
    private const float c_certain = 100;

    private readonly List<RefineSoulBreakThroughItem> m_aids = [];
    private RectTransform m_tfItemNode, m_tfResultEffectNode;
    private SceneObject m_itemBreakThrough, m_goLayout, m_goDuJieTip;
    private Button m_btnAutoAdd, m_btnWait, m_btnStart;
    private ZorText m_textName1, m_textSuccess, m_textTips;
    private UIEffectGo? m_outcome;
    private GameTimer? m_timer;

    /// <summary>
    /// Config of the break-through that the player attempts. Kept for the window with the result, since the player's data are by then those of the next realm.
    /// </summary>
    public DuJieConfig? CurrentTribulation { get; private set; }

    /// <summary>
    /// Rates are fractions: a base of 0.3 and two aids of 0.15 each give 60. Rounding to two
    /// decimals also lets a float sum such as 99.99999 count as 100.
    /// </summary>
    private float Percent => MathF.Round(((CurrentTribulation?.TupoRate ?? 0) + m_aids.Sum(static aid => aid.UseNum * aid.CfgEntry.AddRate)) * 100, 2);

    public void SetData()
    {
        if (RefineSoulDataMgr.Instance.RefineSoulData is not { ExpCfg: { } cfg, ThroughCfg: { } through })
            return;

        CurrentTribulation = through;
        m_textName1.Text = G.R(TextDefine.ID_LABEL_REALM, cfg.Name, cfg.StageName);
        m_textTips.Text = G.R(TextDefine.ID_LABEL_REALM_THROUGH_FAILURE_COSTS, through.TupoFailSubExp);
        m_goLayout.SetActive(true);
        m_goDuJieTip.SetActive(false);
        // Entries with ItemID 0 get no row.
        var entries = Array.FindAll(through.TupoCfg, static entry => entry.ItemID != 0);
        AdjustIconNum(m_aids, entries.Length, m_tfItemNode, m_itemBreakThrough);
        for (var i = 0; i < entries.Length; i++)
            m_aids[i].SetCfgData(entries[i], ChangeAidCount);

        Refresh();
    }

    protected override void BindMemberProperty()
    {
        m_btnAutoAdd.Clicked.Add(AddAidsAutomatically);
        m_btnWait.Clicked.Add(static () => GameEvent.Get<IRefineSoulUI>().ShowXiuLianUI());
        m_btnStart.AddSingleClick(() =>
        {
            // Only aids with an amount are sent; without a selection the request goes out with an
            // empty list.
            var used = m_aids.Where(static aid => aid.UseNum > 0);
            RefineSoulNetMgr.Instance.SendJingJiePoJingReq(
                [.. used.Select(static aid => new CSJingJieItem { ItemID = aid.CfgEntry.ItemID, ItemNum = (uint)aid.UseNum })]);
        });
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<bool>(IRefineSoulUI_Event.ThroughCoupleBack, OnThroughCoupleBack);
        this.OnBelongingsChange(Refresh);
    }

    protected override void OnHidden() => DestroyAllEffect();

    protected override void OnDestroy() => DestroyAllEffect();

    private void ChangeAidCount(RefineSoulBreakThroughItem aid, int step)
    {
        // Removing skips both checks. Adding needs a chance below 100 and passes a check for one
        // piece, not for the whole selection. Refresh does the rest: with 3 held and 3 selected, a
        // further click gives 4, which is cut back to 3.
        if (step > 0 && Percent >= c_certain)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_REALM_NO_AID_NEEDED);
        else if (step < 0 || Cost.Item(aid.CfgEntry.ItemID, 1).CheckOrOfferPurchase())
            aid.UseNum += step;

        Refresh();
    }

    private void AddAidsAutomatically()
    {
        if (Percent >= c_certain)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_REALM_SUCCESS_CERTAIN);
            return;
        }

        m_aids.ForEach(static aid => aid.UseNum = 0);
        // Uses up the aids in table order until the chance is certain. With a base of 50, two held
        // aids of 20 and five of 10, it selects both of the first kind and one of the second.
        foreach (var aid in m_aids)
        {
            while (Percent < c_certain && aid.UseNum < aid.Held)
                aid.UseNum++;
        }

        // The chance was below 100 on entry, so an empty selection means that the player holds no
        // aid that could be added.
        if (m_aids.TrueForAll(static aid => aid.UseNum == 0))
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_REALM_NO_AIDS);

        Refresh();
    }

    private void Refresh()
    {
        // Rows come first: they limit UseNum to what the player still holds, and Percent is
        // calculated from UseNum.
        m_aids.ForEach(static aid => aid.Refresh());
        m_textSuccess.Text = G.R(TextDefine.ID_LABEL_REALM_CHANCE, Percent >= c_certain ? "#00FF00" : "#FF0000", $"{Percent:F2}");
    }

    private void OnThroughCoupleBack(bool isSucc)
    {
        // An answer that arrives while the panel is hidden starts neither effect nor timer, so no
        // result follows.
        if (!Visible)
            return;

        DestroyAllEffect();
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundStartFerry);
        m_goLayout.SetActive(false);
        m_goDuJieTip.SetActive(true);
        m_outcome = CreateUIEffect(isSucc ? c_successEffect : c_failureEffect, m_tfResultEffectNode, m_tfResultEffectNode.Get<UIEffectSortingLayer>());
        // Hiding the panel within these 10 seconds destroys the timer, which keeps the result from
        // appearing over another panel.
        m_timer = GameTimerMgr.Instance.CreateOnceTimer("ThroughToResult_Timer", c_outcomeSeconds, () => GameEvent.Get<IRefineSoulUI>().ShowResultUI(isSucc));
    }

    private void DestroyAllEffect()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        DestroyUIEffect(m_outcome);
        // The method runs on hiding and again on destruction, so the reference is cleared to avoid
        // destroying the effect twice.
        m_outcome = null;
    }
}

/// <summary>An item that raises the chance of success, with the selected amount.</summary>
public sealed class RefineSoulBreakThroughItem : UIWindowWidget
{
    [Child] private RewardItemEx m_icon;
    private Button m_btnReduce;
    private ZorText m_textAddPercentum;
    private Action<RefineSoulBreakThroughItem, int>? m_change;

    public JingJieTupoCfgEntry CfgEntry { get; private set; } = new();

    public int UseNum { get; set; }

    public int Held => (int)ActorHelper.GetItemNum(CfgEntry.ItemID);

    /// <param name="change">Called with 1 or -1 when the player adds or removes one.</param>
    public void SetCfgData(JingJieTupoCfgEntry entry, Action<RefineSoulBreakThroughItem, int> change)
    {
        // Only stores the values and resets the amount; the row shows them after the next Refresh.
        CfgEntry = entry;
        UseNum = 0;
        m_change = change;
    }

    public void Refresh()
    {
        UseNum = Math.Clamp(UseNum, 0, Held);
        m_icon.InitItem(CfgEntry.ItemID, UseNum);
        m_icon.ShowNum($"{UseNum}/{Held}", isActive: true);
        m_icon.SetCallBack(_ => m_change?.Invoke(this, 1));
        m_textAddPercentum.Text = $"+{CfgEntry.AddRate * 100:F2}%";
        m_btnReduce.SceneObject.SetActive(UseNum > 0);
    }

    protected override void BindMemberProperty() => m_btnReduce.Clicked.Add(() => m_change?.Invoke(this, -1));
}
