using BattleCore;

namespace PracticeServer;

/// <summary>Uses a bot's skills in a battle, and builds machines in the god tree mode.</summary>
public sealed class BotActions(PlayerEntity self, BattleRuntimeInput input)
{
    /// <summary>Frames after which a command has been carried out for certain.</summary>
    private const uint c_pause = 45;

    /// <summary>Maximum number of machines that a bot builds. The other places are left to the players.</summary>
    private const int c_machines = 3;

    private static readonly FP s_reach = 3;

    private uint m_next = c_pause;

    /// <summary>Builds a machine or uses a skill, unless the bot's last command is too recent.</summary>
    public void SendNextCommand(uint frame)
    {
        if (frame < m_next || self.IsDied)
            return;

        m_next = frame + c_pause;
        if (self.Context.logic is not BattleGodTreeLevelLogic tree || !BuildMachine(tree))
            UseSkill();
    }

    private void UseSkill()
    {
        var foes = self.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef);
        if (!foes.Exists(foe => ActorEntityHelper.IsLivingNear(foe, self.transform.position2d, s_reach)))
            return;

        var move = self.CreateData.m_playerParam!.m_zhaoShiList.FirstOrDefault(move => IsReady(move.m_skillID));
        if (move is not null)
            input.SendSkillCmd(self, move.m_skillID);
    }

    private bool IsReady(uint skill) => SkillConfigMgr.Instance.GetSkillBaseConfig(skill) is { } config
        && self.ActorData.MP >= config.CostMP
        && !self.SkillCaster!.IsSkillInCD(skill);

    /// <summary>
    /// Builds a machine of another kind each time, during a rest and once there is enough ore, on the nearest free place. The place nearest to each player
    /// is left to him.
    /// </summary>
    private bool BuildMachine(BattleGodTreeLevelLogic tree)
    {
        if (tree.m_monsterMgr?.GetCurWaveCfg() is not { IsReposeWave: 1 })
            return false;

        var places = Enumerable.Range(1, int.MaxValue).Select(tree.GetMapItemBedEntity).TakeWhile(static place => place is not null).ToList();
        var built = places.Count(place => place!.GodTreeShenJiData?.FatherActorId == self.ActorID);
        var empty = places.Where(place => !place!.HaveChild && place.CheckCanOperate(self)).ToList();
        var players = self.Context.actorMgr.GetPlayerEntityList().Where(static other => !Bots.IsBot(((PlayerEntity)other).m_roleId));
        var free = NearestTo(self, empty.Except(players.Select(player => NearestTo(player, empty))));
        var offers = GodTreeConfigMgr.Instance.GetShenJiLibraryCfg(tree.m_startParam.m_godTreeParam?.ShenJiLibraryID ?? 0) ?? [];
        if (free is null || built >= c_machines || offers.Count == 0)
            return false;

        var machine = offers[(int)(self.ActorID + built) % offers.Count];
        if (self.GetBootyMgr()!.ShowKuangShi < machine.BuildCost)
            return false;

        input.SendActorOperateOrderCmd(self, machine.ShenJiID, (int)ActorOperateType.CreateShenJiFromSys, free.Index);
        return true;
    }

    private static MapItemBedEntity? NearestTo(ActorEntity actor, IEnumerable<MapItemBedEntity?> places) =>
        places.MinBy(place => TSVector.DistanceSquare(place!.GetCenterPos(), actor.Position).RawValue);
}
