using BattleCore;

namespace Q9Game;

/// <summary>Plays a sound each time that the skill is triggered, and with it the attack animation of triggered skills.</summary>
public sealed class SkillRepeatSoundHandleVisual(uint handleId, SkillElemSound elem) : SkillRepeatHandleVisual(handleId)
{
    public override void OnHitScene(GameActor caster, HitWallTriggerData data) => Play();

    /// <summary>
    /// Plays the sound of a shot. If it belongs to the caster, he also plays his attack animation, as triggered skills have none of their own.
    /// </summary>
    public override void OnShootTarget(GameActor caster, GameActor target)
    {
        var isAtTarget = elem.m_audioConfig.m_posType == SkillSoundPosType.SoundTarget;
        PlayFor(isAtTarget ? target : caster);
        if (!isAtTarget && caster != null)
            caster.Animator?.PlayStrike();
    }

    public override void OnSelfTrigger(GameActor caster) => PlayFor(caster);

    public override void OnTranslateFinish(GameActor caster) => PlayFor(caster);

    private void PlayFor(GameActor? actor)
    {
        if (actor != null)
            Play();
    }

    private void Play() => AudioSys.GameMgr.Play2DSoundEffect(GameAudioMixType.Skill, elem.m_audioConfig.m_soundResId);
}
