using BattleCore;

namespace Q9Game;

/// <summary>Sends the player's actions to the simulation. Without a battle and during replays nothing is sent.</summary>
public sealed partial class BattleCoreSys
{
    /// <summary>For each type of order the last one sent: how many commands had run by then, and the relay's newest frame.</summary>
    private readonly Dictionary<ActorOperateType, (int RunCount, uint Frame)> m_sentOrders = [];

    /// <summary>Sends the direction in which the player moves the hero; null stops him.</summary>
    public void SetRuntimeInput(bool touch, ZorVector2? dir)
    {
        if (GetCurrCtrlEntity() is { } entity)
            m_runtimeInput?.SetInputMoveCmd(entity, touch, touch && dir is not null ? GetDegree100(dir) : (ushort)0);
    }

    public void UseSkill(uint skillID)
    {
        if (GetCurrCtrlEntity() is not { } entity || m_runtimeInput is null)
            return;

        if (IsCurrBattleFinish())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_BATTLE_FIN_DISABLE_ZHAOSHI);

        if (IsCurrBattleFinish() || entity.IsDied)
            return;

        m_runtimeInput.SendSkillCmd(entity, skillID);
        if (!BattleSys.Instance.m_isOnShowJueJi)
            GameEvent.Get<IBattleLogic>().AddQueueJueJiSkillId(skillID);
    }

    public void UseBianShen(uint bianShenType)
    {
        if (GetCurrCtrlEntity() is not { IsDied: false } entity || m_runtimeInput is null)
            return;

        if (entity.IsBianShenState())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_BIANSHEN_CAN_NOT_BIANSHEN);
        else if (IsCurrBattleFinish())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_BIANSHEN_END_BATTLE);
        else
            m_runtimeInput.SendBianShenCmd(entity, bianShenType);
    }

    public void RelivePlayer(CmdReliveType reliveType) => m_runtimeInput?.SendReliveCmd(GetCurrCtrlEntity(), (byte)reliveType);

    /// <summary>Gives the world boss the HP that he has at the server, where all players fight him.</summary>
    public void UpdateWorldBossHP(uint bossID, int currHP, int hpCount) => m_runtimeInput?.SendUpdateBossHPCmd(bossID, currHP, hpCount);

    public void SelectRandomSkill(uint gid, int skillId)
    {
        if (TrySendCommand((input, entity) => input.SendSelectRandomSkillCmd(entity, gid, skillId)))
            GameEvent.Get<IBattleLogic>().OnSendRandomSkillCmd(gid, skillId);
    }

    public void SelectBoxSkill(uint gid)
    {
        if (TrySendCommand((input, entity) => input.SendSelectBoxSkillCmd(entity, gid, 0)))
            GameEvent.Get<IBattleLogic>().OnSendBoxSkillCmd(gid);
    }

    public void ReRandomSkill(uint gid)
    {
        if (TrySendCommand((input, entity) => input.SendReRandomSkill(entity, gid)))
            GameEvent.Get<IBattleLogic>().OnSendReRandomSkillCmd(gid);
    }

    /// <summary>Draws anew the skills with which a run of the endless challenge starts.</summary>
    public void ReSelectRandomSkill(int rollCnt) => TrySendCommand((input, entity) => input.ReSelectRandomSkillCmd(entity, rollCnt));

    /// <summary>Tells the battle that the player is ready for the next fight.</summary>
    /// <param name="resetWave">1: starts again with the first wave.</param>
    public void ReSetWaveStartPlay(byte resetWave) => TrySendCommand((input, entity) => input.ReSetWaveStartPlayCmd(entity, resetWave));

    /// <summary>Tells the simulation that a teammate has left the battle for good: his hero dies.</summary>
    public void TeammateFinLevel(ulong roleID) => TrySendCommand((input, entity) => input.TeammateFinLevelCmd(entity, roleID));

    /// <summary>Orders a retainer or machine, or its upgrade or removal: see <see cref="ActorOperateType"/>.</summary>
    /// <returns>Whether the command was sent. A dead hero can't give any, and the relay takes none from a client that catches up.</returns>
    public bool ActorOperateOrder(uint operateID, byte operateType, int param)
    {
        var type = (ActorOperateType)operateType;
        if (GetCurrCtrlEntity() is not { IsDied: false } || m_relay is { m_client.IsReady: false } || IsHelperOnTheWay(type))
            return false;

        var sent = (OwnCommands.Count, BattleSys.Instance.RelayMgr.NewestFrame);
        if (!TrySendCommand((input, entity) => input.SendActorOperateOrderCmd(entity, operateID, operateType, param)))
            return false;

        m_sentOrders[type] = sent;
        if (type is ActorOperateType.CreateShenJi)
            GameEvent.Get<IShenJiUI>().SendCreateShenJiInBattle(operateID, true);

        return true;
    }

    public void SendBattleGm(string gm) => m_runtimeInput?.SendGmCmd(gm, GetCurrCtrlEntity());

    /// <returns>Hundredths of a degree, counter-clockwise from the right.</returns>
    public static ushort GetDegree100(ZorVector2 dir)
    {
        var degree = Math.Atan2(dir.y, dir.x) * 180 / Math.PI;
        return (ushort)((degree < 0 ? degree + 360 : degree) * 100);
    }

    /// <summary>
    /// Whether a retainer or machine was ordered over the relay and hasn't come yet. The cooldown begins only then, and a slow client that catches up would
    /// give the next order before its end. At the god tree a machine could otherwise be built more often than the player has brought it, as only his window
    /// counts them.
    /// </summary>
    private bool IsHelperOnTheWay(ActorOperateType type) => m_relay is not null && type is ActorOperateType.CreateMenKe or ActorOperateType.CreateShenJi
        && m_sentOrders.TryGetValue(type, out var sent) && !BattleSys.Instance.RelayMgr.IsLost(sent.Frame)
        && !OwnCommands.Skip(sent.RunCount).Any(command => OrderLog.IsOrder(command, type));

    /// <summary>Sends a command for the hero. Returns false when no battle is being fought.</summary>
    private bool TrySendCommand(Action<BattleRuntimeInput, ActorEntity> send)
    {
        if (m_runtimeInput is null || IsCurrBattleFinish() || GetCurrCtrlEntity() is not { } entity)
            return false;

        send(m_runtimeInput, entity);
        return true;
    }
}
