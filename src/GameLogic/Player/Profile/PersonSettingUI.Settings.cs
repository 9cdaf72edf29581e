using Engine;

namespace Q9Game;

/// <summary>The settings: music, sounds, vibration, invitations to teams, faint effects.</summary>
public sealed partial class PersonSettingUI
{
    /// <summary>Volume at the slider's right end. In its middle sounds are as loud as they were recorded.</summary>
    private const float c_sliderToVolume = 2;

    private Slider m_sliderMusic, m_sliderSound;

    private Toggle m_toggleMusic, m_toggleSound, m_toggleTeamInvite, m_toggleTeamInviteVibrate;
    private Toggle m_toggleHurtVibrate, m_toggleJueJiVibrate, m_toggleEffectTransparent;

    private static SystemSaveData Settings => ClientSaveData.Instance.GetSaveData<SystemSaveData>();

    /// <summary>Fills the controls with the saved settings without raising their events, then applies each change at once.</summary>
    private void BindSettings()
    {
        // A player who hears nothing opens these settings.
        App.RestoreSound(true);
        BindVolume(m_sliderMusic, SystemSaveData.MusicVolume, AudioSys.GameMgr.SetAllBgmVolume);
        BindVolume(m_sliderSound, SystemSaveData.SoundVolume, AudioSys.GameMgr.SetAllUIEffectVolume);
        BindSwitch(m_toggleMusic, SystemSaveData.Music, static isOn => AudioSys.GameMgr.StopOrStartAllBgm(isStop: !isOn));
        BindSwitch(m_toggleSound, SystemSaveData.Sound, static isOn =>
        {
            AudioSys.GameMgr.StopOrStartAllUIEffect(isStop: !isOn);
            AudioSys.GameMgr.SetSoundEffectState(isOn);
        });
        BindSwitch(m_toggleTeamInviteVibrate, SystemSaveData.NoInviteVibrate, static isOn => TeamSys.Instance.CloseInviteVibrate = isOn);
        BindSwitch(m_toggleHurtVibrate, SystemSaveData.NoHurtVibrate, static isOn => TeamSys.Instance.CloseHurtVibrate = isOn);

        // Desktops can't vibrate.
        m_toggleHurtVibrate.Transform.Parent!.SceneObject.SetActive(!ZorPlatform.m_isPcOrEditor);
        BindSwitch(m_toggleEffectTransparent, SystemSaveData.EffectTransparent, static isOn => BattleSys.Instance.m_isEffectTransparent = isOn);

        m_toggleJueJiVibrate.SetSilently(ClientSaveData.Instance.GetSaveData<SystemSaveJueJiData>().JueJiVibrateOff > 0);
        m_toggleJueJiVibrate.Changed.Add(static isOn =>
        {
            var save = ClientSaveData.Instance.GetSaveData<SystemSaveJueJiData>();
            save.JueJiVibrateOff = isOn ? 1 : 0;
            save.Save();
            // The switch turns the close-ups off, and so does the field, whatever its name says.
            BattleSys.Instance.m_isOnShowJueJi = isOn;
        });

        m_toggleTeamInvite.SetSilently(TeamSys.Instance.NotAcceptInvite);
        m_toggleTeamInvite.Changed.Add(static isOn =>
        {
            if (isOn != TeamSys.Instance.NotAcceptInvite)
                FriendNetMsgMgr.Instance.SetNotAcceptInviteReq(isOn);
        });
    }

    /// <summary>The volume follows the slider, and is saved when the player lets go of it: the game may be closed with this window open.</summary>
    private void BindVolume(Slider slider, int slot, Action<float> apply)
    {
        slider.SetSilently(Settings.settingParams[slot] / 100f);
        slider.Changed.Add(value => apply(value * c_sliderToVolume));
        slider.SceneObject.GetOrAdd<EventTrigger>().Add(PointerKind.Up, _ => SaveVolumes());
    }

    private static void BindSwitch(Toggle toggle, int slot, Action<bool> apply)
    {
        toggle.SetSilently(Settings.settingParams[slot] > 0);
        toggle.Changed.Add(isOn =>
        {
            Settings.settingParams[slot] = isOn ? 1 : 0;
            Settings.Save();
            apply(isOn);
        });
    }

    private void SaveVolumes()
    {
        var (music, sound) = (ToPercent(m_sliderMusic), ToPercent(m_sliderSound));
        var settings = Settings.settingParams;
        if (settings[SystemSaveData.MusicVolume] == music && settings[SystemSaveData.SoundVolume] == sound)
            return;

        settings[SystemSaveData.MusicVolume] = music;
        settings[SystemSaveData.SoundVolume] = sound;
        Settings.Save();
    }

    /// <summary>The slider's value in percent, rounded down. The small addend makes up for float errors.</summary>
    private static int ToPercent(Slider slider) => (int)((slider.Value * 100) + 0.001f);
}
