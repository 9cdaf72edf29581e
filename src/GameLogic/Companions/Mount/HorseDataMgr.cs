/*
 * Keeps the last state the server pushed for the mount: its data, whether it is ridden, and its
 * skills. OnInit registers one listener per push, and each stores the new state before it raises
 * its event, so that handlers already read the new values. The getters answer with defaults while
 * no data has arrived.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Stores the server's data of the player's mount, for <see cref="HorseSys"/>.</summary>
public sealed class HorseDataMgr
{
    /// <summary>
    /// Null until the first push and again after ClearData.
    /// </summary>
    private CSNotifyHorseData? m_svrHorseData;
    private bool m_isRiding;

    /// <summary>The mount's skills, by slot.</summary>
    public List<HorseSkillData> Skills { get; private set; } = [];

    private static IHorseLogic Events => GameEvent.Get<IHorseLogic>();

    public void OnInit()
    {
        // This push is kept after the handler ends, hence the listener with a copy. The other two
        // only read values out of theirs.
        GameClient.Instance.ListenWithCopy<CSNotifyHorseData>(push =>
        {
            m_svrHorseData = push;
            Events.OnHorseDataChange();
        });
        GameClient.Instance.Listen<CSNotifyHorseIsRiding>(push =>
        {
            m_isRiding = push.IsRiding == 1;
            Events.OnHorseRideStateChange();
        });
        GameClient.Instance.Listen<CSHorseSkillData>(push =>
        {
            // A new list replaces the old one, so a list taken earlier does not change. The order
            // of the push gives the slots.
            Skills = [.. push.SkillList.Select(static skill => new HorseSkillData(skill.SkillGID, skill.SkillID))];
            Events.OnHorseSkillDataChange();
        });
    }

    /// <summary>
    /// Raises no events, so open windows are not told.
    /// </summary>
    public void ClearData()
    {
        m_svrHorseData = null;
        m_isRiding = false;
        Skills = [];
    }

    public uint GetHorseLv() => m_svrHorseData?.Level ?? 0;

    public uint GetHorseStage() => m_svrHorseData?.Stage ?? 1; // stages begin at 1

    public int GetHorseFight() => m_svrHorseData?.FightVal ?? 0;

    public uint GetHorseWakeUpLv() => m_svrHorseData?.AwakeLevel ?? 0;

    public bool IsRiding() => m_isRiding;

    public HorseSkillData? GetSkillData(uint skillGid) => Skills.Find(skill => skill.m_skillGid == skillGid);

    /// <summary>Whether the mount can learn another skill of the group.</summary>
    public bool CanActiveSkillByGroup(uint groupId) =>
        Skills.Count(skill => skill.Config?.ActiveGroupID == groupId) < HorseCfgMgr.Instance.GetCanActiveNum(groupId);
}

/// <summary>A skill of the mount.</summary>
public sealed record HorseSkillData(uint m_skillGid, uint m_skillID)
{
    public HorseSkillConfig? Config => HorseCfgMgr.Instance.GetHorseSkillConfig(m_skillID);

    public HorseSkillUpgradeConfig? Upgrade => HorseCfgMgr.Instance.GetHorseSkillUpgradeConfig(m_skillID);

    /// <summary>Price of the skill's next level; null at the highest one.</summary>
    public StepPrice? Price =>
        Upgrade is { UpgradeSkillID: not 0 } row ? new(row.ConsumeItemID, row.ConsumeItemNum, row.ConsumeMoneyType, row.ConsumeMoneyNum) : null;

    /// <summary>
    /// Upgrade cannot be null here, because Price is null without it. Missing player data makes the
    /// comparison false.
    /// </summary>
    public bool CheckCanUp() => Price is { IsMet: true } && DataCenterSys.Instance.m_curPlayerData?.Level >= Upgrade!.MinRoleLv;
}
