/*
 * Plays two bounty modes on the same map: escorting a cart and capturing a stronghold. CreateParam
 * builds the start parameters for both, and LevelRun starts the level. The tests steer by writing
 * the player's Position, advance with RunTo, and then read level state or the latest event. RunTo
 * takes an absolute battle time and state carries over, so each check depends on the steps before
 * it.
 */
namespace BattleCore.Tests.Levels;

public class BountyTests
{
    [Fact]
    public void The_escorted_cart_moves_only_near_a_player_and_stops_at_each_point()
    {
        using var run = new LevelRun(CreateParam(LevelLogicType.JianghuEscortLevelType));
        run.RunTo(0.5f);
        var car = ((BattleEscortLevelLogic)run.Logic).GetEscortCarEntity()!;
        Assert.Equal(300, car.ActorData.AttrData.MaxHP);
        Assert.Equal([0u, 0u, 1u], run.Logic.GetTotleEscortPointInfo()!.Select(point => point.m_diaplayIndex));
        Assert.NotNull(car.BuffMgr!.GetBuffItem((int)TestBuffs.Bloodlust));

        run.Player.Position = new TSVector(0, 0, 9);
        run.RunTo(0.7f);
        // The position is sampled 0.2 seconds after the player has left, when the cart has already
        // lost its buff, and compared again at 1.5. Sampling before RunTo would include any
        // movement made until the cart reacts.
        var waiting = car.Position;
        Assert.Null(car.BuffMgr.GetBuffItem((int)TestBuffs.Bloodlust));
        run.RunTo(1.5f);
        Assert.Equal((waiting, EscortPointState.OCCUPY_NONE), (car.Position, run.Logic.GetCurRunningEscortCarInfo()!.m_state));

        run.Player.Position = TSVector.zero;
        run.RunTo(2.4f);
        Assert.Equal((EscortPointState.OCCUPY_RUNNING, 1u), Target());
        // At 2.4 the cart is still on its way to point 1, so no wave may have been announced yet.
        // By 6 point 1 is done, wave 1 has been shown and the target is point 2.
        Assert.DoesNotContain(run.Events, e => e.Id == EntityVisualEvent.LEVEL_SHOW_MONSTER_WAVE);
        run.RunTo(6);
        Assert.Equal(1u, run.GetLastEvent<LevelMonsterWaveParam>(EntityVisualEvent.LEVEL_SHOW_MONSTER_WAVE).waveID);
        Assert.Equal((EscortPointState.OCCUPY_SUCCESS, 2u), Target());

        ActorEntityEventHelper.SendStateEvent(car, ActorStateEvent.Actor_Die);
        run.RunTo(6.2f);
        Assert.Equal(BattleEndReason.Reason_EscortCarDead, run.Battle.Battle.BattleEndReason);

        (EscortPointState, uint) Target()
        {
            var info = run.Logic.GetCurRunningEscortCarInfo()!;
            return (info.m_state, info.m_curTargetIndex);
        }
    }

    [Fact]
    public void A_partly_captured_point_keeps_its_progress()
    {
        using var run = new LevelRun(CreateParam(LevelLogicType.JiangHuDemonType));
        run.RunTo(0.2f);
        var point = (DemonPointEntity)run.Logic.GetItemEntityByCfgId(TestMaps.Stronghold)!;
        Stand(0, -6, 0.8f);
        var held = point.GetOccupyRuntimeInfo().m_occupyTime;
        Assert.True(held > FP.Zero && held < FP.One);
        Stand(0, -7, 1.5f);
        Assert.Equal((OccupyState.OCCUPYSTOP, held), (point.GetOccupyRuntimeInfo().m_state, point.GetOccupyRuntimeInfo().m_occupyTime));
        // One unit further out capture had stopped with its time kept. This second stay lasts 0.9
        // seconds and continues from the held value instead of zero.
        Stand(0, -6, 2.4f);
        Assert.Equal(OccupyState.OCCUPYSUCCESS, point.GetOccupyRuntimeInfo().m_state);
        Assert.Equal(1u, run.GetLastEvent<LevelMonsterWaveParam>(EntityVisualEvent.LEVEL_SHOW_MONSTER_WAVE).waveID);
        Stand(0, 6, 3.3f);
        Assert.Equal(2u, run.GetLastEvent<LevelMonsterWaveParam>(EntityVisualEvent.LEVEL_SHOW_MONSTER_WAVE).waveID);

        void Stand(int x, int y, float until)
        {
            // The position is set before time runs, so the whole interval counts for the new
            // place. The last argument is a point in time, not a duration.
            run.Player.Position = new TSVector(x, 0, y);
            run.RunTo(until);
        }
    }

    private static StartLevelParam CreateParam(LevelLogicType type)
    {
        var param = LevelRun.Param(type, player => player.playerFightValue = 1000, TestMaps.Ways);
        param.m_ecortBattleParam = new EscortBattleParam { HPAddRatio = FP.Half };
        return param;
    }
}
