using net;

namespace Q9Game;

/// <summary>The player's transformations: all that can be listed, those in battle slots, and the claimed rewards of the collections.</summary>
public sealed partial class BianShenData
{
    /// <summary>Values of <c>ShowType</c>: listed always, once the player has it or the items for it, or never.</summary>
    private const uint c_shownAlways = 0, c_shownOnceAvailable = 1, c_shownNever = 2;

    private readonly List<BianShenInfo> m_bianShenBagInfos = [];
    private readonly HashSet<(uint CollectType, int SortID)> m_bianShenCollectAwardList = [];

    /// <summary>Data of the logged-in player; empty if there is none.</summary>
    public static BianShenData Current => DataCenterSys.Instance.m_curPlayerData?.BianShenData ?? new();

    /// <summary>The transformations in the battle slots; 0 for a free slot.</summary>
    public List<uint> BianShenFightList { get; } = [];

    private static BianShenConfigMgr Configs => BianShenConfigMgr.Instance;

    /// <summary>Sorts transformations: first those in battle slots, then active ones.</summary>
    public static List<BianShenInfo> SortBianShenUI(IEnumerable<BianShenInfo> infos) =>
        [.. infos.OrderByDescending(static info => info.IsWear).ThenByDescending(static info => info.IsActive).ThenBy(static info => info.BianShenType)];

    public static uint GetBianShenSkillLv(BianShenInfo? info, uint skillPos) => FindSkill(info, skillPos)?.Level ?? 1;

    public static bool CheckBianShenSkillActive(BianShenInfo? info, uint skillPos) => FindSkill(info, skillPos) is not null;

    public void UpdateBianShenData(CSNotifyBianShenData push)
    {
        if (push.IsTotal != 0)
        {
            m_bianShenBagInfos.Clear();
            BianShenFightList.Clear();
        }

        foreach (var entry in push.BianShenList)
            GetOrAdd(entry.BianShenType).UpdateInfo(entry);

        foreach (var cfg in Configs.GetBianShenBaseConfigs().Where(static cfg => cfg.ShowType != c_shownNever))
            GetOrAdd(cfg.BianShenType);
    }

    public void UpdateBianShenFightData(CSNotifyBianShenFightData push)
    {
        BianShenFightList.Clear();
        BianShenFightList.AddRange(push.FightList);
    }

    public void UpdateBianCollectData(CSNotifyBianShenCollectData push)
    {
        m_bianShenCollectAwardList.Clear();
        m_bianShenCollectAwardList.UnionWith(push.CollectAwardList.Select(static award => (award.CollectType, award.SortID)));
        GameEvent.Get<IBianShenUI>().UpdateBianShenCollectAward();
    }

    public BianShenInfo? GetBianShenInfo(uint type) => m_bianShenBagInfos.Find(info => info.BianShenType == type);

    /// <summary>The transformations that are listed.</summary>
    public List<BianShenInfo> GetBianShenShowInfos() => m_bianShenBagInfos.FindAll(static info => info.GetBianShenBaseConfig?.ShowType switch
    {
        c_shownAlways => true,
        c_shownOnceAvailable => info.IsActive || info.CheckActiveOrLvUpNeedItem,
        _ => false,
    });

    public List<BianShenInfo> GetBianShenActiveInfos() => [.. m_bianShenBagInfos.Where(static info => info.IsActive).OrderBy(static info => info.BianShenType)];

    public int GetFightingBianShenNum() => m_bianShenBagInfos.Count(static info => info.IsWear);

    /// <summary>Total stars of the active transformations in a collection.</summary>
    public int GetCollectStarLevel(uint collectType) =>
        GetBianShenShowInfos().Where(info => IsInCollection(info, collectType)).Sum(static info => (int)info.GetBianShenUpStarLvConfig!.StarNum);

    public List<BianShenInfo> GetBianShenInfosByCollectType(uint collectType) =>
        GetBianShenActiveInfos().FindAll(info => IsInCollection(info, collectType));

    public bool IsCollectOpen(uint collectType) =>
        Configs.GetBianShenCollectUnlockCfgByType(collectType) is { } unlock && m_bianShenBagInfos.Exists(static info => info.IsActive)
        && GetBianShenInfosByCollectType(collectType).Count >= unlock.UnlockNeedNum;

    public bool CheckCanOpenBianShenCollect() => GetTabUnlockFirstIndex() >= 0;

    /// <summary>Type of the first collection that is unlocked; -1 if there is none.</summary>
    public int GetTabUnlockFirstIndex() => Configs.GetAllBianShenCollectType().Where(IsCollectOpen).Select(static type => (int)type).FirstOrDefault(-1);

    public bool CheckCollectAwardReceived(uint collectType, int sortID) => m_bianShenCollectAwardList.Contains((collectType, sortID));

    private static CSBianShenSkillEntry? FindSkill(BianShenInfo? info, uint skillPos) =>
        info?.BianShenSkillList.FirstOrDefault(skill => skill.SkillPos == skillPos);

    private static bool IsInCollection(BianShenInfo info, uint collectType) => info.IsActive && info.GetBianShenUpStarLvConfig?.CollectType == collectType;

    private BianShenInfo GetOrAdd(uint type)
    {
        if (GetBianShenInfo(type) is not { } info)
            m_bianShenBagInfos.Add(info = new(type));

        return info;
    }
}
