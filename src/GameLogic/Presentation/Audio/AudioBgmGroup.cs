namespace Q9Game;

/// <summary>Background music. Each kind keeps its track, but only one plays: the UI's if it has one, otherwise the level's.</summary>
public sealed class AudioBgmGroup
{
    private readonly AudioBgmPlayData[] m_listPlay = [new(GameAudioMixType.LevelBgm), new(GameAudioMixType.UIBgm)];

    /// <summary>Sets the track for a kind of music. If it is the same, it plays on.</summary>
    public void PlayBgm(SoundItemConfig audioConfig, AudioBgType bgmType, bool mute)
    {
        var slot = this[bgmType];
        slot.SetMute(mute);
        slot.StartBgm(audioConfig);
        RefreshBgm();
    }

    public void PauseBgm(AudioBgType bgmType, bool pause) => this[bgmType].PauseBgm(pause);

    public void SetMuteState(bool state)
    {
        foreach (var slot in m_listPlay)
            slot.SetMute(state);
    }

    public void SetAllBgmVolume(float val)
    {
        foreach (var slot in m_listPlay)
            slot.SetBgmVolume(val);
    }

    public void Update()
    {
        foreach (var slot in m_listPlay)
            slot.Update();
    }

    private AudioBgmPlayData this[AudioBgType type] => m_listPlay[(int)type - 1];

    private void RefreshBgm()
    {
        var isHeard = false;
        foreach (var slot in m_listPlay.Reverse())
        {
            if (isHeard)
                slot.Stop();
            else
                slot.Play();

            isHeard |= slot.IsHaveBgm;
        }
    }
}
