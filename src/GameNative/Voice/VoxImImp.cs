namespace Q9Game;

/// <summary>Voice messages with the SDK of a service: logs in when necessary, and downloads messages before playing them.</summary>
/// <param name="dataFolder">Folder for the player's files.</param>
public sealed class VoxImImp(IVoxSdk sdk, string dataFolder) : IVoxIm, IVoxListener
{
    private string m_loginUserID = "", m_curDownloadID = "";
    private bool m_isLogined;
    private Action? m_loginCallback;
    private Action<bool>? m_onPlayComplete;
    private Action<VoxRecording>? m_onStopAudioSpeech;

    public bool IsDisableVoxIm() => !sdk.IsPresent;

    public void Init(string userID, VoxInitCfg cfg, Action<bool> onPlayComplete, Action<VoxRecording> onStopAudioSpeech)
    {
        m_loginUserID = userID;
        m_onPlayComplete = onPlayComplete;
        m_onStopAudioSpeech = onStopAudioSpeech;
        sdk.Init(cfg, this);
        sdk.SetVolume(1);
        if (sdk.AudioCacheDir.Length == 0)
            sdk.AudioCacheDir = $"{dataFolder}/Voice";

        Directory.CreateDirectory(sdk.AudioCacheDir);
        sdk.ClearAudioCache();
    }

    public void Login()
    {
        // The service has no passwords of its own: the player's id stands for both.
        if (sdk.Login(m_loginUserID, m_loginUserID, "") == IVoxSdk.AlreadyLoggedIn)
            OnLogin(0);
    }

    public void Logout()
    {
        if (m_isLogined)
            sdk.Logout();
    }

    /// <summary>Downloads and plays a message. Id and URL come from another player, so the id must be a number and the URL one for HTTP.</summary>
    public void StartPlayAudio(string voiceID, string url)
    {
        if (!ulong.TryParse(voiceID, out var id) || !Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
        {
            m_onPlayComplete?.Invoke(false);
            return;
        }

        if (CheckLogin())
            sdk.Download(m_curDownloadID = url, $"{sdk.AudioCacheDir}/{id}.amr");
        else
            m_loginCallback = () => StartPlayAudio(voiceID, url);
    }

    /// <summary>Stops playing and cancels a running download.</summary>
    public void StopPlayAudio()
    {
        m_curDownloadID = "";
        m_loginCallback = null;
        sdk.StopPlaying();
    }

    /// <summary>Starts a recording. False when the service refuses it.</summary>
    public bool StartAudioSpeech(bool needTranslate) => CheckLogin() && sdk.StartRecording(needTranslate) == 0;

    /// <summary>Ends the recording and uploads it. False when the service refuses that.</summary>
    public bool StopAudioSpeech() => sdk.StopRecording() == 0;

    public void CancleAudioMessage() => sdk.CancelRecording();

    public void OnLogin(int errorCode)
    {
        if (errorCode != 0)
            return;

        var waiting = m_loginCallback;
        m_isLogined = true;
        m_loginCallback = null;
        waiting?.Invoke();
    }

    public void OnLogout() => m_isLogined = false;

    public void OnRecorded(VoxRecording recording) => m_onStopAudioSpeech?.Invoke(recording);

    /// <summary>Plays a downloaded message if it is the latest requested one.</summary>
    public void OnDownloaded(int errorCode, string url, string path)
    {
        if (url != m_curDownloadID)
            return;

        if (errorCode == 0)
            sdk.Play(path);
        else
            OnPlayed(errorCode);
    }

    public void OnPlayed(int errorCode) => m_onPlayComplete?.Invoke(errorCode == 0);

    /// <summary>Logs in to the voice service if necessary. False while the login is running.</summary>
    private bool CheckLogin()
    {
        if (!m_isLogined)
            Login();

        return m_isLogined;
    }
}
