using BattleCore;
using static BattleCore.LevelLogicType;
using RetainerParam = ResDef.MEN_KE_FUNC_PARAM_DEF;

namespace PracticeServer;

/// <summary>
/// Decides which commands a hero may give in a battle: those for which his client has a button. The simulation carries out any, so a changed client could
/// win with moves and helpers that the hero doesn't have. A record with another command is refused. The relay drops such commands, because they would spoil
/// the teammates' records, too.
/// </summary>
public sealed class CommandFilter
{
    /// <summary>Shortest time between two retainers, in frames: a card played has a cooldown, and an empty hand waits for its next card.</summary>
    private static readonly uint s_retainerCooldown = ToFrames(Tables<ResDef.StationQualitySuitConfig>.Rows.Select(static row => (float)row.LimitTime)
        .Append(ParamOf(RetainerParam.EN_MEN_KE_BATTLE_NATIVE_CD))
        .Append(ParamOf(RetainerParam.EN_MEN_KE_BATTLE_RELEASE_CD)).Min());

    private static readonly uint s_machineCooldown = ToFrames(
        Tables<ResDef.ShenJiFuncConfig>.Get(static row => row.FuncID == (uint)ResDef.ShenJiFuncID.SHENJI_FUNC_CREATE_CD).Param);

    private readonly LevelLogicType m_level;
    private readonly HashSet<uint> m_moves = [], m_forms = [], m_builtMachines = [];
    private readonly bool m_hasRetainers, m_isSteered;
    private uint m_nextRetainer, m_nextMachine, m_lastRetainer, m_lastRetainerEnd;

    public CommandFilter(PlayerCreateParam hero, ResDef.LevelBaseConfig level)
    {
        m_level = (LevelLogicType)level.LogicType;
        m_hasRetainers = m_level is not (XianDaoXunDanLevelType or MiniGameOneType);

        // Two lords fight by themselves, and their players only call retainers.
        m_isSteered = m_hasRetainers && !RoyalBattleRules.IsLords(level);
        if (!m_isSteered)
            return;

        m_moves.UnionWith(hero.m_zhaoShiList.Select(static move => move.m_skillID));
        m_forms.UnionWith(hero.GetFightingBianShenData().Select(static form => (uint)form.m_bianShenType));
    }

    /// <summary>
    /// Whether the hero may give the command. It starts the cooldowns of retainers and machines, so it must be called once for each of his commands, in order.
    /// </summary>
    /// <param name="frame">The frame in which the command runs.</param>
    public bool Allows(uint frame, BattleFrameCmd cmd) => (FrameCmdType)cmd.Type switch
    {
        FrameCmdType.FRAME_CMD_SKILL => m_moves.Contains(cmd.Data.Skill!.SkillID),
        FrameCmdType.FRAME_CMD_BIANSHEN_START => m_forms.Contains(cmd.Data.BianShen!.BianShenType),
        FrameCmdType.FRAME_CMD_ACTOR_OPERATE_ORDER => AllowsOrder(frame, cmd.Data.ActorOperateOrder!),

        // The fight with a world boss begins by itself. Another beginning would give the hero more time.
        FrameCmdType.FRAME_CMD_RESET_WAVE_START_PLAY => m_level is not WorldBossLevelType,
        _ => true,
    };

    private static uint ToFrames(float seconds) => (uint)(seconds * OpenBattle.Fps);

    /// <summary>Seconds for which a retainer fights at his lowest level, because that may have changed since an interrupted battle began.</summary>
    private static int StayOf(uint id) =>
        Tables<ResDef.MenKeUpgradeConfig>.Rows.Where(row => row.MenKeID == id).Select(static row => row.DurationTime).DefaultIfEmpty().Min();

    private static float ParamOf(RetainerParam id) => Tables<ResDef.MenKeFuncParamConfig>.Get(row => row.FuncID == (uint)id).Param;

    private bool AllowsOrder(uint frame, FrameCmdActorOperateOrder order) => (ActorOperateType)order.OperateType switch
    {
        ActorOperateType.CreateMenKe => m_hasRetainers && AllowsRetainer(frame, order.ID),
        ActorOperateType.CreateShenJi when m_level is not GodTreeLevelType => m_isSteered && AllowsMachine(frame, order.ID),
        _ => m_level is GodTreeLevelType,
    };

    /// <summary>Whether the cooldown is over, and the retainer called last isn't called again while he still fights. Starts the next cooldown.</summary>
    private bool AllowsRetainer(uint frame, uint id)
    {
        if (frame < (id == m_lastRetainer ? m_lastRetainerEnd : m_nextRetainer))
            return false;

        m_lastRetainer = id;
        m_nextRetainer = frame + s_retainerCooldown;
        m_lastRetainerEnd = Math.Max(m_nextRetainer, frame + ToFrames(StayOf(id)));
        return true;
    }

    /// <summary>Whether the cooldown is over, and the machine wasn't built before. Starts the next cooldown.</summary>
    private bool AllowsMachine(uint frame, uint id)
    {
        if (frame < m_nextMachine || !m_builtMachines.Add(id))
            return false;

        m_nextMachine = frame + s_machineCooldown;
        return true;
    }
}
