/*
 * Answers lookups in the tables of star maps, slots and beads, and derives positions, level limits
 * and star counts from them. The tables are indexed by star map, bead or bead quality, and lists
 * are then searched for a level or slot. Missing rows give null, zero or a neutral value instead
 * of an exception, and callers rely on this to detect the end of a level path.
 */
using System.Globalization;
using System.Numerics;
using ResDef;

namespace Q9Game;

/// <summary>Tables of star maps and their beads.</summary>
public sealed class StarMapConfigMgr : Singleton<StarMapConfigMgr>
{
    public const int SlotCount = 7;

    private readonly ResDictionary<int, StarMapBaseConfig> m_starMapBaseDic = new(static cfg => cfg.ID);
    private readonly ResDictionaryList<int, StarMapUpLevelConfig> m_starMapLvUpDic = new(static cfg => cfg.ID);
    private readonly ResDictionaryList<int, StarMapInlayConfig> m_starMapInlayConfigsDic = new(static cfg => cfg.ID);
    private readonly ResDictionary<int, StarMapBeadConfig> m_beadConfigsDic = new(static cfg => cfg.BeadID);
    /// <summary>
    /// Keyed by quality and not by bead, so all beads of a quality share one level path.
    /// GetBeadLevels translates a bead id into this key.
    /// </summary>
    private readonly ResDictionaryList<int, StarMapBeadUpLevelConfig> m_beadLvUpConfigsDic = new(static cfg => cfg.Quality);
    private readonly ResDictionaryList<int, StarMapBeadXiLianConfig> m_beadXiLianConfigsDic = new(static cfg => cfg.BeadID);

    public List<StarMapBaseConfig> StarMapBaseConfigs => m_starMapBaseDic.RawList;

    public StarMapBaseConfig? GetStarMapBaseConfig(int starMapId) => m_starMapBaseDic.Data.GetValueOrDefault(starMapId);

    public StarMapUpLevelConfig? GetStarMapLvUpConfig(int starMapId, int level) => GetLevels(starMapId).Find(cfg => cfg.Level == level);

    public StarMapInlayConfig? GetStarMapInlayConfig(int starMapId, int slot) =>
        m_starMapInlayConfigsDic.Data.GetValueOrDefault(starMapId)?.Find(cfg => cfg.Slot == slot);

    public StarMapBeadConfig? GetBeadConfig(int beadId) => m_beadConfigsDic.Data.GetValueOrDefault(beadId);

    public StarMapBeadUpLevelConfig? GetBeadLvUpConfigByBeadId(int beadId, int level) => GetBeadLevels(beadId).Find(cfg => cfg.Level == level);

    public StarMapBeadXiLianConfig? GetBeadXiLianConfig(int beadId, int xiLianLevel) =>
        m_beadXiLianConfigsDic.Data.GetValueOrDefault(beadId)?.Find(cfg => cfg.XiLianLevel == xiLianLevel);

    /// <summary>
    /// An unknown bead yields null, which equals no star map id, so it fits nowhere.
    /// </summary>
    public bool BeadIsCanInlay(int beadId, int starMapId) => GetBeadConfig(beadId)?.StarMapID == starMapId;

    /// <summary>
    /// Slots count from 1, and the table needs an entry for the slot. The text must hold exactly
    /// two numbers: "12,-30" gives (12, -30), while a missing star map or a different count gives
    /// zero.
    /// </summary>
    public Vector2 GetStarMapSlotPos(int starMapId, int slot) =>
        ParseNumbers(GetStarMapBaseConfig(starMapId)?.SlotPosList[slot - 1]) is [var x, var y] ? new(x, y) : Vector2.Zero;

    /// <summary>The line that leads to a slot: the distance of its middle from the slot, its length, and its angle in degrees.</summary>
    public (float PosY, float ScaleY, float AngleZ) GetStarMapLineEffectData(int starMapId, int slot) =>
        ParseNumbers(GetStarMapBaseConfig(starMapId)?.SlotLineEffDataList[slot - 1]) is [var pos, var scale, var angle] ? (pos, scale, angle) : (1, 1, 0);

    /// <summary>
    /// The cast to int? makes Max return null for an empty list, where it would throw for plain
    /// int.
    /// </summary>
    public int GetMaxLevel(int starMapId) => GetLevels(starMapId).Max(static cfg => (int?)cfg.Level) ?? 0;

    /// <summary>Lit stars and all stars in the stage of a level. A stage begins with no star lit.</summary>
    public (int Lit, int All) GetStars(int starMapId, int level)
    {
        var stage = GetStarMapLvUpConfig(starMapId, level)?.Stage ?? 1;
        // The first level of a stage follows the last one of the stage before. If stage 1 ends at
        // level 11 and stage 2 at 22, level 15 gives first = 12, so 3 of 10 stars are lit.
        var first = GetMaxLevelInStage(starMapId, stage - 1) + 1;
        return (Math.Max(0, level - first), Math.Max(0, GetMaxLevelInStage(starMapId, Math.Max(stage, 1)) - first));
    }

    public int GetBeadLvUpExp(int beadId, int level) => GetBeadLvUpConfigByBeadId(beadId, level)?.UpNeedExp ?? 0;

    /// <summary>
    /// Factor on attributes relative to a bead without bonus: a table value of 0.2 gives 1.2, and a
    /// missing row gives 1.
    /// </summary>
    public float GetBeadAttrRatio(int beadId, int level) => 1 + (GetBeadLvUpConfigByBeadId(beadId, level)?.AttrRatio ?? 0);

    public int GetBeadMaxLv(int beadId) => GetBeadLevels(beadId).Max(static cfg => (int?)cfg.Level) ?? 0;

    /// <summary>
    /// Ascending and without duplicates. The embed window maps dropdown positions to this list, so
    /// its options and its filter must both use this order.
    /// </summary>
    public List<int> GetShowBeadUpLevel() => [.. m_beadLvUpConfigsDic.RawList.Select(static cfg => cfg.Level).Distinct().Order()];

    public List<StarMapBeadConfig> GetStarMapBeadQualityFilterList() =>
        [.. m_beadConfigsDic.RawList.DistinctBy(static cfg => cfg.Quality).OrderBy(static cfg => cfg.Quality)];

    /// <summary>
    /// A part that isn't a number becomes 0, and null text becomes a single 0, which the callers'
    /// length patterns reject. The invariant culture keeps the point as decimal separator on every
    /// device.
    /// </summary>
    private static float[] ParseNumbers(string? text) =>
        [.. (text ?? "").Split(',').Select(static part => float.TryParse(part, CultureInfo.InvariantCulture, out var number) ? number : 0)];

    private int GetMaxLevelInStage(int starMapId, int stage) => GetLevels(starMapId).Where(cfg => cfg.Stage == stage).Max(static cfg => (int?)cfg.Level) ?? 0;

    private List<StarMapUpLevelConfig> GetLevels(int starMapId) => m_starMapLvUpDic.Data.GetValueOrDefault(starMapId) ?? [];

    /// <summary>
    /// Hands out the table's own list, so callers must not change it. An unknown bead searches for
    /// quality -1.
    /// </summary>
    private List<StarMapBeadUpLevelConfig> GetBeadLevels(int beadId) => m_beadLvUpConfigsDic.Data.GetValueOrDefault(GetBeadConfig(beadId)?.Quality ?? -1) ?? [];
}
