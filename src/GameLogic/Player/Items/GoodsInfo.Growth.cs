using ResDef;

namespace Q9Game;

/// <summary>Upgrades of a piece of equipment: levels, stars, reforging, sets and stones.</summary>
public sealed partial class GoodsInfo
{
    private int m_reforgeReturnQiHun;

    /// <summary>Number of star levels below the present awakening; EquipWakeUpMaxStarLv includes those of the present one.</summary>
    public uint EquipWakeUpMinStarLv { get; private set; }

    /// <inheritdoc cref="EquipWakeUpMinStarLv"/>
    public uint EquipWakeUpMaxStarLv { get; private set; }

    /// <summary>Refund of the reforging costs when the piece is salvaged.</summary>
    public int ReforgeReturnQiHun => (int)(m_reforgeReturnQiHun * ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.EquipReforgeQiHunBackRate));

    public EquipUpStarLvConfig? GetEquipUpStarLvConfig => Configs.GetEquipUpStarLvConfig(EquipPos, EquipStarLv);

    public EquipUpStarLvConfig? GetNextEquipUpStarLvConfig => Configs.GetEquipUpStarLvConfig(EquipPos, EquipStarLv + 1);

    public uint EquipWakeUpLv => (uint)(GetEquipUpStarLvConfig?.WakeUpLv ?? 0);

    public bool IsMaxEquipLv => Configs.GetEquipUpLevelCfg((uint)EquipPos, Level + 1) is null;

    /// <summary>The highest star level for the piece's position, or of all positions if it has none.</summary>
    public int EquipMaxStarNum => Configs.GetDictEquipStarLvConfig().RawList
        .Where(row => EquipPos == EquipPosDefine.EquipNone || row.EquipType == (int)EquipPos).Select(static row => (int)row.StarLv).DefaultIfEmpty().Max();

    public EquipPrefixParamConfig? GetEquipPrefixParamConfig => Configs.GetEquipPrefixParamCfg((uint)EquipQuality, (uint)EquipPrefix);

    public EquipUpLevelConfig? GetEquipUpLevelConfig => Configs.GetEquipUpLevelCfg((uint)EquipPos, Level);

    public EquipReforgeConfig? GetEquipReforgeConfig => Configs.GetEquipReforgeCfg(PinJie, (uint)EquipQuality, (uint)EquipPrefix);

    /// <summary>The row of the reforging table for the quality and prefix that the piece was made with.</summary>
    public EquipReforgeConfig? GetInitEquipReforgeConfig =>
        InitQuality != 0 && InitPrefix != 0 ? Configs.GetEquipReforgeCfg(PinJie, InitQuality, InitPrefix) : GetEquipReforgeConfig;

    public EquipSuitConfig? GetEquipSuitConfig => Configs.GetEquipSuitCfg((uint)(ConfigData?.EquipCfg?.SuitID ?? 0));

    /// <summary>The highest star level below the present one that has a set bonus; 0 if there is none.</summary>
    public uint EquipLastWakeUpStarLv
    {
        get
        {
            for (var above = Math.Min(EquipStarLv, (uint)EquipMaxStarNum + 1); above > 0; above--)
            {
                if (HasSuit(above - 1))
                    return above - 1;
            }

            return 0;
        }
    }

    /// <summary>The highest star level with a set bonus that the piece has reached; 0 if there is none.</summary>
    public uint EquipWakeUpStarLv => HasSuit(EquipStarLv) ? EquipStarLv : EquipLastWakeUpStarLv;

    /// <summary>The next star level that has a set bonus, or the highest one.</summary>
    public uint EquipNextWakeUpStarLv
    {
        get
        {
            var highest = (uint)EquipMaxStarNum;
            for (var level = EquipStarLv + 1; level <= highest; level++)
            {
                if (HasSuit(level))
                    return level;
            }

            return Math.Max(EquipStarLv, highest);
        }
    }

    public EquipStarLvSuitConfig? GetEquipStarLvSuitConfig => Configs.GetEquipStarLvSuitConfig(EquipWakeUpStarLv);

    public EquipStarLvSuitConfig? GetEquipMinStarLvSuitConfig => Configs.GetEquipMinStarLvSuitConfig(EquipWakeUpStarLv);

    public EquipStarLvSuitConfig? GetEquipNextStarLvSuitConfig => Configs.GetEquipStarLvSuitConfig(EquipNextWakeUpStarLv);

    public IEnumerable<EquipHole> Holes => (ConfigData?.EquipCfg?.OpenHoleList ?? [])
        .Select((hole, i) => new EquipHole(
            (uint)i + 1,
            hole.StoneType,
            hole.OpenLevel,
            EquipHoleStone.LastOrDefault(stone => stone.HoleID == i + 1)?.StoneID ?? 0))
        .Where(static hole => hole.StoneType != 0);

    private static ItemConfigMgr Configs => ItemConfigMgr.Instance;

    private uint PinJie => (uint)(ConfigData?.EquipCfg?.PinJie ?? 0);

    /// <summary>A copy of the piece as it would be in place of the worn one: with the better level and stars, and all stones that fit.</summary>
    public GoodsInfo PreviewAsReplacement(GoodsInfo worn)
    {
        var preview = (GoodsInfo)MemberwiseClone();
        preview.Level = Math.Max(Level, worn.Level);
        preview.EquipStarLv = Math.Max(EquipStarLv, worn.EquipStarLv);
        preview.UpdateUpStarAttr();
        var free = Holes.Where(hole => hole.StoneId == 0 && hole.OpenLevel <= preview.Level);
        var stones = worn.EquipHoleStone.Take(worn.StoneCnt)
            .Where(stone => free.Any(hole => hole.Id == stone.HoleID && hole.StoneType == Configs.GetStoneCfg(stone.StoneID)?.Type));
        preview.EquipHoleStone = [.. EquipHoleStone.Take(StoneCnt), .. stones];
        preview.StoneCnt = preview.EquipHoleStone.Length;
        return preview;
    }

    /// <summary>Updates <see cref="EquipWakeUpMinStarLv"/> and <see cref="EquipWakeUpMaxStarLv"/> after a change of the star level.</summary>
    public void UpdateUpStarAttr()
    {
        var wakeUpLv = EquipWakeUpLv;
        var rows = Configs.GetDictEquipStarLvConfig().RawList.Where(row => row.EquipType == (int)EquipPos).ToArray();
        EquipWakeUpMinStarLv = (uint)rows.Count(row => row.WakeUpLv < wakeUpLv);
        EquipWakeUpMaxStarLv = (uint)rows.Count(row => row.WakeUpLv <= wakeUpLv);
    }

    private static bool HasSuit(uint starLv) => Configs.GetEquipStarLvSuitConfig(starLv) is not null;
}
