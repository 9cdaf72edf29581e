namespace Q9Game;

/// <summary>What a voice service's own library must offer. Its answers are error codes, 0 for none.</summary>
public interface IVoxSdk
{
    const int AlreadyLoggedIn = 7;

    /// <summary>It has a service to talk to.</summary>
    bool IsPresent => true;

    /// <summary>Empty while it has none.</summary>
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

/// <summary>What that library reports, on the main thread.</summary>
public interface IVoxListener
{
    void OnLogin(int errorCode);

    void OnLogout();

    void OnRecorded(VoxRecording recording);

    void OnDownloaded(int errorCode, string url, string path);

    void OnPlayed(int errorCode);
}
