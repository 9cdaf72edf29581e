using Engine;
using net;

namespace Q9Game;

/// <summary>The feats of the feast: what can be claimed first, what is claimed last.</summary>
public sealed class FruitsFeastAchieveUI : UIWindow
{
    private readonly List<GiftPackRow> m_rows = [];
    private RectTransform m_tfRows;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void RegisterEvent() => AddUIEvent(IFruitsFeastUI_Event.UpdateFruitsFeastInfo, RefreshUI);

    protected override void OnCreate() => RefreshUI();

    private void RefreshUI()
    {
        var infos = FruitsFeastDataMgr.Instance.GetFruitsFeastAchieveInfos();
        AdjustIconNum(m_rows, infos.Count, m_tfRows);
        foreach (var (row, info) in m_rows.Zip(infos.OrderBy(static info => (info.HaveDrawn, !info.IsDone))))
        {
            var progress = $"{Math.Min(info.AchieveEntry?.Progress ?? 0, info.Config.MaxProgress)}/{info.Config.MaxProgress}";
            row.ShowGoal(info.Config.Desc, progress, info.Config.BootyList, info.IsDone, info.HaveDrawn, () => FruitsFeastNetMgr.Instance.GetXianGuoAcheveAwardReq((uint)info.Config.AchieveID));
        }
    }
}

/// <summary>A feat of the feast, and how far the player is.</summary>
public sealed class FruitsFeastAchieveInfo(CSXianGuoAchieveConfigEntry config)
{
    public CSXianGuoAchieveConfigEntry Config => config;

    public CSXianGuoAchieveEntry? AchieveEntry { get; set; }

    public bool HaveDrawn => AchieveEntry is { HaveDrawn: not 0 };

    public bool IsDone => !HaveDrawn && AchieveEntry?.Progress >= config.MaxProgress;
}
