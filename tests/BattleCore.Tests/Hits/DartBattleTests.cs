/*
 * Plays the same fight in two separate battles and compares their state hashes after every second.
 * A yard with four walls makes the darts bounce, and wolves stand in a ring around the player.
 * Both battles get the same calls in the same order, so any difference comes from the simulation
 * itself. The fight must end within 30 seconds with all wolves killed by the player.
 */
using BattleCore.Physics2D;

namespace BattleCore.Tests;

public class DartBattleTests
{
    private const int c_wolves = 12;

    /// <summary>The player throws darts at wolves from all sides in a walled yard, in two simulations at once.</summary>
    [Fact]
    public void Piercing_and_bouncing_darts_give_the_same_battle_every_time()
    {
        using var battle = new WalledYard();
        using var beside = new WalledYard();
        for (var i = 0; i < 30 && battle.WolvesLeft > 0; i++)
        {
            battle.RunSecond();
            beside.RunSecond();
            // Comparing each second, not just at the end, shows roughly when two runs part.
            Assert.Equal(battle.Hash, beside.Hash);
        }

        Assert.Equal((0, (ulong)c_wolves), (battle.WolvesLeft, battle.Player.killMonsterNumber));
        Assert.False(battle.Player.IsDied);
        Assert.Empty(TestDriver.Instance.Errors);
    }

    private sealed class WalledYard : IDisposable
    {
        private readonly TestBattle m_battle = new();

        public WalledYard()
        {
            Player = m_battle.AddPlayer(more: param =>
            {
                param.HP = 2000;
                param.m_baseAttrData.MaxHP = 2000;
                param.m_baseAttrData.Damage = 30;
                // Half of the hits are critical, so the random draws must agree between the
                // battles as well.
                param.m_baseAttrData.CritAtkRatio = FP.Half;
            });
            // Twelve wolves stand 360 / 12 = 30 degrees apart, five units from the centre.
            for (var i = 0; i < c_wolves; i++)
                m_battle.AddMonster(TestTables.Wolf, TSQuaternionUtil.RotateYAxis(TSVector.forward * 5, i * 360 / c_wolves));

            // The walls are centred 8 units out and 16 long, so they meet at the corners and leave
            // no gap for darts.
            foreach (var side in new[] { TSVector2.up, TSVector2.down, TSVector2.left, TSVector2.right })
                m_battle.Context.world.AddBoxCollider("wall", side * 8, side, new TSVector2(1, 16), BattleLayer.BounderLayer, BodyType.Static, 0);
        }

        public PlayerEntity Player { get; }

        public int WolvesLeft => m_battle.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef).Count;

        public ulong Hash => ArenaLevel.Hash(m_battle.Battle);

        public void RunSecond()
        {
            Player.SkillCaster!.PlaySkill(TestTables.Darts);
            // Fps frames make one second, so the skill is requested once per second.
            m_battle.RunTo(m_battle.Step.CurrFrameId + TestBattle.Fps);
        }

        public void Dispose() => m_battle.Dispose();
    }
}
