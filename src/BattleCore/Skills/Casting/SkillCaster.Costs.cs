/*
 * Charges a cast's MP and records when its cooldown began and how long it lasts; the remaining
 * time is computed on request, so nothing has to count down.
 */
namespace BattleCore;

/// <summary>MP costs and cooldowns.</summary>
public sealed partial class SkillCaster
{
    public bool IsSkillInCD(uint skillId) => LeftCD(skillId) > FP.Zero;

    /// <summary>Total cooldown in seconds.</summary>
    public FP GetSkillCD(uint skillId) => m_skillCDMap.GetValueOrDefault(skillId).CdTime;

    /// <summary>Remaining fraction of the cooldown: 1 at its start.</summary>
    public FP GetSkillCDPercent(uint skillId) => IsSkillInCD(skillId) ? LeftCD(skillId) / GetSkillCD(skillId) : FP.Zero;

    private FP LeftCD(uint skillId)
    {
        // A skill without an entry gets 0 for both values, so the result isn't above zero and it
        // counts as ready.
        var info = m_skillCDMap.GetValueOrDefault(skillId);
        return info.CdTime - (Context.time - info.StartTime);
    }

    private void CostMpAndAddCD(SkillBaseConfg config)
    {
        OwnActor.ActorData.MP -= config.CostMP;
        FP cdTime = config.SkillCD;

        // Only special moves cost MP.
        if (config.CostMP != 0)
            cdTime *= FP.One - OwnActor.ActorData.AttrData.ZhaoShiCD;

        // With SkillCD 12 and ZhaoShiCD 0.25, 9 seconds are stored; at zero or less, an earlier
        // entry stays.
        if (cdTime > FP.Zero)
            m_skillCDMap[config.SkillID] = new SkillCDInfo(Context.time, cdTime);
    }

    private readonly record struct SkillCDInfo(FP StartTime, FP CdTime);
}
