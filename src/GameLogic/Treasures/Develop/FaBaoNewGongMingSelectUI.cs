/*
 * Lets the player pick a partner and sends the attempt to the server, which decides the result.
 * Init stores the treasure and selects the first candidate; SelectCandidate redraws the whole
 * window, and runs again after each tap and each change of the treasure data. The price and the
 * chance both come from the table row for the treasure's current blessing.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Lets the player try for a resonance of a treasure with another one. Each failure raises the chance.</summary>
public sealed class FaBaoNewGongMingSelectUI : UIWindow
{
    /// <summary>Blessing that fills the bar if the table has no rows.</summary>
    private const uint c_fullBlessing = 100;
    /// <summary>
    /// The table holds chances in hundredths of a percent: 2500 is shown as 25.
    /// </summary>
    private const uint c_rateUnitsPerPercent = 100;

    private readonly List<FaBaoNewGongMingSelectItem> m_rebuildList = [];
    private readonly List<FaBaoGMItem> m_faBaoGmItems = [];
    private RectTransform m_tfContent, m_tfGMItemRoot;
    private SceneObject m_itemFaBao, m_itemGMFaBaoIcon, m_goNotEquiped;
    private ZorText m_textCurName, m_textCurDescribe, m_textReBuildDescribe, m_textProgress;
    private Slider m_sliderProgress;
    [Child("m_sliderProgress/text")] private ZorText m_textBless;
    [Child] private FaBaoPicture m_current, m_candidate;
    [Child] private CostRow m_cost;
    private Button m_btnReBuild;
    /// <summary>
    /// The treasure that is to resonate, and the chosen partner; 0 means that none is chosen.
    /// </summary>
    private uint m_curFaBaoId, m_selectedId;

    private static FaBaoNewDataMgr Data => FaBaoNewDataMgr.Instance;

    private static FaBaoNewConfigMgr Configs => FaBaoNewConfigMgr.Instance;

    /// <summary>
    /// Looked up anew at each use, so that the price and the chance follow the blessing after an
    /// attempt.
    /// </summary>
    private FaBaoNewRebuildConfig? Step => Configs.GetRebuildConfig(Data.GetEntryOrBlank(m_curFaBaoId).Bless);

    /// <summary>
    /// Without a row the price is zero of item 0.
    /// </summary>
    private Cost Price => Cost.Item(Step?.CostItemID ?? 0, Step?.CostItemCnt ?? 0);

    public void Init(uint faBaoId)
    {
        m_curFaBaoId = faBaoId;
        // The first candidate is preselected even if the treasure already resonates with another
        // one. An empty table selects 0, and the button then does nothing.
        SelectCandidate(Configs.GetAllCanRebuildConfigs().FirstOrDefault()?.FaBaoID ?? 0);
    }

    protected override void BindMemberProperty() => m_btnReBuild.AddSingleClick(() =>
    {
        if (m_selectedId == 0)
            return;

        // The request is sent even without the items: the server then refuses it.
        Price.OfferPurchase();
        FaBaoNewNetMgr.Instance.FaBaoNewGongMingResetReq(m_curFaBaoId, m_selectedId);
    });

    /// <summary>
    /// Keeps the chosen partner after an attempt, so the player can try again at once.
    /// </summary>
    protected override void RegisterEvent() => AddUIEvent(IFaBaoNewUI_Event.FaBaoDataChange, () => SelectCandidate(m_selectedId));

    private void SelectCandidate(uint candidateId)
    {
        // Only an active treasure can resonate. For one that is missing or inactive, the window
        // and the selection stay as they are.
        if (Data.GetFaBaoNewData(m_curFaBaoId) is not { IsActive: not 0 } entry)
            return;

        m_selectedId = candidateId;
        var candidates = Configs.GetAllCanRebuildConfigs();
        AdjustIconNum(m_rebuildList, candidates.Count, m_tfContent, m_itemFaBao);
        foreach (var (item, cfg) in m_rebuildList.Zip(candidates))
        {
            // The tick marks the present resonance and the frame the selection; both can be on the
            // same item.
            item.Init(cfg, cfg.FaBaoID == entry.ResonanceID, cfg.FaBaoID == candidateId);
            item.BindClickEvent(_ => SelectCandidate(cfg.FaBaoID));
        }

        var current = Configs.GetFaBaoBaseConfig(m_curFaBaoId);
        m_current.Init(current, hasAura: false);
        m_textCurName.Text = G.R(TextDefine.ID_LABEL_FABAO_RESONANCE_NOW, current?.FaBaoName ?? "");
        m_textCurDescribe.Text = Data.GetActiveGongMingDescribe(entry.ResonanceID) ?? FaBaoTexts.None;
        // The partner's effect is described at its initial star, whatever star the player's own
        // one has.
        m_textReBuildDescribe.Text = Configs.GetEffectDesc(candidateId, Configs.InitStar) ?? FaBaoTexts.None;
        m_candidate.Init(Configs.GetFaBaoBaseConfig(candidateId));
        ShowBlessing(entry.Bless);
        ShowResonating(Data.GetGongMingFaBaoList(candidateId));
    }

    private void ShowBlessing(uint bless)
    {
        // The row with the highest blessing sets the end of the bar, and at least 1 avoids a
        // division by zero. With a blessing of 30 out of 120, the bar stands at 0.25; the cast to
        // float keeps the fraction.
        var max = Math.Max(1, Configs.GetRebuildMaxBlessConfig()?.Bless ?? c_fullBlessing);
        m_sliderProgress.Value = Math.Min(1, (float)bless / max);
        m_textBless.Text = $"{G.R(TextDefine.ID_FABAO_BLESSING)} {bless}/{max}";
        m_textProgress.Text = G.R(TextDefine.ID_LABEL_FABAO_CHANCE, (Step?.SucceProbable ?? 0) / c_rateUnitsPerPercent);
        m_cost.ShowCosts(Price);
    }

    private void ShowResonating(List<uint> ids)
    {
        // The hint takes the place of the icons if no treasure has the chosen resonance.
        m_goNotEquiped.SetActive(ids.Count == 0);
        AdjustIconNum(m_faBaoGmItems, ids.Count, m_tfGMItemRoot, m_itemGMFaBaoIcon);
        foreach (var (item, id) in m_faBaoGmItems.Zip(ids))
            item.SetSprite(Configs.GetFaBaoBaseConfig(id)?.Icon);
    }
}

/// <summary>A treasure to resonate with. The current one has a tick.</summary>
public sealed class FaBaoNewGongMingSelectItem : UIEventItem<FaBaoNewGongMingSelectItem>
{
    [Child] private FaBaoPicture m_picture;
    private ZorText m_textName;
    private SceneObject m_goSelect, m_goHasGongMing;

    /// <summary>
    /// The caller binds the click after this, because a tap has to redraw the whole window and not
    /// only this item.
    /// </summary>
    public void Init(FaBaoNewBaseConfig config, bool isCurrent, bool isSelected)
    {
        m_picture.Init(config, hasAura: false);
        m_textName.Text = config.FaBaoName;
        m_goHasGongMing.SetActive(isCurrent);
        m_goSelect.SetActive(isSelected);
    }
}

/// <summary>The icon of a treasure that has the chosen resonance.</summary>
public sealed class FaBaoGMItem : UIWindowWidget
{
    private Image m_imgEquipedFBIcon;

    public void SetSprite(string? spriteName) => UICommonCfg.SetSprite(m_imgEquipedFBIcon, spriteName);
}
