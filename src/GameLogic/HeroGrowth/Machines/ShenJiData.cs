/*
 * Combines the base row of a machine, the server's entry and the mounted refit into values that
 * windows can show. Level, stage and refit ID come from the entry and are 0 while the machine is
 * locked. Name, icons, model, range and skill come from the refit's rows if there is one, else
 * from the base row. The refit's rows are looked up once at construction, the rows for level and
 * stage at each access. Costs and upgrade checks also depend on the player's current data, so
 * their results can change while the object stays the same.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>A divine machine of the player, combined from server data and tables.</summary>
/// <param name="entry">The server's data; null while the machine is locked.</param>
/// <param name="refit">The refit that is mounted on it.</param>
public sealed class ShenJiData(ShenJiBaseConfig baseCfg, int index, CsShenJiEntry? entry, CsShenJiRefitEntry? refit)
{
    /// <summary>Number of the machine in the table, from 1.</summary>
    public int Index => index;

    public uint ID => baseCfg.ShenJiID;

    public bool IsLock => entry is null;

    public uint StrongLv => entry?.Level ?? 0;

    public uint StageLv => entry?.StarLevel ?? 0;

    public uint CurRefitId => entry?.RefitID ?? 0;

    public ShenJiUpLvConfig? CurLvUpCfg => Config.GetShenJiUpLvCfg(ID, StrongLv);

    public ShenJiUpLvConfig? NextLvUpCfg => Config.GetShenJiUpLvCfg(ID, StrongLv + 1);

    public ShenJiUpStarConfig? CurStarUpCfg => Config.GetShenJiUpStageCfg(ID, StageLv);

    public ShenJiUpStarConfig? NextStarUpCfg => Config.GetShenJiUpStageCfg(ID, StageLv + 1);

    /// <summary>
    /// Can be fixed at construction because a push from the server creates new objects, so a newly
    /// mounted refit arrives with a new ShenJiData.
    /// </summary>
    public ShenJiRefitConfig? CurRefitCfg { get; } = refit is null ? null : Config.GetRefitCfg(refit.RefitID);

    public ShenJiRefitUpStarConfig? CurRefitStarUpCfg { get; } = refit is null ? null : Config.GetRefitUpStarCfg(refit.RefitID, refit.StarLevel);

    public int Quality => CurRefitCfg?.RefitQuality ?? Config.GetShenJiFuncParamToInt(ShenJiFuncID.SHENJI_FUNC_NO_REFIT_QUALITY);

    public string ShowName => CurRefitCfg?.RefitName ?? baseCfg.ShenJiName;

    public string BattleIcon => CurRefitCfg?.RefitBattleIcon ?? baseCfg.BattleIcon;

    public string UiIcon => CurRefitCfg?.RefitIcon ?? baseCfg.Icon;

    public uint ModelID => CurRefitCfg?.ModelID ?? baseCfg.ModelID;

    public float AttackShowRange => CurRefitStarUpCfg?.AttackShowRange ?? baseCfg.AttackShowRange;

    public uint StarNum => CurRefitStarUpCfg?.RefitStar ?? 0;

    public uint CurSkillId => CurRefitStarUpCfg?.SkillID ?? baseCfg.SkillID;

    public string UnLockDesc => G.R(TextDefine.ID_LABEL_SHENJI_OPENS_AT_LEVEL, baseCfg.UnLockLv);

    /// <summary>Player level that the machine's next level requires.</summary>
    public uint NeedRoleLevel => NextLvUpCfg?.NeedRoleLevel ?? 0;

    /// <summary>
    /// The price of a step stands in the row of the level it starts from, but the required player
    /// level stands in the row it leads to. At level 3, the costs come from row 3 and NeedRoleLevel
    /// from row 4.
    /// </summary>
    public Cost[] LevelCosts =>
        CurLvUpCfg is { } cfg ? GetCosts(cfg.CostItemID, cfg.CostItemCnt, cfg.CostCurrencyType, cfg.CostCurrencyCnt) : [];

    public Cost[] StageCosts =>
        CurStarUpCfg is { } cfg ? GetCosts(cfg.CostItemID, cfg.CostItemCnt, cfg.CostCurrencyType, cfg.CostCurrencyCnt) : [];

    /// <summary>
    /// Without player data the comparison with null is false, which blocks the upgrade.
    /// </summary>
    public bool CanStrongUp =>
        !IsLock && NextLvUpCfg is not null && Player?.Level >= NeedRoleLevel && LevelCosts.All(static cost => cost.IsMet);

    /// <summary>
    /// The required machine level is read from the current stage's row, not the next one's. If that
    /// row is missing, the comparison with null is false; the empty cost list alone would pass,
    /// since All is true for an empty array.
    /// </summary>
    public bool CanStageUp => !IsLock && NextStarUpCfg is not null && StrongLv >= CurStarUpCfg?.NeedShenJiLevel && StageCosts.All(static cost => cost.IsMet);

    /// <summary>The machine's health and attack, a share of the player's.</summary>
    public ResAttrImpactData[] InheritedAttrs
    {
        get
        {
            if (CurStarUpCfg is not { } stage || Player?.AttrData is not { } own)
                return [];

            // Rounded before the fraction is cut off, which may be .999 for a whole number.
            var health = CreateAttr(ActorAttrDataType.MaxHp, (int)MathF.Round(stage.InheritHpVal * own.MaxHP, 2));
            // Damage keeps its fraction, whereas health is cut to a whole number.
            return [health, CreateAttr(ActorAttrDataType.Damage, stage.InheritAtkVal * own.Damage)];
        }
    }

    private static ShenJiCfgMgr Config => ShenJiCfgMgr.Instance;

    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    private static Cost[] GetCosts(uint item, uint itemCount, uint currency, uint money) =>
        [Cost.Item(item, itemCount), Cost.Money(currency, money)];

    /// <summary>
    /// The share is already multiplied out by the caller, so the value is added as an absolute
    /// amount.
    /// </summary>
    private static ResAttrImpactData CreateAttr(ActorAttrDataType type, float value) =>
        new() { DataType = (short)type, AddType = (byte)ActorAttrAddType.ABSOLUTE_VAL, Value = value };
}
