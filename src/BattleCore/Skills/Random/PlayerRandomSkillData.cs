namespace BattleCore;

/// <summary>A player's open offers.</summary>
internal sealed class PlayerRandomSkillData(ulong roleId)
{
    private static readonly FP s_notWaiting = -1;

    private FP m_beginWaitingLearnTime = s_notWaiting;

    public ulong RoleId { get; } = roleId;

    public List<LevelEventParam> PlayerSkillCache { get; } = [];

    public List<LevelBoxEventParam> PlayerBoxSkillCache { get; } = [];

    public List<LevelSkillShopEventParam> PlayerSkillShopCache { get; } = [];

    /// <summary>Offers that are created when the current one has been answered.</summary>
    public Queue<RandomSkillParam> PlayerEventWaitingList { get; } = new();

    /// <summary>Whether an offer is open that the player hasn't answered yet.</summary>
    public bool IsWaiting => m_beginWaitingLearnTime >= FP.Zero;

    public void StartWaiting(FP now) => m_beginWaitingLearnTime = now;

    public void StopWaiting() => m_beginWaitingLearnTime = s_notWaiting;

    public bool HasWaited(FP now, FP seconds) => IsWaiting && now - m_beginWaitingLearnTime > seconds;
}
