namespace BattleCore;

/// <summary>The actors hit by one shot of a skill.</summary>
public sealed class SkillTriggleShootData
{
    public SkillTriggleShootData()
    {
    }

    public SkillTriggleShootData(ActorEntity target, int shootId, in TSVector shootInDir, DamageInfo? dmgInfo) =>
        Set(target, shootId, shootInDir, dmgInfo);

    public List<SkillShootTargetData> m_listTarget { get; } = [];

    /// <summary>Distinguishes the shots of a skill.</summary>
    public int m_shootId { get; set; }

    /// <summary>Position of the bullet that hit, or centre of the area that struck; zero for other hits.</summary>
    public TSVector m_bulletHitPos { get; set; }

    /// <summary>Whether a flying bullet or an area hit, so that there is a position.</summary>
    public bool m_isFromFlyObjHit { get; set; }

    public bool IsHaveTargetData => m_listTarget.Count > 0;

    public void Set(List<ActorEntity> targets, int shootId, in TSVector creatorPos, DamageInfo? dmgInfo)
    {
        m_listTarget.Clear();
        m_shootId = shootId;
        foreach (var target in targets)
            Add(target, target.Position - creatorPos, dmgInfo);
    }

    public void Set(ActorEntity target, int shootId, in TSVector shootInDir, DamageInfo? dmgInfo)
    {
        m_listTarget.Clear();
        m_shootId = shootId;
        Add(target, shootInDir, dmgInfo);
    }

    public void Reset(int shootId)
    {
        m_listTarget.Clear();
        m_shootId = shootId;
        m_bulletHitPos = default;
        m_isFromFlyObjHit = false;
    }

    public void AddTarget(ActorEntity target, bool isMiss, bool isDead, in TSVector inDir, FP damageRatio, FP fiveDamageRatio) =>
        m_listTarget.Add(new SkillShootTargetData(target, isMiss, isDead, inDir, damageRatio, fiveDamageRatio));

    private void Add(ActorEntity target, in TSVector inDir, DamageInfo? dmgInfo) =>
        AddTarget(target, dmgInfo?.isMiss ?? false, dmgInfo?.isDead ?? false, inDir, dmgInfo?.m_damageRatio ?? FP.One, FP.One);
}
