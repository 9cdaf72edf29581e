/*
 * Takes one machine in a two-player level through building, upgrading and removal, checking ore
 * and the bed after the orders. Orders go straight to HandelActorOperateOrder, and a refused one
 * shows only in unchanged ore or an unchanged bed. The balances build on one another, so moving or
 * adding an order changes the later numbers.
 */
namespace BattleCore.Tests.Levels;

public class GodTreeTests
{
    private const uint c_machine = 5;
    private const int c_public = 1;
    private const int c_ofTheSecond = 2;

    [Fact]
    public void Machines_can_be_built_upgraded_and_removed_for_ore()
    {
        var param = LevelRun.Param(LevelLogicType.GodTreeLevelType, AddMachine, TestMaps.Ways);
        param.m_godTreeParam = new GodTreeParam { ShenJiLibraryID = 1, PlanID = 1 };
        // The second player is taken from a separate parameter set and gets his own role ID and
        // team index. AddMachine isn't applied to him.
        param.AddPlayerCreateParam(LevelRun.Param(more: player => (player.roleId, player.GodTreeData.TeamIndex) = (2, 1)).GetPlayerParam(0));
        using var run = new LevelRun(param);
        run.RunTo(0.2f);
        var level = (BattleGodTreeLevelLogic)run.Logic;
        var bed = level.GetMapItemBedEntity(c_public)!;
        ActorEntity first = run.Player;
        var second = run.Battle.Context.actorMgr.GetPlayerEntityList()[1];

        Order(first, ActorOperateType.CreateShenJiFromSys, c_machine, c_public);
        Assert.False(bed.HaveChild);

        // A break between waves ends once, even if it is requested twice.
        level.StartPlaySpecialLevel(false);
        level.StartPlaySpecialLevel(false);
        Assert.Equal((7, 7), (Ore(first), Ore(second)));
        // Tops up 7 to 100. From there building costs 40, the upgrade costs 20, and removal pays
        // back 30, half of the 60 spent, which leaves 70.
        first.GetBootyMgr()!.CalKuangShiNum(93, isSendEvent: false);

        Order(first, ActorOperateType.CreateShenJiFromSys, c_machine, c_ofTheSecond);
        Assert.Equal(100, Ore(first));
        Order(first, ActorOperateType.CreateShenJiFromSys, c_machine, c_public);
        Assert.Equal((60, 10), (Ore(first), Damage()));
        Order(first, ActorOperateType.UpgradeActor, c_public);
        Assert.Equal((40, 20), (Ore(first), Damage()));

        // At the highest level an upgrade costs nothing.
        Order(first, ActorOperateType.UpgradeActor, c_public);
        // Only the builder can remove the machine: the second player's order leaves the bed
        // occupied.
        Order(second, ActorOperateType.DestroyActor, c_public);
        Assert.Equal((40, true), (Ore(first), bed.HaveChild));
        Order(first, ActorOperateType.DestroyActor, c_public);
        Assert.Equal((70, false), (Ore(first), bed.HaveChild));

        // The last wave is the longest.
        level.m_monsterMgr!.InitByDiyLevelWave(TestMaps.Ways, [TestMaps.Waves[^1]]);
        // Unlike CreateShenJiFromSys, this order takes no ore, so the balance stays at 70.
        Order(first, ActorOperateType.CreateShenJi, c_machine, c_public);
        Assert.Equal((70, true), (Ore(first), bed.HaveChild));

        var result = new BattlePlayRuntimeData();
        result.Refresh(run.Player, level);
        Assert.Equal((2, 2, 1), (result.m_godTreeExtraData.BuildingTaCnt, result.m_godTreeExtraData.UseTaKind, result.m_godTreeExtraData.NextWaveButtonCnt));

        // For building, the ID names the machine and the place names the bed. For upgrading and
        // removal the ID is the bed itself and the place stays 0.
        void Order(ActorEntity player, ActorOperateType type, uint id, int place = 0) => level.HandelActorOperateOrder(player, id, (uint)type, place);
        int Ore(ActorEntity player) => (int)player.GetBootyMgr()!.ShowKuangShi;
        int Damage() => bed.GodTreeShenJiData!.Entity.ActorData.AttrData.Damage.AsInt();
    }

    private static void AddMachine(PlayerCreateParam player)
    {
        player.m_allShenJiList.Add(new ShenJiEntry { ShenJiID = c_machine, StageLv = 1 });
        player.GodTreeData.ShenJiList.Add(new ShenJiEntry { ShenJiID = c_machine });
    }
}
