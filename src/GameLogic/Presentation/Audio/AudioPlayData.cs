using Engine;
using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>One playing of a sound, through all its variants.</summary>
public sealed class AudioPlayData : IMemPoolObject
{
    private const string c_source = "Media/AudioPlayer";

    /// <summary>Seconds after which a clip comes too late to be heard.</summary>
    private const float c_longestLoad = 2;

    /// <summary>Seconds; a shorter pause between two variants is none.</summary>
    private const float c_leastPause = 0.001f;

    private readonly BAsyncOper m_oper = new();
    private AudioSource? m_audioSource;
    private SoundBaseConfig? m_currSound;
    private int m_currSoundIndex;
    private GameAudioMixType m_mixType;
    private AudioPlayStatus m_status;
    private float m_statusTime, m_volumeRatio;
    private bool m_mute;

    public uint AudioGID { get; private set; }

    public SoundItemConfig? AudioItem { get; private set; }

    /// <summary>The switch for sounds doesn't concern it.</summary>
    public bool IsBGM { get; set; }

    public AudioPlayStatus Status
    {
        get => m_status;
        private set => (m_status, m_statusTime) = (value, GameTime.time);
    }

    public void InitFromPool()
    {
        AudioGID = AudioSys.Instance.AllocNextClipGID();
        (AudioItem, m_currSound, m_currSoundIndex, m_volumeRatio, m_mute, IsBGM) = (null, null, -1, 1, false, false);
        Status = AudioPlayStatus.Init;
    }

    public void Destroy()
    {
        m_oper.Cancel();
        m_audioSource?.Stop();
        DResources.DestroyObject(m_audioSource?.SceneObject);
        m_audioSource = null;
    }

    public void Play(GameAudioMixType mixType, SoundItemConfig audioConfig)
    {
        if (Status == AudioPlayStatus.Finish || AudioItem == audioConfig) return;
        (m_mixType, AudioItem) = (mixType, audioConfig);
        PlaySound();
    }

    public void SetMute(bool mute)
    {
        m_mute = mute;
        m_audioSource?.IsMuted = mute;
    }

    public void SetVolumeRatio(float ratio)
    {
        m_volumeRatio = ratio;
        if (m_currSound is { } sound) m_audioSource?.Volume = ratio * sound.Volume;
    }

    public void SetPause(bool pause)
    {
        if (pause && Status == AudioPlayStatus.Playing)
        {
            m_audioSource?.Pause();
            Status = AudioPlayStatus.Pause;
        }
        else if (!pause && Status == AudioPlayStatus.Pause)
        {
            m_audioSource?.Resume();
            Status = AudioPlayStatus.Playing;
        }
    }

    public void Update()
    {
        var elapsed = GameTime.time - m_statusTime;
        switch (Status)
        {
            case AudioPlayStatus.WaitNextLoop when elapsed > m_currSound!.EndPauseTime:
                PlaySound();
                break;
            case AudioPlayStatus.Loading when elapsed > c_longestLoad:
                Status = AudioPlayStatus.Finish;
                break;
            case AudioPlayStatus.Playing when m_audioSource.OrNull() is not { IsPlaying: true }:
                EndSound();
                break;
        }
    }

    private void PlaySound()
    {
        m_audioSource?.Stop();
        m_currSoundIndex = AudioItem!.SelectNext(m_currSoundIndex);
        m_currSound = AudioItem.m_listList[m_currSoundIndex];
        Status = AudioPlayStatus.Loading;
        m_oper.Begin();
        DResources.LoadResourceAssetAsync<AudioClip>(m_currSound.SoundName, OnAudioClipLoaded, m_oper);
    }

    private void OnAudioClipLoaded(AudioClip? clip)
    {
        if (clip is null || GetOrCreateAudioSource() is not { } source)
        {
            Status = AudioPlayStatus.Finish;
            return;
        }

        Status = AudioPlayStatus.Playing;
        (source.Clip, source.Output) = (clip, AudioSys.Instance.MixMgr.GetGroup(m_mixType));
        source.Loops = AudioItem!.m_mode == SoundPlayMode.SOUND_PLAY_RANDOM_ONCE_LOOP;
        source.IsMuted = m_mute;
        SetVolumeRatio(m_volumeRatio);
        if (IsBGM || AudioSys.IsSoundOn) source.Play();
    }

    private AudioSource? GetOrCreateAudioSource()
    {
        m_audioSource = m_audioSource.OrNull() ?? DResources.AllocGameObject(c_source, AudioSys.Instance.GetAudioSourceRoot())?.Get<AudioSource>();
        if (m_audioSource is null) DLogger.Warning("GetOrCreateAudioSource is null");
        return m_audioSource;
    }

    private void EndSound()
    {
        if (AudioItem!.m_mode is SoundPlayMode.SOUND_PLAY_ONCE or SoundPlayMode.SOUND_PLAY_RANDOM_ONCE_LOOP) Status = AudioPlayStatus.Finish;
        else if (m_currSound!.EndPauseTime > c_leastPause) Status = AudioPlayStatus.WaitNextLoop;
        else PlaySound();
    }
}
