using BattleCore;
using net;
using ProtoBase;
using Q9Game;
using static net.CSBattleCheckResult;
using LevelBaseConfig = ResDef.LevelBaseConfig;

namespace PracticeServer;

/// <summary>Verifies submitted battles by replaying their recorded input, each on a thread of its own.</summary>
public static class BattleVerifier
{
    /// <summary>Maximum number of frames to replay: those of two hours.</summary>
    private const int c_longest = 2 * 3600 * OpenBattle.Fps;

    /// <summary>Version of the battles' rules. Under those of another one a battle comes out otherwise.</summary>
    public static int Version => (int)Params.Of(ResDef.FuncIdDef.BattleVersion);

    /// <summary>Checks that a submitted battle is the one that was started, and that a replay gives the stated result.</summary>
    /// <param name="obeysGm">Whether test (GM) commands are allowed in the record.</param>
    /// <param name="relayed">Frames that the relay has sent in a team battle. They count instead of the submitted commands. Null without a relay.</param>
    /// <param name="req">On success it gets the replay's figures, because the check doesn't compare all that rewards depend on.</param>
    public static Task<CSBattleCheckResult> Check(OpenBattle open, ulong roleId, CSFinLevelReq req, bool obeysGm, byte[][]? relayed = null) => RunCheck(() =>
    {
        var data = req.ClientData;
        if (!RecordSerializer.Serialize(data.StartParam).SequenceEqual(RecordSerializer.Serialize(open.BuildStartParam())))
            return CS_BATTLE_CHECK_BATTLE_DATA_NOT_MATCH;

        var watch = new ForgeryWatch(roleId);
        return Replay(data, relayed, watch, (battle, commands) =>
        {
            if (!HasOnlyAllowedCommands(battle, roleId, open, data.StartParam, obeysGm))
                return CS_BATTLE_CHECK_INPUT_INVALID;

            if (!obeysGm && !IsPlayable(battle, open.Config, watch))
                return CS_BATTLE_CHECK_INPUT_INVALID;

            var result = BattleHelper.CheckResult(battle, commands, data.PlayerRunCheckData, req.IsWin != 0);
            if (result != CS_BATTLE_CHECK_OK)
                return result;

            if (req.IsFin != 0 && !battle.Context.IsBattleFinish)
                return CS_BATTLE_CHECK_BATTLE_NOT_FIN;

            BattleHelper.SnapToCs(battle.GetCurrSnap(), data.PlayerRunCheckData = new());
            data.LastTime = (uint)battle.TimeFloat();
            return CS_BATTLE_CHECK_OK;
        });
    });

    /// <summary>Checks only that a replay gives the result stated in the record, not which battle it was.</summary>
    public static Task<CSBattleCheckResult> Test(CSLevelFinStageClientData data) => RunCheck(() => Replay(
        data, relayed: null, new(roleId: 0),
        (battle, commands) => BattleHelper.CheckResult(battle, commands, data.PlayerRunCheckData, data.PlayerRunCheckData.IsWin != 0)));

    /// <summary>Whether a replay can give the record's result.</summary>
    public static bool IsOfThisVersion(CSLevelFinStageClientData data) => data.BattleVersion == Version;

    private static Task<CSBattleCheckResult> RunCheck(Func<CSBattleCheckResult> check) => BattleHost.Run(() =>
    {
        try
        {
            return check();
        }
        catch (Exception e)
        {
            Console.Error.WriteLine(e);
            return CS_BATTLE_CHECK_SYS_ERROR;
        }
    });

    private static CSBattleCheckResult Replay(
        CSLevelFinStageClientData data, byte[][]? relayed, ForgeryWatch watch, Func<Battle, InputCmdDataSet, CSBattleCheckResult> compare)
    {
        if (!IsOfThisVersion(data))
            return CS_BATTLE_CHECK_BATTLE_VERSION_FAIL;

        if (data.StartParam.Fps != OpenBattle.Fps)
            return CS_BATTLE_CHECK_BATTLE_DATA_NOT_MATCH;

        var commands = new InputCmdDataSet();
        if (!commands.FromSerilizeData(new PbReadBuf(data.InputData.Data, data.InputData.DataSize)))
            return CS_BATTLE_CHECK_INPUT_INVALID;

        var submitted = new BattleSimulateInput();
        var step = new BattleStep();
        submitted.BindRelayData(commands);
        BattleInput input = relayed is null ? submitted : new RelayedInput(relayed, data.StartParam);
        if (BattleHost.Start(data.StartParam, input, step, watch.Observe, isRecorded: true) is not { } battle)
            return CS_BATTLE_CHECK_CREATE_BATTLE_FAILED;

        // The frame count comes from the client, so it is capped.
        var frames = Math.Min(commands.TotalRunFrameCount, relayed?.Length ?? c_longest);
        while (step.CurrFrameId < frames && !battle.Context.IsBattleFinish)
        {
            step.StepNext();
            step.SchedureFrameJob(false);
            watch.CheckMachines(battle.Context);
        }

        return compare(battle, commands);
    }

    /// <summary>
    /// Whether only commands have run that players may send and, where they cost something, that the hero has paid for. Looks at the replay's own recording,
    /// because the submitted one may name other frames than those in which its commands run.
    /// </summary>
    private static bool HasOnlyAllowedCommands(Battle battle, ulong roleId, OpenBattle open, CSBattleLevelStartParam start, bool obeysGm) =>
        battle.InputSet.AllPlayerSet.SelectMany(static player => player.OtherCmds).All(cmd => IsAllowed(cmd, start.WorldBossData, open.BossHealth, obeysGm))
        && battle.Context.actorMgr.FindPlayerEntityByRoleId(roleId) is { } hero && IsPaid(battle.InputSet, hero, open);

    /// <summary>Whether the heroes' clients have buttons for all that the record holds.</summary>
    private static bool IsPlayable(Battle battle, LevelBaseConfig level, ForgeryWatch watch) =>
        !watch.HasSpareMachine && battle.Context.actorMgr.GetPlayerEntityList().OfType<PlayerEntity>().All(hero =>
        {
            var filter = new CommandFilter(hero.CreateData.m_playerParam!, level);
            var own = battle.InputSet.AllPlayerSet.FirstOrDefault(player => player.ActorId == hero.ActorID);
            return own is null || ((own.MoveCount == 0 || !RoyalBattleRules.IsLords(level))
                && own.OtherCmds.All(cmd => filter.Allows(cmd.FrameID, cmd.CmdData) && watch.WasOffered(cmd.CmdData)));
        });

    private static bool IsPaid(InputCmdDataSet commands, PlayerEntity hero, OpenBattle open)
    {
        var own = commands.AllPlayerSet.Where(player => player.ActorId == hero.ActorID).SelectMany(static player => player.OtherCmds)
            .ToLookup(static cmd => (FrameCmdType)cmd.CmdData.Type, static cmd => cmd.CmdData.Data);

        // Clients repeat the command until the offer changes. The immortal path charges the price itself, and the lineup modes give some for free.
        var isFree = hero.Context.logic is BattleXianDaoLevelLogic or LineupLevelLogic;
        var offers = own[FrameCmdType.FRAME_CMD_RERANDOM_SKILL].Select(static data => data.RerandomSkill!.EventGID).Distinct().Count();
        return hero.ActorData.AskedReliveCnt <= open.Relives && (isFree || offers <= open.SkillOffers)
            && own[FrameCmdType.FRAME_CMD_RESELECT_RANDOM_SKILL].Count() <= open.FirstSkills;
    }

    /// <param name="lowestSent">Lowest HP of the world boss that the server has sent during the battle. A command may not set it lower.</param>
    private static bool IsAllowed(BattleOtherFrameCmd cmd, CSBattleLevelWorldBossData boss, (int Bars, int Hp)? lowestSent, bool obeysGm) =>
        (FrameCmdType)cmd.CmdData.Type switch
        {
            FrameCmdType.FRAME_CMD_GM => obeysGm,
            FrameCmdType.FRAME_CMD_SET_WORLDBOSS_HP => cmd.CmdData.Data.SetWorldBossHP is { CurrHP: >= 0 } now
                && now.CurrHP <= boss.MaxHP && now.CurrHPCount <= boss.MaxHpMaxRecordCnt
                && (now.CurrHPCount, now.CurrHP).CompareTo(lowestSent ?? (boss.HpMaxRecordCnt, boss.HP)) >= 0,
            _ => true,
        };
}
