/*
 * Fires a lightning chain at three enemies in a row and checks the damage and the links reported
 * to the view. The view's callbacks are attached after the chain is created and before the battle
 * runs on.
 */
namespace BattleCore.Tests;

public class LightChainTests
{
    [Theory]
    [InlineData(1, 0, "40 0 0", 1)]
    [InlineData(3, 0, "40 40 40", 3)]
    [InlineData(3, 2, "80 40 0", 3)] // There are no other targets in reach, so it returns.
    public void Lightning_jumps_from_enemy_to_enemy(int links, int reach, string damages, int toldLinks)
    {
        using var shots = new BulletBattle();
        MonsterEntity[] targets = [shots.AddTarget(0, 3), shots.AddTarget(0, 5), shots.AddTarget(0, 8)];
        var elem = new SkillElemLightChain();
        elem.m_chainData.m_reflectCount = links;
        elem.m_chainData.m_position.m_targetType = SkillLightChainFireTarget.NearestTarget;
        // Zero sets no limit, as the jump of 3 from 5 to 8 shows. With 2 the chain gets from 3 to
        // 5 but not on to 8.
        elem.m_chainData.m_position.m_chainReflectDistance = reach;
        SkillLightChainHandle.CreateNearestBullet(shots.Battle.Context, TestTables.Strike, elem, shots.Base.attrData, shots.Player, null, default, null);

        var told = new List<uint>();
        var chain = (LightChainBullet)shots.Bullets.m_listBullet[0];
        chain.VisualInter.CreateLightNode = (id, _) => told.Add(id);
        // The error must be contained, or the battle would stop before the damage is complete.
        chain.VisualInter.UpdateNodePos = (_, _) => throw new InvalidOperationException("a view's error ends no battle");
        shots.RunUntilBulletsEnd();
        Assert.Equal(damages, string.Join(' ', targets.Select(target => 100 - target.ActorData.HP)));
        // A return to an earlier target counts as a link of its own.
        Assert.Equal(toldLinks, told.Count);
    }
}
