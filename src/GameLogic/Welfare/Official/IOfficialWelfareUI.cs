/*
 * Declares the UI events that open the official welfare window on a tab and refresh its dots and
 * SVIP parts.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IOfficialWelfareUI
{
    void ShowOfficialWelfareUI(OfficialWelfareType type);

    void RefreshGongZhongHaoRed();

    void UpdateSVIPBtnOpenState();

    void UpdateSVIPBaseConfig();

    void RefreshSVIPRed();
}

public enum OfficialWelfareType
{
    Welfare_GZGZH,
    Welfare_SVIP,
}
