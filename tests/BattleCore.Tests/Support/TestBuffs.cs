/*
 * Supplies the buff rows that TestTables packs into binary tables for the battle core. Buffs holds
 * one row for each id from 101 to 124, and Levels at least one row for each of these ids, joined
 * by BuffID. Rules says what a state forbids, and SkillAttr is the row that SwordCare refers to.
 * The helpers at the end build the rows while the static fields are initialized, so the arrays are
 * complete before anything can read them. A new buff needs its constant, a row in Buffs and a row
 * in Levels.
 */
namespace BattleCore.Tests;

/// <summary>The buffs of all tests.</summary>
internal static class TestBuffs
{
    public const int Strength = 101; // Stacks up to three levels.
    /// <summary>
    /// ReplaceType 0 in Buffs, where Refuses has 1, Extends 2 and Strength 3. Its row in Levels is
    /// the only one that sets RemoveWhenDie.
    /// </summary>
    public const int Restarts = 102;
    public const int Refuses = 103;
    public const int Extends = 104;
    public const int Stun = 105;
    /// <summary>
    /// Has the same state as Stun but a DurTime of 3 instead of 2, so of two stuns added together
    /// this one ends last.
    /// </summary>
    public const int LongStun = 106;
    public const int Sleep = 107;
    public const int Poison = 108;
    public const int Shield = 109;
    public const int ShieldValue = 110;
    public const int NoDeath = 111;
    public const int NoDeathCount = 112;
    public const int Bloodlust = 113; // Adds Strength for every second kill.
    public const int Calm = 114; // Adds Strength while idle.
    public const int Wind = 115;
    public const int Growth = 116;
    public const int Immortal = 117;
    public const int Revenge = 118; // Adds Strength with each hit taken.
    public const int Venom = 119; // Stacks.
    public const int Finisher = 120;
    public const int Exchange = 121; // Replaces the sword skill by the ring.
    public const int SwordCare = 122; // Adds half as much damage to the sword skill.
    public const int Riposte = 123; // Returns a tenth of the attack for a missed shot.
    public const int Refinement = 124; // Replaces the sword skill by the ring after two active skills.

    /// <summary>
    /// A skill id, unrelated to Strength, which has the same number in the buff tables. TestTables
    /// repeats 101 and 221 as plain numbers in its library rows for Sword and Ring, so change them
    /// together.
    /// </summary>
    public const uint SwordSkill = 101;
    public const uint RingSkill = 221;

    /// <summary>
    /// Must stay above Levels: static fields are initialized in textual order, and Level runs its
    /// callbacks at once. Further down, this would still be zero when the Strength rows are built,
    /// and they would add no damage.
    /// </summary>
    private static readonly FP s_tenth = FP.EN1;

    /// <summary>
    /// The ID matches the parameter 1 that SwordCare passes in Levels. Only the first of the three
    /// entries has values.
    /// </summary>
    public static readonly BuffFuncSkillAttrConfig SkillAttr = new()
    {
        ID = 1,
        SkillID = SwordSkill,
        AttrData =
        [
            new() { DataType = (short)ActorAttrDataType.SkillDamageRatio, AddType = (byte)ActorAttrAddType.SUM_PERCENT_VAL, Value = FP.Half },
            new(),
            new(),
        ],
    };

    /// <summary>
    /// Only stun forbids skills and is affected by resistance; sleep forbids moving alone.
    /// BUFF_STATE_BIGGER, the state of Growth, has no rule here.
    /// </summary>
    public static readonly BuffStateForbidRule[] Rules =
    [
        new() { StateID = (int)BuffStateID.BUFF_STATE_STUN, AffectedByResistance = 1, MoveForbid = 1, SkillForbid = 1 },
        new() { StateID = (int)BuffStateID.BUFF_STATE_UNDEAD, DamageForbid = 1, NoCollider = 1 },
        new() { StateID = (int)BuffStateID.BUFF_STATE_SLEEP, MoveForbid = 1 },
    ];

    /// <summary>
    /// The second argument of Buff is the ReplaceType. Growth is the only row with a state
    /// parameter, the trailing 2.
    /// </summary>
    public static readonly BuffConfig[] Buffs =
    [
        Buff(Strength, 3), Buff(Restarts, 0), Buff(Refuses, 1), Buff(Extends, 2), Buff(Stun, 0, BuffStateID.BUFF_STATE_STUN),
        Buff(LongStun, 0, BuffStateID.BUFF_STATE_STUN), Buff(Sleep, 0, BuffStateID.BUFF_STATE_SLEEP), Buff(Poison, 0), Endless(Shield), Endless(ShieldValue),
        Endless(NoDeath), Endless(NoDeathCount), Endless(Bloodlust), Endless(Calm), Endless(Wind), Buff(Growth, 0, BuffStateID.BUFF_STATE_BIGGER, 2),
        Buff(Immortal, 0, BuffStateID.BUFF_STATE_UNDEAD), Endless(Revenge), Buff(Venom, 3), Endless(Finisher),
        Endless(Exchange), Endless(SwordCare), Endless(Riposte), Endless(Refinement),
    ];

    /// <summary>
    /// Strength has rows for the stack numbers 1, 2, 3 and 5, and none for 4. Stack 2, for example,
    /// gives a damage ratio of 2 * 0.1 = 0.2 and a speed of 7, while stack 5 jumps to 9 and 9. Rows
    /// made without a time get a DurTime of 2, even those of endless buffs, whose TimeType in Buffs
    /// marks them as infinite.
    /// </summary>
    public static readonly BuffAttrConfig[] Levels =
    [
        Level(Strength, more: level => SetAttr(level, s_tenth, 5)), Level(Strength, 2, more: level => SetAttr(level, 2 * s_tenth, 7)),
        Level(Strength, 3, more: level => SetAttr(level, 3 * s_tenth, 9)), Level(Strength, 5, more: level => SetAttr(level, 9, 9)),
        Level(Restarts, more: level => level.RemoveWhenDie = 1), Level(Refuses), Level(Extends), Level(Stun), Level(LongStun, time: 3), Level(Sleep, time: 9),
        Level(Poison, time: 30, more: level => SetDot(level, BuffDotType.PlainDamage, 0, 30, 1)), Func(Shield, BuffFuncType.FuncShieldDamage),
        Level(ShieldValue, more: level => SetDot(level, BuffDotType.ShieldByMaxHp, FP.Half, 0, 1)), Func(NoDeath, BuffFuncType.FuncKeepNoDeath),
        Level(NoDeathCount, more: level => SetDot(level, BuffDotType.NoDeath, 1, 0, 1)), Func(Bloodlust, BuffFuncType.BuffFuncKillEnemyAddBuff, 2, Strength),
        Func(Calm, BuffFuncType.FuncIdleAddBuf, 1, Strength), Func(Wind, BuffFuncType.FuncWindEffectBuff, 2, 300), Level(Growth), Level(Immortal),
        Func(Revenge, BuffFuncType.FuncHittdAddBuff, Strength),
        Level(Venom, time: 30, more: level => SetDot(level, BuffDotType.PlainDamage, 0, 5, 1)),
        Level(Venom, 2, 30, level =>
        {
            // Four times the flat value of the first Venom level at the same interval, so the
            // damage of a tick tells which level is active.
            SetDot(level, BuffDotType.PlainDamage, 0, 20, 1);
            level.EffectID = 1;
        }),
        Func(Finisher, BuffFuncType.FuncTargetHpBelowAddAtkPercent, 5000, 10000, 5000, 7),
        Func(Exchange, BuffFuncType.BuffFuncSkillReplace, (uint)SkillType.ATTACH_SKILL, TestTables.Sword, 1, RingSkill),
        Func(SwordCare, BuffFuncType.BuffFuncSkillAttrAdd, 1), Func(Riposte, BuffFuncType.FuncMissAntiJury, 1000),
        Func(Refinement, BuffFuncType.FuncPlayWuXueReplaceSkill, 2, SwordSkill, RingSkill),
    ];

    /// <summary>
    /// The state is stored as a ushort, so its id must fit in 16 bits. Without a state, StateID is
    /// 0.
    /// </summary>
    private static BuffConfig Buff(int id, byte replaceType, BuffStateID state = 0, FP param = default) =>
        new() { BuffID = id, ReplaceType = replaceType, State = new BuffTriggleState { StateID = (ushort)state, StateParam = param } };

    /// <summary>
    /// Leaves ReplaceType at 0, as for Restarts.
    /// </summary>
    private static BuffConfig Endless(int id) => new() { BuffID = id, TimeType = (byte)BuffTimeType.BUFF_TIME_INFINIT };

    private static BuffAttrConfig Level(int id, int stackNum = 1, int time = 2, Action<BuffAttrConfig>? more = null)
    {
        var level = new BuffAttrConfig { BuffID = id, StackNum = stackNum, DurTime = time };
        // Runs last, so a callback can also overwrite the values set above.
        more?.Invoke(level);
        return level;
    }

    /// <summary>
    /// Copies the parameters to the start of FuncParam and leaves the rest as they are. CopyTo
    /// throws if there are more than FuncParam can hold; with none, as for Shield, nothing is
    /// copied.
    /// </summary>
    private static BuffAttrConfig Func(int id, BuffFuncType func, params uint[] param) => Level(id, more: level =>
    {
        level.FuncData.FuncId = (int)func;
        param.CopyTo(level.FuncData.FuncParam, 0);
    });

    /// <summary>
    /// Writes into entries that a new BuffAttrConfig already has: damage goes to the first as a
    /// percentage, speed to the second as an absolute value.
    /// </summary>
    private static void SetAttr(BuffAttrConfig level, FP damageRatio, FP speed)
    {
        SetAttr(level.AttrData[0], ActorAttrDataType.Damage, ActorAttrAddType.SUM_PERCENT_VAL, damageRatio);
        SetAttr(level.AttrData[1], ActorAttrDataType.MoveSpeed, ActorAttrAddType.ABSOLUTE_VAL, speed);
    }

    private static void SetAttr(ResAttrImpactData attr, ActorAttrDataType type, ActorAttrAddType addType, FP value)
    {
        attr.DataType = (short)type;
        attr.AddType = (byte)addType;
        attr.Value = value;
    }

    /// <summary>
    /// Which of share and flat counts depends on the type: the PlainDamage rows fill only flat,
    /// ShieldByMaxHp and NoDeath only share.
    /// </summary>
    private static void SetDot(BuffAttrConfig level, BuffDotType type, FP share, FP flat, int interval)
    {
        level.DotDamageData.AttrType = (int)type;
        level.DotDamageData.Param1 = share;
        level.DotDamageData.Param2 = flat;
        level.DotTickConfig.TickTime = interval;
    }
}
