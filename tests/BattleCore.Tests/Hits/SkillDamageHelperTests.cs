/*
 * Checks the damage numbers without firing a bullet: the tests set attributes on a player and a
 * monster and call the battle's damage helper directly. Weapon hits take a hand-filled HitInfo and
 * leave their result in a DamageInfo. Buff amounts are passed by reference and come back changed,
 * with healing as a negative number.
 */
namespace BattleCore.Tests;

public class SkillDamageHelperTests
{
    private static readonly FP s_half = FP.Half;

    /// <summary>Hits with an attack of 40, by a skill with factor 2 and addend 1, on a monster with 100 HP.</summary>
    public static TheoryData<string, int, Action<ActorAttrData>, Action<ActorAttrData>, int, int> Hits => new()
    {
        { "plain, without the factor", 2, _ => { }, target => target.DamageReduce = 30, 41, 0 },
        {
            "a critical hit and a fan",
            1,
            source =>
            {
                // The base of 81 becomes 81 * 1.5 = 121.5, and the fan adds 5. The fraction is
                // dropped, which leaves 126.
                source.CritAtkRatio = 1;
                source.CritAtkMulti = s_half;
                source.ShanDamage = 5;
            },
            _ => { },
            126,
            0
        },
        {
            "defence, pierced in part",
            1,
            source => (source.HurtThroughRatio, source.HurtThrough) = (FP.One / 4, 1),
            target =>
            {
                // The two ratios add up to 0.75, of which 0.25 is pierced, so half of 81 remains.
                // The flat reduction is pierced by 1: 40.5 - (6 - 1) = 35.5, hence 35.
                target.DamageReduceRatio = s_half;
                target.BulletDamageReduceRatio = FP.One / 4;
                target.DamageReduce = 6;
            },
            35,
            0
        },
        {
            "blocked and hurt more",
            11,
            _ => { },
            target =>
            {
                // A block ratio of 1 makes the block certain: 81 * 0.5 * 1.5 = 60.75, hence 60.
                target.BlockDamageRatio = 1;
                target.BlockReduceRatio = s_half;
                target.HurtAddRatio = s_half;
            },
            60,
            0
        },
        {
            "two elements, one of them resisted",
            1,
            source =>
            {
                // Metal adds twice its 10, and the resisted fire adds nothing: 81 + 20 = 101. In
                // this case the same number is dealt as toughness damage.
                source.MetalAtk = 10;
                source.MetalAtkTriggerRate = 1;
                source.FireAtk = 10;
                source.FireAtkTriggerRate = 1;
            },
            target => target.FireDef = 20,
            101,
            101
        },
        { "missed", 1, _ => { }, target => target.DodgeRatio = 2, 0, 0 },
        { "a head shot", 1, source => source.HeadShotRatio = 1, _ => { }, 100, 0 },
        { "a share of the target's HP", 3, _ => { }, target => target.DamageReduce = 30, 201, 0 },
    };

    [Theory]
    [MemberData(nameof(Hits))]
    public void Each_hit_has_the_expected_damage(string what, int form, Action<ActorAttrData> source, Action<ActorAttrData> target, int damage, int toughness)
    {
        using var shots = new BulletBattle();
        var monster = shots.AddTarget(0, 5);
        source(shots.Player.ActorData.AttrData);
        target(monster.ActorData.AttrData);
        var hit = new HitInfo();
        hit.Set(monster, shots.Player, null, SkillHitDamageType.Bullet, TestTables.Strike);
        var info = new DamageInfo();
        // The form selects the formula. Form 1 gives 40 * 2 + 1 = 81, form 2 gives 40 + 1 = 41,
        // and form 3 gives 100 * 2 + 1 = 201 from the target's HP. Forms 2 and 3 ignore the flat
        // reduction of 30. The half in Param2 must be dropped first, or the critical hit would
        // come to 127.
        var row = new SkillAttrDamageData { AttrType = form, Param1 = 2, Param2 = FP.One + s_half };
        shots.Battle.Context.damageHelper.CalWeaponDamage(hit, info, 1, row, 1);
        // The name is on both sides so that a failure tells which case it was.
        Assert.Equal((what, damage, toughness), (what, info.damage, info.m_toughnessDamage));
    }

    [Theory]
    [InlineData(SkillImpactType.ADD_HP, 10, -37)] // 10 + 11 + 16
    [InlineData(SkillImpactType.ADD_HP, 50, -60)] // No more than the missing HP.
    [InlineData(SkillImpactType.NORMAL_HIT, 10, 3)]
    public void Buff_damage_and_healing_depend_on_the_owners_attributes(SkillImpactType type, int amount, int damage)
    {
        using var shots = new BulletBattle();
        var monster = shots.AddTarget(0, 5);
        var attr = monster.ActorData.AttrData;
        // 10.1 % of 100 HP is 10.1, which counts as 11. A plain 10 % wouldn't show the rounding
        // up.
        attr.RecoveryHpPercent = FP.EN1 + FP.EN3;
        attr.RecoveryHpVal = 16;
        // Reductions apply to the hit, 10 * 0.5 - 2 = 3, but not to healing.
        attr.DamageReduceRatio = s_half;
        attr.DamageReduce = 2;
        monster.ActorData.HP = 40;
        shots.Battle.Context.damageHelper.CalcBuffDamage(monster, type, ref amount);
        Assert.Equal(damage, amount);
    }
}
