/*
 * Looks up formations and scrolls by id, and stages and awakenings in a list for each formation. A
 * missing id gives null or an empty list, which callers have to expect. GetAttrList builds on
 * these lookups to sum up the bonuses of a stage, and ZhenFaInfo calls it for the reached and the
 * next one.
 */
using ResDef;

namespace Q9Game;

/// <summary>Tables of the formations and their scrolls.</summary>
public sealed class ZhenFaConfigMgr : Singleton<ZhenFaConfigMgr>
{
    private readonly ResDictionary<uint, ZhenFaBaseConfig> m_formations = new(static cfg => cfg.ZhenFaID);
    private readonly ResDictionary<uint, ZhenFaVolumeBaseConfig> m_volumes = new(static cfg => cfg.VolumeID);
    private readonly ResDictionaryList<uint, ZhenFaEnhanceConfig> m_stages = new(static cfg => cfg.ZhenFaID);
    private readonly ResDictionaryList<uint, ZhenFaWakeUpConfig> m_wakeUps = new(static cfg => cfg.ZhenFaID);

    /// <summary>All formations that the table doesn't hide.</summary>
    public List<ZhenFaBaseConfig> VisibleFormations => m_formations.RawList.FindAll(static cfg => cfg.IsHide != 1);

    public ZhenFaBaseConfig? GetZhenFaBaseConfig(uint zhenFaId) => m_formations.Data.GetValueOrDefault(zhenFaId);

    public ZhenFaVolumeBaseConfig? GetZhenFaVolumeBaseConfig(uint volumeId) => m_volumes.Data.GetValueOrDefault(volumeId);

    public List<ZhenFaEnhanceConfig> GetZhenFaEnhanceConfigs(uint zhenFaId) => m_stages.Data.GetValueOrDefault(zhenFaId) ?? [];

    public ZhenFaWakeUpConfig? GetZhenFaWakeUpConfig(uint zhenFaId, uint level) =>
        m_wakeUps.Data.GetValueOrDefault(zhenFaId)?.Find(cfg => cfg.WakeUpLevel == level);

    /// <summary>
    /// DefaultIfEmpty yields 0 for a formation without stages, where Max alone would throw.
    /// </summary>
    public int GetMaxStar(uint zhenFaId) => (int)GetZhenFaEnhanceConfigs(zhenFaId).Select(static cfg => cfg.StarLevel).DefaultIfEmpty().Max();

    /// <summary>Adds up a stage's attributes and those of its scrolls and all earlier ones, and multiplies them by the awakening.</summary>
    /// <param name="inlaid">Scrolls that are inlaid in the stage itself.</param>
    public List<ResAttrImpactData> GetAttrList(ZhenFaEnhanceConfig stage, uint wakeUpLevel, IEnumerable<uint> inlaid)
    {
        // Tuples compare the star first, then the level: for stage (2, 1), the stages (1, 9) and
        // (2, 0) are earlier, but (2, 1) itself isn't.
        var passed = GetZhenFaEnhanceConfigs(stage.ZhenFaID)
            .Where(cfg => (cfg.StarLevel, cfg.EnhanceLevel).CompareTo((stage.StarLevel, stage.EnhanceLevel)) < 0);
        List<ResAttrImpactData> sums = [];
        // Earlier stages count with the scrolls of all their slots, but EnhanceAttr is taken from
        // this stage alone.
        foreach (var attr in Of(passed.SelectMany(static cfg => cfg.Slot)).Concat(stage.EnhanceAttr).Concat(Of(inlaid)))
            AttrHelper.AddAttrToList(attr, sums);

        // With a ratio of 0.5 a sum of 200 becomes 300. A level without a config leaves the sums
        // as they are.
        foreach (var sum in sums)
            sum.Value *= 1 + (GetZhenFaWakeUpConfig(stage.ZhenFaID, wakeUpLevel)?.WakeUpRatio ?? 0);

        return sums;

        // Leaves out scrolls that aren't in the table or have no attribute.
        IEnumerable<ResAttrImpactData> Of(IEnumerable<uint> volumes) =>
            volumes.Select(id => GetZhenFaVolumeBaseConfig(id)?.VolumeAttr).OfType<ResAttrImpactData>();
    }
}
