using Engine;
using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>Plays a sound on the device.</summary>
public sealed class AudioPlayData : BaseAudioPlayData
{
    private const string c_source = "Media/AudioPlayer";

    /// <summary>Seconds in which music fades.</summary>
    private const float c_musicFade = 1;

    /// <summary>Largest change of the pitch of blows, as the same one falls a hundred times a minute.</summary>
    private const float c_pitchChange = 0.05f;

    private readonly BAsyncOper m_oper = new();
    private AudioSource? m_audioSource;

    /// <summary>
    /// Whether each playback has another pitch. Sounds that play one at a time keep theirs, because some are tuned to the music: a hero's fall, a horn.
    /// </summary>
    private bool VariesInPitch => MixType == GameAudioMixType.Skill && AudioItem!.MaxPlayNumOnce > 1;

    public override void Destroy()
    {
        m_oper.Cancel();
        m_audioSource?.Stop();
        DResources.DestroyObject(m_audioSource?.SceneObject);
        m_audioSource = null;
    }

    protected override void StartSound(SoundBaseConfig sound)
    {
        m_audioSource?.Stop();
        m_oper.Begin();
        DResources.LoadResourceAssetAsync<AudioClip>(sound.SoundName, OnAudioClipLoaded, m_oper);
    }

    protected override void PauseSound(bool pause)
    {
        if (pause)
            m_audioSource?.Pause();
        else
            m_audioSource?.Resume();
    }

    protected override void RefreshVolume()
    {
        m_audioSource?.IsMuted = IsMuted;
        if (CurrSound is not null)
            m_audioSource?.Volume = Volume;
    }

    protected override void CheckPlaying()
    {
        if (m_audioSource.OrNull() is not { IsPlaying: true })
            OnSoundEnded();
    }

    private void OnAudioClipLoaded(AudioClip? clip)
    {
        if (clip is null || GetOrCreateAudioSource() is not { } source)
        {
            Status = AudioPlayStatus.Finish;
            return;
        }

        source.Clip = clip;
        source.Output = AudioSys.Instance.MixMgr.GetGroup(MixType);
        source.FadeSeconds = IsBGM ? c_musicFade : 0;
        source.Pitch = VariesInPitch ? 1 + (c_pitchChange * ((2 * Random.Shared.NextSingle()) - 1)) : 1;
        source.Loops = AudioItem!.m_mode == SoundPlayMode.SOUND_PLAY_RANDOM_ONCE_LOOP;
        RefreshVolume();
        if (IsBGM || AudioSys.IsSoundOn)
            source.Play();

        OnSoundStarted();
    }

    private AudioSource? GetOrCreateAudioSource()
    {
        m_audioSource = m_audioSource.OrNull() ?? DResources.AllocGameObject(c_source, AudioSys.Instance.GetAudioSourceRoot())?.Get<AudioSource>();
        if (m_audioSource is null)
            DLogger.Warning("GetOrCreateAudioSource is null");

        return m_audioSource;
    }
}
