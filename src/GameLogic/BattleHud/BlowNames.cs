using BattleCore;

namespace Q9Game;

/// <summary>Describes what has hit or killed the player's hero.</summary>
public static class BlowNames
{
    /// <summary>Returns the names of the enemy and of his skill or buff. An enemy without a name, or who is gone when his arrow hits, is left out.</summary>
    public static string Describe(uint casterId, SkillImpactSource? source)
    {
        var foe = ActorManager.Instance.GetActorByID(casterId) is { IsCtrlActor: false } actor ? FoeNames.GetName(actor) : "";
        var blow = source switch
        {
            { m_buffId: not 0 } => BuffConfigMgr.Instance.GetBuffConfig(source.m_buffId)?.buffConfig?.BuffName,
            { m_skillId: not 0 } => SkillConfigMgr.Instance.GetSkillBaseConfig(source.m_skillId)?.SkillName,
            _ => null,
        };
        return string.Join(" · ", new[] { foe, blow }.Where(static name => !string.IsNullOrEmpty(name)));
    }

    /// <summary>Shows that the time was up, or else what has killed the hero.</summary>
    public static void ShowCauseOfDefeat(this ZorText text)
    {
        text.ShowDeadlyBlow();
        if (BattleCoreSys.Instance.CurrBattle is not { BattleEndReason: BattleEndReason.Reason_TimeOver })
            return;

        text.SetActive(true);
        text.Text = G.R(TextDefine.ID_LABEL_TIME_UP);
    }

    /// <summary>Returns the description of the skill, which tells how to dodge it; empty for a buff.</summary>
    public static string GetSkillDescription(SkillImpactSource? source) =>
        source is { m_buffId: 0 } ? SkillConfigMgr.Instance.GetSkillBaseConfig(source.m_skillId)?.SkillDesc ?? "" : "";

    /// <summary>Shows what has killed the hero. Hides the text while he is alive.</summary>
    /// <param name="detail">Shows the description of the blow.</param>
    public static void ShowDeadlyBlow(this ZorText text, ZorText? detail = null)
    {
        var (blow, description) = BattleSys.Instance.GetMainPlayerEntity() is { IsDied: true } ? BattleSys.Instance.DeadlyBlow : ("", "");
        text.SetActive(blow.Length > 0);
        text.Text = G.R(TextDefine.ID_LABEL_FELLED_BY, blow);
        detail?.SetActive(description.Length > 0);
        detail?.Text = description;
    }
}
