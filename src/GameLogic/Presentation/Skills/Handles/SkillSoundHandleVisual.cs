using BattleCore;

namespace Q9Game;

/// <summary>A sound that plays to its end, or is cut when the element stops and starts over when the skill is cast again.</summary>
public sealed class SkillSoundHandleVisual(uint handleId, SkillPlayDataVisual play, SkillElemSound elem) : SkillHandleVisual(handleId, play)
{
    protected override void OnStart()
    {
        var (audio, soundId) = (AudioSys.GameMgr, elem.m_audioConfig.m_soundResId);
        if (!elem.m_isStopWhenSkillEnd)
        {
            audio.Play2DSoundEffect(GameAudioMixType.Skill, soundId);
            return;
        }

        audio.StopAudioClip(audio.GetAudioGIDByConfig(soundId, AudioEffectGroupType.WorldEffect));
        var playing = audio.Play2DSoundEffect(GameAudioMixType.Skill, soundId);
        GameTimerMgr.Instance.CreateOnceTimer("DestroySoundEffect", elem.m_triggleStop.m_eventTime.AsFloat(), () => audio.StopAudioClip(playing));
    }
}
