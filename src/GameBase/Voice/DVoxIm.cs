namespace Q9Game;

/// <summary>A recording that was sent to the voice service, or the error.</summary>
/// <param name="Duration">In seconds.</param>
/// <param name="Text">Transcription by the service.</param>
public readonly record struct VoxRecording(int ErrorCode, ulong RequestId, string DownloadUrl, int Duration, string Text);

/// <summary>Records, uploads and plays voice messages.</summary>
public interface IVoxIm
{
    bool IsDisableVoxIm() => false;

    void Init(string userID, VoxInitCfg cfg, Action<bool> onPlayComplete, Action<VoxRecording> onStopAudioSpeech);

    void Login();

    void Logout();

    void StartPlayAudio(string voiceID, string url);

    void StopPlayAudio();

    bool StartAudioSpeech(bool needTranslate);

    bool StopAudioSpeech();

    void CancleAudioMessage();
}

/// <inheritdoc cref="IVoxIm"/>
public sealed class DVoxIm : BaseClsTemplate<IVoxIm>
{
    public static bool IsDisableVoxIm() => m_imp?.IsDisableVoxIm() ?? true;

    public static void Init(string userID, VoxInitCfg cfg, Action<bool> onPlayComplete, Action<VoxRecording> onStopAudioSpeech) =>
        m_imp?.Init(userID, cfg, onPlayComplete, onStopAudioSpeech);

    public static void Login() => m_imp?.Login();

    public static void Logout() => m_imp?.Logout();

    public static void StartPlayAudio(string voiceID, string url) => m_imp?.StartPlayAudio(voiceID, url);

    public static void StopPlayAudio() => m_imp?.StopPlayAudio();

    /// <summary>Starts a recording. False when the service refuses it or is missing.</summary>
    public static bool StartAudioSpeech(bool needTranslate) => m_imp?.StartAudioSpeech(needTranslate) ?? false;

    /// <summary>Ends the recording and uploads it. False when the service refuses that or is missing.</summary>
    public static bool StopAudioSpeech() => m_imp?.StopAudioSpeech() ?? false;

    public static void CancleAudioMessage() => m_imp?.CancleAudioMessage();
}
