using net;

namespace Q9Game;

/// <summary>The achievements of the fruit feast, claimable ones first and claimed ones last.</summary>
public sealed class FruitsFeastAchieveUI : UIWindow
{
    [Child] private RowList<TierRow> m_rows;

    protected override void RegisterEvent() => AddUIEvent(IFruitsFeastUI_Event.UpdateFruitsFeastInfo, RefreshUI);

    protected override void OnCreate() => RefreshUI();

    private void RefreshUI() => TierRow.Fill(m_rows, FruitsFeastDataMgr.Instance.GetFruitsFeastAchieveInfos().Select(static info => new Tier(
        info.Line, info.Config.BootyList, Tier.StateOf(info.HaveDrawn, info.IsDone),
        () => FruitsFeastNetMgr.Instance.GetXianGuoAcheveAwardReq((uint)info.Config.AchieveID))));
}

/// <summary>An achievement of the fruit feast, with the player's progress.</summary>
public sealed class FruitsFeastAchieveInfo(CSXianGuoAchieveConfigEntry config)
{
    public CSXianGuoAchieveConfigEntry Config => config;

    public CSXianGuoAchieveEntry? AchieveEntry { get; set; }

    public bool HaveDrawn => AchieveEntry is { HaveDrawn: not 0 };

    /// <summary>Whether the reward can be claimed. False again once it is.</summary>
    public bool IsDone => !HaveDrawn && AchieveEntry?.Progress >= config.MaxProgress;

    public string Line => G.R(HaveDrawn || IsDone ? TextDefine.ID_LABEL_FEAST_FEAT_DONE : TextDefine.ID_LABEL_FEAST_FEAT_OPEN,
        config.Desc, Math.Min(AchieveEntry?.Progress ?? 0, (long)config.MaxProgress), config.MaxProgress);
}
