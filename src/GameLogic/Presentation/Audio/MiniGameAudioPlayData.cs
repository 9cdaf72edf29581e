using ResDef;

namespace Q9Game;

/// <summary>Plays a sound through the host app of a mini game. There the player's switch for sounds turns off music, too.</summary>
public sealed class MiniGameAudioPlayData : BaseAudioPlayData
{
    /// <summary>Name of the clip that the host has loaded for this playback; empty for none.</summary>
    private string m_source = "";

    protected override bool WaitsForSlowLoading => IsBGM;

    public override void Destroy()
    {
        m_source = "";
        MiniGameLib.DestroyAudioByGID(AudioGID);
    }

    protected override void StartSound(SoundBaseConfig sound)
    {
        if (!AudioSys.IsSoundOn)
        {
            Status = AudioPlayStatus.Finish;
            return;
        }

        var source = MiniGameAudioTempHelper.Instance.GetAudioName(sound.SoundName);

        // For a clip that is loaded already, the host doesn't report again that it can play.
        if (m_source == source)
            OnSoundStarted();
        else
            Create(source);

        RefreshVolume();
        MiniGameLib.PlayAudioByGID(AudioGID);
    }

    protected override void PauseSound(bool pause)
    {
        if (pause)
            MiniGameLib.StopAudioByGID(AudioGID);
        else
            MiniGameLib.PlayAudioByGID(AudioGID);
    }

    protected override void RefreshVolume()
    {
        if (m_source.Length > 0)
            MiniGameLib.SetAudioVolumeByGID(AudioGID, IsMuted ? 0 : Volume);
    }

    protected override void CheckPlaying()
    {
        if (!MiniGameLib.HasAudio(AudioGID))
            Status = AudioPlayStatus.Finish;
    }

    private void Create(string source)
    {
        if (m_source.Length > 0)
            MiniGameLib.DestroyAudioByGID(AudioGID);

        m_source = source;
        MiniGameLib.CreateAudio(
            source, AudioGID, IsBGM, Volume, IfCurrent(OnSoundStarted), static () => { }, static () => { }, IfCurrent(OnSoundEnded),
            IfCurrent(() => Status = AudioPlayStatus.Finish));
    }

    /// <summary>Wraps a callback of the host. It is ignored if this object plays another clip by then, or is paused.</summary>
    private Action IfCurrent(Action notice)
    {
        var gid = AudioGID;
        var source = m_source;
        return () =>
        {
            if ((gid, source) == (AudioGID, m_source) && Status is AudioPlayStatus.Loading or AudioPlayStatus.Playing)
                notice();
        };
    }
}
