/*
 * Holds one music slot's chosen track and its playback, which AudioBgmGroup drives. StartBgm only
 * records the new track and sets the old playback aside; Play then starts loading, and Update
 * frees the old one once loading ends. Stop frees the playback but keeps the configuration, so a
 * later Play starts the track again.
 */
namespace Q9Game;

/// <summary>The track of one kind of music. It is kept while another kind plays.</summary>
public sealed class AudioBgmPlayData(GameAudioMixType mixType)
{
    private SoundItemConfig? m_audioConfig;
    private BaseAudioPlayData? m_playData;

    /// <summary>The track before, which plays until the new one has loaded.</summary>
    private BaseAudioPlayData? m_lastPlayData;

    private float m_volumeRatio = 1;
    private bool m_mute;

    public bool IsHaveBgm => m_audioConfig is not null;

    public void StartBgm(SoundItemConfig config)
    {
        if (m_audioConfig == config)
            return;

        // One that is still loading would start only to be stopped.
        if (m_playData?.Status == AudioPlayStatus.Playing)
        {
            StopLast();
            m_lastPlayData = m_playData;
        }
        else
        {
            // If A plays while B loads, a change to C frees B; A stays in m_lastPlayData and is
            // heard until C has loaded.
            BaseAudioPlayData.Free(m_playData);
        }

        m_playData = null;
        m_audioConfig = config;
    }

    public void Play()
    {
        // The group calls this on every refresh, so a running playback must be left alone.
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
        StopLast();
    }

    public void Update()
    {
        m_playData?.Update();
        // Also true when there is no current playback, since null differs from Loading.
        if (m_playData?.Status != AudioPlayStatus.Loading)
            StopLast();
    }

    public void SetMute(bool mute)
    {
        m_mute = mute;
        m_playData?.SetMute(mute);
        m_lastPlayData?.SetMute(mute);
    }

    public void SetBgmVolume(float val)
    {
        m_volumeRatio = val;
        m_playData?.SetVolumeRatio(val);
    }

    public void PauseBgm(bool pause) => m_playData?.SetPause(pause);

    private void StopLast()
    {
        BaseAudioPlayData.Free(m_lastPlayData);
        m_lastPlayData = null;
    }
}
