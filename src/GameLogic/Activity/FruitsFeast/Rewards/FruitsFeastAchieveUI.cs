/*
 * Lists the feast's feats as reward rows and sends the claim for one of them.
 * FruitsFeastAchieveInfo joins a feat's configuration with the player's entry for it and works out
 * its state, and the window turns each into a Tier. The rows are built when the window opens and
 * again on UpdateFruitsFeastInfo.
 */
using net;

namespace Q9Game;

/// <summary>The feats of the feast: what can be claimed first, what is claimed last.</summary>
public sealed class FruitsFeastAchieveUI : UIWindow
{
    [Child] private RowList<TierRow> m_rows;

    protected override void RegisterEvent() => AddUIEvent(IFruitsFeastUI_Event.UpdateFruitsFeastInfo, RefreshUI);

    protected override void OnCreate() => RefreshUI();

    private void RefreshUI() => TierRow.Fill(m_rows, FruitsFeastDataMgr.Instance.GetFruitsFeastAchieveInfos().Select(static info => new Tier(
        info.Line, info.Config.BootyList, Tier.StateOf(info.HaveDrawn, info.IsDone),
        () => FruitsFeastNetMgr.Instance.GetXianGuoAcheveAwardReq((uint)info.Config.AchieveID))));
}

/// <summary>A feat of the feast, and how far the player is.</summary>
public sealed class FruitsFeastAchieveInfo(CSXianGuoAchieveConfigEntry config)
{
    public CSXianGuoAchieveConfigEntry Config => config;

    public CSXianGuoAchieveEntry? AchieveEntry { get; set; }

    /// <summary>
    /// False also while there is no entry yet, since the pattern doesn't match null.
    /// </summary>
    public bool HaveDrawn => AchieveEntry is { HaveDrawn: not 0 };

    /// <summary>
    /// Done means reached but not yet claimed, so it turns false again once the reward is drawn.
    /// Without an entry the comparison with null gives false.
    /// </summary>
    public bool IsDone => !HaveDrawn && AchieveEntry?.Progress >= config.MaxProgress;

    /// <summary>
    /// Progress is capped at the goal for display: 12 of 10 reads as 10 of 10.
    /// </summary>
    public string Line => G.R(HaveDrawn || IsDone ? TextDefine.ID_LABEL_FEAST_FEAT_DONE : TextDefine.ID_LABEL_FEAST_FEAT_OPEN,
        config.Desc, Math.Min(AchieveEntry?.Progress ?? 0, (long)config.MaxProgress), config.MaxProgress);
}
