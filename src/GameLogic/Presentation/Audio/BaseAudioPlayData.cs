using ResDef;

namespace Q9Game;

/// <summary>One playback of a sound with all its variants.</summary>
public abstract class BaseAudioPlayData : IMemPoolObject
{
    /// <summary>Seconds after which a clip that is still loading is dropped.</summary>
    private const float c_longestLoad = 2;

    /// <summary>Shortest pause between two variants, in seconds. A shorter one is skipped.</summary>
    private const float c_minPause = 0.001f;

    private int m_currSoundIndex;
    private AudioPlayStatus m_status;
    private float m_statusTime, m_volumeRatio;
    private bool m_mute;

    /// <summary>Playback was paused while the clip was loading.</summary>
    private bool m_isPausedWhileLoading;

    public uint AudioGID { get; private set; }

    public SoundItemConfig? AudioItem { get; private set; }

    /// <summary>Music instead of a sound effect.</summary>
    public bool IsBGM { get; set; }

    public AudioPlayStatus Status
    {
        get => m_status;
        protected set
        {
            m_status = value;
            m_statusTime = GameTime.time;
        }
    }

    protected GameAudioMixType MixType { get; private set; }

    /// <summary>The variant that is playing or loading.</summary>
    protected SoundBaseConfig? CurrSound { get; private set; }

    protected bool IsMuted => m_mute;

    protected float Volume => m_volumeRatio * (CurrSound?.Volume ?? 0);

    /// <summary>Slow clips are waited for instead of dropped.</summary>
    protected virtual bool WaitsForSlowLoading => false;

    /// <summary>Takes an object from the pool. In mini games it plays through the host app.</summary>
    public static BaseAudioPlayData Alloc() =>
        MiniGameLib.IsMiniGame() && !DPlatform.IsInstantGame()
            ? GameMemPool<MiniGameAudioPlayData>.Instance.Alloc() : GameMemPool<AudioPlayData>.Instance.Alloc();

    public static void Free(BaseAudioPlayData? data)
    {
        if (data is MiniGameAudioPlayData hosted)
            GameMemPool<MiniGameAudioPlayData>.Instance.Free(hosted);
        else
            GameMemPool<AudioPlayData>.Instance.Free((AudioPlayData?)data);
    }

    public void InitFromPool()
    {
        AudioGID = AudioSys.Instance.AllocNextClipGID();
        AudioItem = null;
        CurrSound = null;
        m_currSoundIndex = -1;
        m_volumeRatio = 1;
        m_mute = false;
        m_isPausedWhileLoading = false;
        IsBGM = false;
        Status = AudioPlayStatus.Init;
    }

    public abstract void Destroy();

    public void Play(GameAudioMixType mixType, SoundItemConfig audioConfig)
    {
        if (Status == AudioPlayStatus.Finish || AudioItem == audioConfig)
            return;

        MixType = mixType;
        AudioItem = audioConfig;
        PlaySound();
    }

    public void SetMute(bool mute)
    {
        m_mute = mute;
        RefreshVolume();
    }

    public void SetVolumeRatio(float ratio)
    {
        m_volumeRatio = ratio;
        RefreshVolume();
    }

    public void SetPause(bool pause)
    {
        m_isPausedWhileLoading = pause && Status == AudioPlayStatus.Loading;
        if (Status != (pause ? AudioPlayStatus.Playing : AudioPlayStatus.Pause))
            return;

        Status = pause ? AudioPlayStatus.Pause : AudioPlayStatus.Playing;
        PauseSound(pause);
    }

    public void Update()
    {
        var elapsed = GameTime.time - m_statusTime;
        switch (Status)
        {
            case AudioPlayStatus.WaitNextLoop when elapsed > CurrSound!.EndPauseTime:
                PlaySound();
                break;
            case AudioPlayStatus.Loading when elapsed > c_longestLoad && !WaitsForSlowLoading:
                Status = AudioPlayStatus.Finish;
                break;
            case AudioPlayStatus.Playing:
                CheckPlaying();
                break;
        }
    }

    /// <summary>Loads a variant, and plays it when it is loaded.</summary>
    protected abstract void StartSound(SoundBaseConfig sound);

    protected abstract void PauseSound(bool pause);

    protected abstract void RefreshVolume();

    /// <summary>Checks whether the sound has ended. Called every frame while it plays.</summary>
    protected abstract void CheckPlaying();

    /// <summary>Called when the clip has loaded and starts to play.</summary>
    protected void OnSoundStarted()
    {
        Status = AudioPlayStatus.Playing;
        if (m_isPausedWhileLoading)
            SetPause(true);
    }

    /// <summary>Called when the variant has played to its end.</summary>
    protected void OnSoundEnded()
    {
        // A variant that was drawn at random is repeated by the device, and ends only when it is stopped.
        if (AudioItem!.m_mode is SoundPlayMode.SOUND_PLAY_ONCE or SoundPlayMode.SOUND_PLAY_RANDOM_ONCE_LOOP)
            Status = AudioPlayStatus.Finish;
        else if (CurrSound!.EndPauseTime > c_minPause)
            Status = AudioPlayStatus.WaitNextLoop;
        else
            PlaySound();
    }

    private void PlaySound()
    {
        m_currSoundIndex = AudioItem!.SelectNext(m_currSoundIndex);
        CurrSound = AudioItem.m_listList[m_currSoundIndex];
        Status = AudioPlayStatus.Loading;
        StartSound(CurrSound);
    }
}
