using ResDef;

namespace Q9Game;

/// <summary>A retainer, recruited or not.</summary>
public sealed class MenKeInfo(MenKeBaseConfig config) : IComparable<MenKeInfo>
{
    /// <summary>Whether he counts as deployed in the album's order. The server's list of stations sets it, that of retainers clears it.</summary>
    private bool m_isInBattle;

    public MenKeBaseConfig Config => config;

    public int ID => config.MenKeID;

    public bool IsActive { get; private set; }

    /// <summary>Number of stars.</summary>
    public int Level { get; private set; } = 1;

    public int StationId => MenKeDataMgr.Instance.GetStationDataByMenKeId(ID)?.StationID ?? 0;

    public bool IsInBattle => StationId != 0;

    public Cost ActivateCost => Cost.Item(config.ActivateItemID, config.ActivateItemNum);

    public bool IsCanActive => !IsActive && ActivateCost.IsMet;

    /// <summary>Whether the album shows him: always with display type 0, with 1 only while he can be recruited.</summary>
    public bool IsShow => config.DisplayType == 0 || (config.DisplayType == 1 && IsCanActive);

    public MenKeUpgradeConfig? Star => MenKeConfigMgr.Instance.GetMenKeUpgradeConfig(ID, Level);

    public MenKeUpgradeConfig? NextStar => MenKeConfigMgr.Instance.GetMenKeUpgradeConfig(ID, Level + 1);

    public IEnumerable<Cost> StarCosts => Star?.ConsumeItemList.Select(static item => Cost.Item(item.ItemID, item.ItemNum)) ?? [];

    /// <summary>Whether there is a next star, and the player has enough of one of the items that it costs.</summary>
    public bool IsCanUpgrade => IsActive && Star is not null && NextStar is not null && StarCosts.Any(static cost => cost.IsMet);

    public bool HasRedDot => IsCanActive || IsCanUpgrade;

    public string ColoredName => UICommonCfg.GetColorDesc(config.Name, config.Quality);

    public string SkillLines => FormatSkills(G.R(TextDefine.ID_LABEL_NAMED, "<color=#8f5c16>{0}</color>", "{1}"));

    /// <param name="format">Of a line: {0} is the skill's name, {1} its description.</param>
    public string FormatSkills(string format) => string.Join('\n', (Star?.SKillIDList ?? [])
        .Select(static id => SkillConfigMgr.Instance.GetSkillBaseConfig((uint)id)).OfType<SkillBaseConfg>()
        .Select(skill => string.Format(format, skill.SkillName, skill.SkillDesc)));

    public void Update(int level, bool isInBattle)
    {
        IsActive = true;
        Level = level;
        m_isInBattle = isInBattle;
    }

    /// <summary>Sorts retainers that can be recruited first, then recruited before locked, deployed before idle, and rare before common ones.</summary>
    public int CompareTo(MenKeInfo? other) => other is null ? -1 : Rank().CompareTo(other.Rank());

    private (bool, bool, bool, int, int) Rank() => (!IsCanActive, !IsActive, !m_isInBattle, -config.Quality, ID);
}
