namespace BattleCore;

/// <summary>What else an actor's main skill does, by the sub-skills that it has learned. There are none yet.</summary>
public sealed class SubSkillMgr
{
    public uint MainSkillId { get; private set; }

    /// <summary>Takes the paths of the bullet and of its hit, which weapons bring; empty for the skill's own.</summary>
    public void SetMainSkillId(uint mainSkillId, string mainBulletPath, string mainHitPath) => MainSkillId = mainSkillId;

    public void ApplyAllSubSkill()
    {
    }
}
