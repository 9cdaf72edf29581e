namespace Q9Game;

/// <summary>The track of one kind of music. It is kept while another kind plays.</summary>
public sealed class AudioBgmPlayData(GameAudioMixType mixType)
{
    private SoundItemConfig? m_audioConfig;
    private BaseAudioPlayData? m_playData;
    private float m_volumeRatio = 1;
    private bool m_mute;

    public bool IsHaveBgm => m_audioConfig is not null;

    public void StartBgm(SoundItemConfig config)
    {
        if (m_audioConfig == config)
            return;

        Stop();
        m_audioConfig = config;
    }

    public void Play()
    {
        if (m_playData is not null || m_audioConfig is null)
            return;

        m_playData = BaseAudioPlayData.Alloc();
        m_playData.IsBGM = true;
        m_playData.SetMute(m_mute);
        m_playData.SetVolumeRatio(m_volumeRatio);
        m_playData.Play(mixType, m_audioConfig);
    }

    public void Stop()
    {
        BaseAudioPlayData.Free(m_playData);
        m_playData = null;
    }

    public void Update() => m_playData?.Update();

    public void SetMute(bool mute)
    {
        m_mute = mute;
        m_playData?.SetMute(mute);
    }

    public void SetBgmVolume(float val)
    {
        m_volumeRatio = val;
        m_playData?.SetVolumeRatio(val);
    }

    public void PauseBgm(bool pause) => m_playData?.SetPause(pause);
}
