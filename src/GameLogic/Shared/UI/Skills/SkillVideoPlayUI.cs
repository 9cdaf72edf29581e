/*
 * Plays one looping video in one of two ways. In a mini-game on WebGL the host draws it over a
 * rectangle given in fractions of the screen; otherwise the asset is loaded asynchronously and
 * handed to the window's own player. Only the second way can bring the notice back after Init has
 * hidden it.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Plays the video of a skill, or says that there is none.</summary>
public sealed class SkillVideoPlayUI : UIWindow
{
    private const string c_folder = "Video/Skill/";

    private VideoPlayer m_goVideo;
    private RectTransform m_rectVideo;
    private ZorText m_textNoVideo;

    /// <summary>Path of the video that the host of a mini-game plays above the window.</summary>
    private string? m_hosted;

    /// <summary>The host needs the video's position on the whole screen.</summary>
    public override bool AvoidsNotch => false;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public void Init(string? videoPath)
    {
        if (string.IsNullOrEmpty(videoPath))
            return;

        m_textNoVideo.SetActive(false);
        if (MiniGameLib.IsMiniGame() && DPlatform.IsWebGLPlatform())
            PlayInHost(videoPath);
        else
            DResources.LoadResourceAssetAsync<DataAsset>(c_folder + videoPath, Play);
    }

    protected override void OnDestroy()
    {
        // The host's video isn't an object of this window, so it has to be removed separately.
        if (m_hosted is not null)
            MiniGameNested.Instance.DestroyVideo(m_hosted);
    }

    private void PlayInHost(string path)
    {
        var screen = transform.Rect.Size;
        var place = m_rectVideo.AnchoredPosition;
        var half = m_rectVideo.SizeDelta / 2;
        // The anchored Y grows upwards, the host's downwards. On a 1000 x 2000 screen, a 400 x 600
        // rectangle at (0, 100) has its middle at (500, 900) and spans (0.3, 0.3) to (0.7, 0.6).
        var middle = (screen / 2) + new Vector2(place.X, -place.Y);
        var (from, to) = ((middle - half) / screen, (middle + half) / screen);
        MiniGameNested.Instance.CreateVideo(
            m_hosted = path, from.X, from.Y, to.X, to.Y, loop: true, autoplay: true, controls: false, showProgress: false,
            showProgressInControlMode: false, showCenterPlayBtn: false, enableProgressGesture: false);
    }

    private void Play(DataAsset? video)
    {
        // The window may have been closed while the asset was loading.
        if (m_goVideo.OrNull() is null)
            return;

        m_goVideo.Loops = true;
        var isPlaying = video is not null && m_goVideo.Play(video.Bytes);
        m_goVideo.SceneObject.SetActive(isPlaying);
        m_textNoVideo.SetActive(!isPlaying);
    }
}
