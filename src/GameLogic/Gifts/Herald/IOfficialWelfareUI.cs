namespace Q9Game;

/// <summary>Events of the official account (GongZhongHao) and the personal customer service (SVIP).</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IOfficialWelfareUI
{
    void ShowOfficialWelfareUI(OfficialWelfareType type);

    void RefreshGongZhongHaoRed();

    void UpdateSVIPBtnOpenState();

    void UpdateSVIPBaseConfig();

    void RefreshSVIPRed();
}

/// <summary>The tabs of <see cref="OfficialWelfareUI"/>: the official account, and the personal customer service.</summary>
public enum OfficialWelfareType
{
    Welfare_GZGZH,
    Welfare_SVIP,
}
