using BattleCore;

namespace Q9Game;

/// <summary>Tells the player what has felled his hero.</summary>
public static class BlowNames
{
    /// <summary>Names the foe and his skill, or the trap. Who strikes unseen, or is gone when his arrow hits, is known by the skill alone.</summary>
    public static string Describe(uint casterId, SkillImpactSource? source)
    {
        var foe = ActorManager.Instance.GetActorByID(casterId) is { IsCtrlActor: false } actor ? FoeNames.Get(actor) : "";
        var blow = source switch
        {
            { m_buffId: not 0 } => BuffConfigMgr.Instance.GetBuffConfig(source.m_buffId)?.buffConfig?.BuffName,
            { m_skillId: not 0 } => SkillConfigMgr.Instance.GetSkillBaseConfig(source.m_skillId)?.SkillName,
            _ => null,
        };
        return string.Join(" · ", new[] { foe, blow }.Where(static name => !string.IsNullOrEmpty(name)));
    }

    /// <summary>Shows what has felled the hero. Hides the text while he stands.</summary>
    public static void ShowDeadlyBlow(this ZorText text)
    {
        var blow = BattleSys.Instance.GetMainPlayerEntity() is { IsDied: true } ? BattleSys.Instance.DeadlyBlow : "";
        text.SetActive(blow.Length > 0);
        text.Text = G.R(TextDefine.ID_LABEL_FELLED_BY, blow);
    }
}
