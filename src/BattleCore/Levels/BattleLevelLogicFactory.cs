/*
 * Maps each level type to a delegate that builds the rules object for it. A new factory starts
 * with the built-in entries; Reg and CopyFrom add or overwrite entries, and Create looks one up
 * and runs it with the given context. Replacements have to be registered before Create is called,
 * because a logic that already exists doesn't change with the table.
 */
namespace BattleCore;

/// <summary>Creates the level logic for a level type. Types without an entry can't be started.</summary>
public sealed class BattleLevelLogicFactory
{
    /// <summary>
    /// The delegates run only in Create, so a new factory builds no level yet. The table belongs to
    /// the instance, so a replacement in one factory doesn't reach another unless CopyFrom carries
    /// it over.
    /// </summary>
    private readonly Dictionary<LevelLogicType, Func<BattleContext, BattleLevelLogic>> m_dictCreate = new()
    {
        [LevelLogicType.NormalLevelType] = context => new NormalLevelLogic(context),
        [LevelLogicType.WuJinLevelType] = context => new WuJinLevelLogic(context),
        [LevelLogicType.WorldBossLevelType] = context => new BattleWorldBossLevelLogic(context),
        [LevelLogicType.WuGuanZhengBaLevelType] = context => new BattleWuGuanLevelLogic(context),
        [LevelLogicType.MysticalGrottoLevelType] = context => new BattleMysticalGrottoLevelLogic(context),
        [LevelLogicType.XianDaoXunDanLevelType] = context => new BattleXianDaoLevelLogic(context),
        [LevelLogicType.GodTreeLevelType] = context => new BattleGodTreeLevelLogic(context),
        [LevelLogicType.RoyalBattleLevelType] = context => new BattleRoyalLevelLogic(context),
        [LevelLogicType.JiangHuBossNormalLevelType] = context => new BattleJianghuBossNormalLevelLogic(context),
        [LevelLogicType.JiangHuBossLevelType] = context => new BattleJianghuBossLevelLogic(context),
        [LevelLogicType.JianghuEscortLevelType] = context => new BattleEscortLevelLogic(context),
        [LevelLogicType.MiniGameOneType] = context => new BattleMiniGameOneLevelLogic(context),
        [LevelLogicType.JiangHuDemonType] = context => new BattleDemonLevelLogic(context),
        [LevelLogicType.ElementTowerLevelType] = context => new BattleElementTowerLevelLogic(context),
        [LevelLogicType.JiangHuTask] = context => new BattleJiangHuTaskLevelLogic(context),
        [LevelLogicType.SkillEditorType] = context => new BattleSkillEditorLogic(context),
    };

    /// <summary>Replaces the level logic of a type in this battle.</summary>
    public void Reg(LevelLogicType type, Func<BattleContext, BattleLevelLogic> create) => m_dictCreate[type] = create;

    /// <summary>
    /// Entries of the other factory win. It holds the built-in types too, so this also overwrites a
    /// replacement made here earlier with Reg; call Reg after CopyFrom to keep it.
    /// </summary>
    public void CopyFrom(BattleLevelLogicFactory other)
    {
        foreach ((var type, var create) in other.m_dictCreate)
            m_dictCreate[type] = create;
    }

    /// <summary>
    /// An unknown type gives null instead of an exception, so the caller has to check the result.
    /// </summary>
    public BattleLevelLogic? Create(LevelLogicType type, BattleContext context) =>
        m_dictCreate.TryGetValue(type, out var create) ? create(context) : null;
}
