namespace Q9Game;

/// <summary>SDK of a voice service. Methods return error codes; 0: success.</summary>
public interface IVoxSdk
{
    const int AlreadyLoggedIn = 7;

    /// <summary>Whether the service is available.</summary>
    bool IsPresent => true;

    /// <summary>Folder for downloaded messages; empty if none is set.</summary>
    string AudioCacheDir { get; set; }

    void Init(VoxInitCfg cfg, IVoxListener listener);

    void SetVolume(float volume);

    void ClearAudioCache();

    int Login(string userId, string password, string token);

    void Logout();

    int StartRecording(bool needTranslate);

    int StopRecording();

    void CancelRecording();

    void Download(string url, string path);

    void Play(string path);

    void StopPlaying();
}

/// <summary>Receives the results of the SDK, on the main thread.</summary>
public interface IVoxListener
{
    void OnLogin(int errorCode);

    void OnLogout();

    void OnRecorded(VoxRecording recording);

    void OnDownloaded(int errorCode, string url, string path);

    void OnPlayed(int errorCode);
}
