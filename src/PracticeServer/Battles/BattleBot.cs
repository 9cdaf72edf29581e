/*
 * Plays one hero of a team battle by running the simulation itself, fed through a relay
 * connection. Join starts Fight on a thread of its own; Fight binds input and step to the same
 * client and frame set, starts the level, connects, and then loops. Each pass updates the client,
 * steps the battle, and only then chooses commands from the new state. Skill offers take another
 * path: the level calls the bot back as its listener, and it answers through the same input.
 */
using BattleCore;
using net;

namespace PracticeServer;

/// <summary>
/// Bot that plays in a team battle, connected to the relay like a client. It circles round the nearest player, retreats from enemies, takes the first
/// skill of every offer, and revives when allowed.
/// </summary>
public sealed class BattleBot : IEntityVisual
{
    private const int c_updateMilliseconds = 15, c_framesBetweenRevives = 90;
    private const float c_uploadPause = 1 / 30f, c_connectTimeout = 10;

    private readonly ulong m_roleId;
    private readonly BattleClient m_client = new();
    private readonly RelayFrameDataSet m_frames = new();
    private readonly BattleRelayInput m_input = new();
    private readonly BattleRelayStep m_step = new();
    private Entity m_level = null!;
    private PlayerEntity? m_self;

    private BattleBot(ulong roleId) => m_roleId = roleId;

    /// <summary>Runs a bot until the battle is over or the team has ended it.</summary>
    public static Task Join(ulong roleId, OpenBattle open, Party party) => BattleHost.Run(() => new BattleBot(roleId).Fight(open, party));

    void IEntityVisual.OnEntityEvent(EntityVisualEvent eventId)
    {
        switch (m_level.EventParam.GetCurrentParam(eventId))
        {
            // The pattern needs at least one skill, so an empty offer gets no answer; the role id
            // keeps the bot from answering for a teammate.
            case LevelEventParam { SkillList: [var skill, ..] } offer when offer.RoleId == m_roleId:
                m_input.SendSelectRandomSkillCmd(m_self, offer.GID, skill);
                break;
            case LevelBoxEventParam box when box.RoleId == m_roleId:
                m_input.SendSelectBoxSkillCmd(m_self, box.GID, 0);
                break;
        }
    }

    /// <returns>Whether the bot's simulation reached the end.</returns>
    private bool Fight(OpenBattle open, Party party)
    {
        m_step.BindSource(m_client, m_frames);
        m_input.BindSource(m_client, m_frames);
        if (BattleHost.Start(open.BuildStartParam(), m_input, m_step, Watch) is not { Context: var context } battle)
            return false;

        m_self = context.actorMgr.FindPlayerEntityByRoleId(m_roleId)!;
        Connect(party.SeatOf(m_roleId));
        var steps = new BotMovement(m_self);
        var orders = new BotActions(m_self, m_input);
        // At most one revival, even if the level grants more: a maximum of 3 gives 1, and 0 gives
        // none. Arena sets IsOver when it closes the party, which ends the loop from outside.
        for (var lives = Math.Min(1, (int)open.Config.MaxReliveCount); !party.IsOver && !context.IsBattleFinish; Thread.Sleep(c_updateMilliseconds))
        {
            m_client.TryReReadyFromOffline();
            m_client.Update();
            m_step.UpdateStep();
            var way = m_self.IsDied ? null : steps.FindWay();
            m_input.SetInputMoveCmd(m_self, way is not null, way ?? 0);
            m_input.LateUpdate();
            orders.SendNextCommand(m_step.CurrFrameId);
            // Asks only on frames divisible by 90, such as 90 or 180, and stops once the
            // simulation has counted the revival.
            if (m_self.IsDied && m_self.ActorData.AskedReliveCnt < lives && m_step.CurrFrameId % c_framesBetweenRevives == 0)
                m_input.SendReliveCmd(m_self, 0);
        }

        m_client.Close(false);
        // Only a finished simulation proves a defeat. Arena.EndIfDeserted reads this flag, since
        // otherwise a bot among the mates keeps the battle open.
        if (context.IsBattleFinish && !battle.IsBattleWin)
            party.IsLost = true;

        return context.IsBattleFinish;
    }

    private void Connect(CSRoomInfo room)
    {
        // Registered before connecting, so that the handler is in place for the connection's first
        // event.
        m_client.RegEventHandle((_, _) => m_client.SendReadyBattleData(0));
        m_client.Connect(c_uploadPause, m_frames, room.RelaySvrHost, room.RelaySvrPort, room.RoomID, room.RoomSeq, m_roleId, c_connectTimeout);
    }

    /// <summary>
    /// Called when the level entity is created, which gives OnEntityEvent the level whose
    /// parameters it reads.
    /// </summary>
    private BattleBot Watch(Entity level)
    {
        m_level = level;
        return this;
    }
}
