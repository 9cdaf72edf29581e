/*
 * Plays sounds through engine audio sources kept in a table under the caller's id, and leaves
 * films, adverts and the picture button to the shared host screen. A sound must be created before
 * it can be played, stopped or changed; calls with an unknown id do nothing. Advert results go to
 * the callback given to Init, and the server may be told of a watched advert afterwards. Missing
 * film files are passed on as empty data.
 */
using System.Collections;
using System.Text;
using System.Text.Json;
using Engine;

namespace Q9Game;

/// <summary>Sounds, videos and advertisements of the simulated host. They are files of the game.</summary>
public sealed partial class SimulatedMiniGameHost : IZorAdLib
{
    private const string c_films = "Video/Skill/", c_advert = c_films + "wolf";
    /// <summary>
    /// Codes for OnError: the advert was closed before its end, or the server gave no answer about
    /// a watched one.
    /// </summary>
    private const int c_leftEarly = 1, c_notTold = 2;

    private readonly Dictionary<uint, (AudioSource Source, Action Ended)> m_sounds = [];
    private ADCallbackInterface? m_advertCallback;

    public void CreateAudio(string src, uint audioGID, bool loop, float volume, Action canplayCB, Action playCB, Action pauseCB, Action endedCB, Action errorCB)
    {
        // Without a clip nothing is registered, so the caller hears only of the error.
        if (DResources.LoadResourceAsset<AudioClip>(src) is not { } clip)
        {
            errorCB();
            return;
        }

        var source = new SceneObject(src).Add<AudioSource>();
        // The table outlives a scene change, so the objects it points to must do so too.
        source.SceneObject.KeepAcrossScenes();
        source.Clip = clip;
        source.Loops = loop;
        source.Volume = volume;
        m_sounds[audioGID] = (source, endedCB);
        canplayCB();
    }

    public bool HasAudio(uint gid) => m_sounds.ContainsKey(gid);

    public void PlayAudioByGID(uint gid)
    {
        if (!m_sounds.TryGetValue(gid, out var sound))
            return;

        // Ends the earlier watcher as well; otherwise a restarted sound would report its end
        // twice.
        StopAudioByGID(gid);
        sound.Source.Play();
        sound.Source.StartRoutine(ReportEnd(sound.Source, sound.Ended));
    }

    public void StopAudioByGID(uint gid)
    {
        if (!m_sounds.TryGetValue(gid, out var sound))
            return;

        // The watcher goes first, because it would take the stop for a natural end and call the
        // ended action.
        sound.Source.StopAllRoutines();
        sound.Source.Stop();
    }

    /// <summary>
    /// An unknown id yields a default entry whose Source is null, so the assignment is skipped.
    /// </summary>
    public void SetAudioVolumeByGID(uint gid, float volume) => m_sounds.GetValueOrDefault(gid).Source?.Volume = volume;

    public void DestroyAudioByGID(uint gid)
    {
        if (m_sounds.Remove(gid, out var sound))
            EngineObject.Destroy(sound.Source.OrNull()?.SceneObject);
    }

    public void CreateVideo(string name, string src, float x1, float y1, float x2, float y2, bool loop, bool autoplay, bool controls, bool showProgress,
        bool showProgressInControlMode, bool showCenterPlayBtn, bool enableProgressGesture) =>
        Screen.ShowFilm(LoadFilm(c_films + name), new(x1, y1), new(x2, y2), loop);

    public void DestroyVideo(string name) => Screen.HideFilm();

    public void Init(ADCallbackInterface callback) => m_advertCallback = callback;

    public bool HaveAdLib() => true;

    public void LoadAdReadyEvent(string param)
    {
    }

    public void ShowVideoAd(string param) => Screen.ShowAdvert(LoadFilm(c_advert), isWatched =>
    {
        // The close is reported in both cases, before the error or the success.
        m_advertCallback?.OnCloseAd();
        if (!isWatched)
        {
            m_advertCallback?.OnError(c_leftEarly, TarvTextConfigMgr.Instance.GetText((int)HostText.AdvertLeft)!);
            return;
        }

        m_advertCallback?.OnSuccess(JsonSerializer.Serialize(new { ret = "0", msg = param }));
        if (AdDataMgr.IsReportedByAdService)
            ChannelService.Post("video", Encoding.UTF8.GetBytes(param), OnServerTold);
    });

    public void CreateUserInfoButton(Action<bool> onTapCallBack, int left, int top, int width, int height, string lang, bool withCredentials) =>
        Screen.PlaceUserButton(new(left, top), new(width, height), () => Screen.AskPlayer(HostText.AskForPicture, onTapCallBack));

    public void ShowUserInfoButton() => Screen.ShowUserButton(true);

    public void HideUserInfoButton() => Screen.ShowUserButton(false);

    /// <summary>Returns the player's picture, which is always a cat. The game downloads it, so it is uploaded to the game's server first.</summary>
    public void GetUserInfo(Action<string, string> cb) => Screen.StartRoutine(PublishPicture(url => cb("", url)));

    private void OnServerTold(byte[]? answer)
    {
        // The success has already been reported by now, so a missing answer adds an error after
        // it.
        if (answer is null)
            m_advertCallback?.OnError(c_notTold, G.R(TextDefine.ID_TIPS_CHANNEL_NO_ANSWER));
    }

    private static IEnumerator PublishPicture(Action<string> then)
    {
        var platform = PlatformConfigMgr.Instance;
        using var upload = WebRequest.Upload(
            platform.WXUploadImageUrlPath, PhotoUpload.Field, "cat.png", "image/png", DResources.LoadStreamAsset("cat.png") ?? []);
        yield return upload;
        // A leading slash is cut before the conversion: "/a/cat.png" becomes "a/cat.png". An
        // answer without a URL gives an empty string.
        then(PhotoUpload.ReadUploadedUrl(DJson.Deserialize(upload.Text)) is { } place ? platform.ConvertImagePath(place.TrimStart('/')) : "");
    }

    private static byte[] LoadFilm(string path) => DResources.LoadResourceAsset<DataAsset>(path)?.Bytes ?? [];

    private static IEnumerator ReportEnd(AudioSource source, Action ended)
    {
        // Lets one frame pass before the first look at IsPlaying. A looping source doesn't get
        // past this while it plays.
        do
            yield return null;
        while (source.IsPlaying);
        ended();
    }
}
