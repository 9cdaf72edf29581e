/*
 * Keeps the playbacks of one group in a list from their start until they are stopped or finished.
 * Play takes an object from the pool, gives it the group's mute state and volume, starts it and
 * adds it; Update drives the playbacks and returns finished ones to the pool. Mute and volume are
 * stored and so reach later sounds too, while a pause reaches only those already in the list.
 */
namespace Q9Game;

/// <summary>Sounds with a common mute state, pause and volume.</summary>
public sealed class AudioEffectGroup
{
    private readonly List<BaseAudioPlayData> m_listPlayData = [];
    private float m_volumeRatio = 1;
    private bool m_mute;

    public AudioEffectGroup(float volumeRatio, bool mute)
    {
        m_volumeRatio = volumeRatio;
        m_mute = mute;
    }

    /// <returns>Null for a looped sound, or when the sound already plays as often as it may.</returns>
    public BaseAudioPlayData? PlayOneShot(GameAudioMixType mixType, SoundItemConfig audioConfig)
    {
        if (audioConfig.IsLoop)
        {
            DLogger.EditorWarning("PlayOneShot failed, audio is loop audio: {0}", audioConfig.m_audioResId);
            return null;
        }

        // The first playback is let through even with a limit of 0; with a limit of 3, a fourth is
        // refused. Finished ones still count until Update removes them.
        var count = m_listPlayData.Count(data => data.AudioItem == audioConfig);
        return count > 0 && count >= audioConfig.MaxPlayNumOnce ? null : Play(mixType, audioConfig);
    }

    public BaseAudioPlayData PlayLoop(GameAudioMixType mixType, SoundItemConfig audioConfig) => Play(mixType, audioConfig);

    /// <returns>False when the sound isn't in this group.</returns>
    public bool StopAudio(uint audioGID)
    {
        if (m_listPlayData.Find(data => data.AudioGID == audioGID) is not { } playing)
            return false;

        m_listPlayData.Remove(playing);
        BaseAudioPlayData.Free(playing);
        return true;
    }

    public void Update()
    {
        // Runs backwards because StopAudio removes the entry at i, which shifts only entries that
        // were already visited.
        for (var i = m_listPlayData.Count - 1; i >= 0; i--)
        {
            var data = m_listPlayData[i];
            if (data.Status == AudioPlayStatus.Finish)
                StopAudio(data.AudioGID);
            else
                data.Update();
        }
    }

    public void SetMuteState(bool mute)
    {
        m_mute = mute;
        foreach (var data in m_listPlayData)
            data.SetMute(mute);
    }

    public void SetAllEffectVolume(float val)
    {
        m_volumeRatio = val;
        foreach (var data in m_listPlayData)
            data.SetVolumeRatio(val);
    }

    public void SetEffectPause(bool pause)
    {
        foreach (var data in m_listPlayData)
            data.SetPause(pause);
    }

    /// <returns>0 when the sound isn't played.</returns>
    public uint GetAudioGIDByConfig(SoundItemConfig config) => m_listPlayData.Find(data => data.AudioItem == config)?.AudioGID ?? 0;

    private BaseAudioPlayData Play(GameAudioMixType mixType, SoundItemConfig audioConfig)
    {
        var data = BaseAudioPlayData.Alloc();
        data.SetMute(m_mute);
        data.SetVolumeRatio(m_volumeRatio);
        data.Play(mixType, audioConfig);
        // Added even if Play has already ended in Finish, as the next Update then returns it to
        // the pool.
        m_listPlayData.Add(data);
        return data;
    }
}
