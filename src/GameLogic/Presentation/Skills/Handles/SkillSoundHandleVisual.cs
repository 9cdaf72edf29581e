using BattleCore;

namespace Q9Game;

/// <summary>Plays a sound. If it belongs to the skill's duration, it is cut after its time, and restarts with the next cast.</summary>
public sealed class SkillSoundHandleVisual(uint handleId, SkillPlayDataVisual play, SkillElemSound elem) : SkillHandleVisual(handleId, play)
{
    protected override void OnStart()
    {
        var audio = AudioSys.GameMgr;
        var soundId = elem.m_audioConfig.m_soundResId;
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
