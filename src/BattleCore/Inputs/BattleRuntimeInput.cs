using System.Text;
using ZorGame;

namespace BattleCore;

/// <summary>The local player's input: the joystick, which moves an actor, and the commands of buttons.</summary>
public class BattleRuntimeInput : BattleInput
{
    private readonly BattleFrameCmd m_moveCmd = FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_MOVE);
    private ActorEntity? m_moveActor;

    protected bool IsTouched { get; private set; }

    /// <summary>In hundredths of a degree.</summary>
    protected ushort DirDegree100 { get; private set; }

    /// <param name="degree100">Hundredths of a degree, counter-clockwise from the positive x axis.</param>
    public void SetInputMoveCmd(ActorEntity? moveActor, bool touch, ushort degree100)
    {
        if (!touch && !IsTouched)
            return;

        DirDegree100 = degree100;
        IsTouched = touch;
        m_moveActor = moveActor;
    }

    /// <summary>Queues a command for the next frame. Without an actor it is dropped.</summary>
    public virtual void AddInputCmd(BattleFrameCmd cmdData, ActorEntity? entity)
    {
        if (ActorEntityHelper.Exists(entity))
            AddCmdData(cmdData, entity);
    }

    /// <summary>Called once per host frame, after the battle's update.</summary>
    public virtual void LateUpdate()
    {
    }

    /// <summary>Sends a developer command. Texts that are too long are rejected, because they would make the battle's record invalid.</summary>
    public void SendGmCmd(string gmCmd, ActorEntity? entity)
    {
        if (Encoding.UTF8.GetByteCount(gmCmd) < FrameCmdGmInfo.MaxSize)
            Send(entity, FrameCmdType.FRAME_CMD_GM, data => data.Gm!.GmString = gmCmd);
        else
            BLogger.Warning("gm command too long: {0}", gmCmd);
    }

    public void SendReliveCmd(ActorEntity? entity, byte cmdReliveType) =>
        Send(entity, FrameCmdType.FRAME_CMD_RELIVE, data => data.Relive!.ReliveType = cmdReliveType);

    public void SendSkillCmd(ActorEntity? entity, uint skillId) =>
        SendIfExists(entity, FrameCmdType.FRAME_CMD_SKILL, data => data.Skill!.SkillID = skillId);

    public void SendBianShenCmd(ActorEntity? entity, uint bianShenType) =>
        SendIfExists(entity, FrameCmdType.FRAME_CMD_BIANSHEN_START, data => data.BianShen!.BianShenType = bianShenType);

    /// <summary>Sends the HP of a shared world boss, as reported by the server. It is recorded as the first player's command.</summary>
    public void SendUpdateBossHPCmd(uint bossId, int currHP, int curHPCount) =>
        SendIfExists(Context.actorMgr.GetPlayerEntityList().FirstOrDefault(), FrameCmdType.FRAME_CMD_SET_WORLDBOSS_HP, data =>
        {
            data.SetWorldBossHP!.CurBossId = bossId;
            data.SetWorldBossHP.CurrHP = currHP;
            data.SetWorldBossHP.CurrHPCount = curHPCount;
        });

    public void SendSelectRandomSkillCmd(ActorEntity? entity, uint eventGID, int skillID) =>
        SendIfExists(entity, FrameCmdType.FRAME_CMD_SELECT_RANDOM_SKILL, data =>
        {
            data.SelectRandomSkill!.EventGID = eventGID;
            data.SelectRandomSkill.SkillID = skillID;
        });

    public void SendSelectBoxSkillCmd(ActorEntity? entity, uint boxGID, int learnCount) =>
        SendIfExists(entity, FrameCmdType.FRAME_CMD_SELECT_BOX_SKILL, data =>
        {
            data.SelectBoxSkill!.BoxGID = boxGID;
            data.SelectBoxSkill.LearnCount = learnCount;
        });

    public void ReSelectRandomSkillCmd(ActorEntity? entity, int rollCnt) =>
        SendIfExists(entity, FrameCmdType.FRAME_CMD_RESELECT_RANDOM_SKILL, data => data.ReSelectRandomSkill!.RollCnt = rollCnt);

    /// <param name="resetWave">1: starts again with the first wave.</param>
    public void ReSetWaveStartPlayCmd(ActorEntity? entity, byte resetWave) =>
        SendIfExists(entity, FrameCmdType.FRAME_CMD_RESET_WAVE_START_PLAY, data => data.ReSetWaveStartPlay!.ReSetWave = resetWave);

    public void TeammateFinLevelCmd(ActorEntity? entity, ulong roleID) =>
        SendIfExists(entity, FrameCmdType.FRAME_CMD_TEAMMATE_FIN_LEVEL, data => data.TeammateFinLevel!.RoleID = roleID);

    public void SendReRandomSkill(ActorEntity? entity, uint gid) =>
        SendIfExists(entity, FrameCmdType.FRAME_CMD_RERANDOM_SKILL, data => data.RerandomSkill!.EventGID = gid);

    public void SendActorOperateOrderCmd(ActorEntity? entity, uint operaeId, byte operateType, int param) =>
        SendIfExists(entity, FrameCmdType.FRAME_CMD_ACTOR_OPERATE_ORDER, data =>
        {
            data.ActorOperateOrder!.ID = operaeId;
            data.ActorOperateOrder.OperateType = operateType;
            data.ActorOperateOrder.Param = param;
        });

    protected override void CollectInput(uint frameId)
    {
        if (!IsTouched || !ActorEntityHelper.Exists(m_moveActor))
            return;

        m_moveCmd.Data.Move!.MoveDegree = DirDegree100;
        AddCmdData(m_moveCmd, m_moveActor);
    }

    private void SendIfExists(ActorEntity? entity, FrameCmdType type, Action<BattleFrameData> fill)
    {
        if (ActorEntityHelper.Exists(entity))
            Send(entity, type, fill);
    }

    private void Send(ActorEntity? entity, FrameCmdType type, Action<BattleFrameData> fill)
    {
        var cmd = FProtoUtil.BuildFrameCmdData(type);
        fill(cmd.Data);
        AddInputCmd(cmd, entity);
    }
}
