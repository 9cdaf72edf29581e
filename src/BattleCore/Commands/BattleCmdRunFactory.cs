/*
 * Turns a frame command into a pooled object that can run it. CreateRunData picks the class by the
 * command's type, then Init gives the object its context and a copy of the command. Init has to
 * come before any other use, because SelfDestroy finds the pools through the context and the runs
 * read the copied command.
 */
namespace BattleCore;

/// <summary>Creates the objects that run commands.</summary>
public static class BattleCmdRunFactory
{
    /// <summary>Creates the runner of a command; null for a type without one.</summary>
    public static BattleCmdRun? CreateRunData(BattleFrameCmd cmdData, BattleContext context)
    {
        var cmdRun = Alloc((FrameCmdType)cmdData.Type, context.pools);
        // An object from the pool can still hold the command and context of its previous use, and
        // Init overwrites both. For a type without a runner the null passes through.
        cmdRun?.Init(cmdData, context);
        return cmdRun;
    }

    /// <summary>
    /// A new command type needs an arm here, otherwise its commands give null and have no effect
    /// through this factory.
    /// </summary>
    private static BattleCmdRun? Alloc(FrameCmdType type, FMemPoolMgr pools) => type switch
    {
        FrameCmdType.FRAME_CMD_MOVE => pools.Alloc<BattleCmdMoveRun>(),
        FrameCmdType.FRAME_CMD_GM => pools.Alloc<BattleCmdGmRun>(),
        FrameCmdType.FRAME_CMD_RELIVE => pools.Alloc<BattleCmdReliveRun>(),
        FrameCmdType.FRAME_CMD_SKILL => pools.Alloc<BattleCmdSkillRun>(),
        FrameCmdType.FRAME_CMD_SET_WORLDBOSS_HP => pools.Alloc<BattleCmdSetWorldBossHP>(),
        FrameCmdType.FRAME_CMD_SELECT_RANDOM_SKILL => pools.Alloc<BattleCmdSelectRandomSkill>(),
        FrameCmdType.FRAME_CMD_BIANSHEN_START => pools.Alloc<BattleCmdBianShen>(),
        FrameCmdType.FRAME_CMD_SELECT_BOX_SKILL => pools.Alloc<BattleCmdSelectBoxSkill>(),
        FrameCmdType.FRAME_CMD_RESELECT_RANDOM_SKILL => pools.Alloc<BattleCmdReSelectRandomSkill>(),
        FrameCmdType.FRAME_CMD_RESET_WAVE_START_PLAY => pools.Alloc<BattleCmdReSetWaveStartPlay>(),
        FrameCmdType.FRAME_CMD_TEAMMATE_FIN_LEVEL => pools.Alloc<BattleCmdTeammateFinLevel>(),
        FrameCmdType.FRAME_CMD_RERANDOM_SKILL => pools.Alloc<BattleCmdReRandomSkill>(),
        FrameCmdType.FRAME_CMD_ACTOR_OPERATE_ORDER => pools.Alloc<BattleCmdActorOperateOrder>(),
        _ => null,
    };
}
