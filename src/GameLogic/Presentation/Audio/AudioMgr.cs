namespace Q9Game;

/// <summary>Plays sounds by their ids in the sound table. A play id of 0 means that nothing was started.</summary>
public sealed class AudioMgr
{
    /// <summary>Converts the position of a slider into a volume. The middle is the recorded volume.</summary>
    private const float c_sliderToRatio = 2f / 100;

    private readonly AudioBgmGroup m_bgmGroup = new();
    private readonly AudioEffectGroup?[] m_listGroup = new AudioEffectGroup?[(int)AudioEffectGroupType.GroupMax];
    private float m_currBgmVolume = 1, m_effectVolume = 1;

    /// <summary>Whether sounds are on, for groups that are still to be made.</summary>
    private bool m_effectOpen = true;

    private IEnumerable<AudioEffectGroup> Groups => m_listGroup.OfType<AudioEffectGroup>();

    public uint PlayUISoundEffect(SysEffectSoundID soundType)
    {
        if (GetSoundConfig((int)soundType) is not { } config)
            return 0;

        var isButton = soundType is SysEffectSoundID.SysSoundClick or SysEffectSoundID.SysSoundBtnClick;
        var mixType = isButton ? GameAudioMixType.UIButton : GameAudioMixType.UIEffect;
        var group = GetGroup(AudioEffectGroupType.UIEffect);
        return (config.IsLoop ? group.PlayLoop(mixType, config) : group.PlayOneShot(mixType, config))?.AudioGID ?? 0;
    }

    public uint Play2DSoundEffect(GameAudioMixType mixType, int soundResId) =>
        GetSoundConfig(soundResId) is { } config ? GetGroup(AudioEffectGroupType.WorldEffect).PlayOneShot(mixType, config)?.AudioGID ?? 0 : 0;

    /// <summary>Plays music of the UI, which takes precedence over that of the level.</summary>
    public void PlayUiBgm(int soundResId)
    {
        if (GetSoundConfig(soundResId) is not { } config)
            return;

        m_bgmGroup.PlayBgm(config, AudioBgType.AudioBgUI, mute: false);
        SetAllBgmVolume(m_currBgmVolume);
    }

    /// <summary>Plays music of the UI with the player's sound settings.</summary>
    public void PlayBgmAsSet(int soundResId)
    {
        PlayUiBgm(soundResId);
        StopOrStartAllBgm(ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams[SystemSaveData.Music] != 1);
        InitVolume();
    }

    /// <summary>Stops a sound by its play id. Unknown ids are ignored.</summary>
    public void StopAudioClip(uint audioGID)
    {
        foreach (var group in Groups)
            group.StopAudio(audioGID);
    }

    public uint GetAudioGIDByConfig(int soundResId, AudioEffectGroupType groupType) =>
        GetSoundConfig(soundResId) is { } config ? GetGroup(groupType).GetAudioGIDByConfig(config) : 0;

    /// <param name="val">1 is the recorded volume.</param>
    public void SetAllBgmVolume(float val)
    {
        m_currBgmVolume = val;
        m_bgmGroup.SetAllBgmVolume(val);
    }

    /// <summary>Sets the volume of all sounds except music, those of battles included.</summary>
    /// <inheritdoc cref="SetAllBgmVolume"/>
    public void SetAllUIEffectVolume(float val)
    {
        m_effectVolume = val;
        foreach (var group in Groups)
            group.SetAllEffectVolume(val);
    }

    /// <summary>Applies the player's sound settings.</summary>
    public void InitVolume()
    {
        var settings = ClientSaveData.Instance.GetSaveData<SystemSaveData>().settingParams;
        SetAllBgmVolume(settings[SystemSaveData.MusicVolume] * c_sliderToRatio);
        SetAllUIEffectVolume(settings[SystemSaveData.SoundVolume] * c_sliderToRatio);
        m_effectOpen = settings[SystemSaveData.Sound] > 0;
    }

    /// <param name="isStop">True mutes, false ends the mute.</param>
    public void StopOrStartAllBgm(bool isStop) => m_bgmGroup.SetMuteState(isStop);

    /// <summary>Mutes all sounds except music, those of battles included.</summary>
    /// <inheritdoc cref="StopOrStartAllBgm"/>
    public void StopOrStartAllUIEffect(bool isStop)
    {
        foreach (var group in Groups)
            group.SetMuteState(isStop);
    }

    public void SetBgmPlay(AudioBgType type, bool play) => m_bgmGroup.PauseBgm(type, !play);

    public void SetAllEffectPause(bool pause)
    {
        foreach (var group in Groups)
            group.SetEffectPause(pause);
    }

    public void SetSoundEffectState(bool open) => m_effectOpen = open;

    public bool GetEffectMuteState() => !m_effectOpen;

    public SoundItemConfig? GetSoundConfig(int soundResId) => AudioConfigMgr.Instance.GetSoundItemCfg(soundResId);

    public void Update()
    {
        m_bgmGroup.Update();
        foreach (var group in m_listGroup)
            group?.Update();
    }

    private AudioEffectGroup GetGroup(AudioEffectGroupType type) => m_listGroup[(int)type] ??= new(m_effectVolume, !m_effectOpen);
}
