/*
 * Shows a skill's film in one of two ways: inside a mini-game the host draws it over the window,
 * elsewhere the window's own player reads it from a file written out of the bundles. Init picks
 * the way; an empty path or a film without bytes leaves the window as it was. Destroying the
 * window removes only a film that was given to the host.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Shows the film of a skill, or says that there is none.</summary>
public sealed class SkillVideoPlayUI : UIWindow
{
    private const string c_folder = "Video/Skill/";

    private VideoPlayer m_goVideo;
    private RectTransform m_rectVideo;
    private ZorText m_textNoVideo;
    private Button m_btnClose;

    /// <summary>The film that the host of a mini-game plays over the window.</summary>
    private string? m_hosted;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public void Init(string? videoPath)
    {
        if (string.IsNullOrEmpty(videoPath)) return;
        if (ZorPlatform.IsMiniGameScreen()) PlayInHost(videoPath);
        else Play(videoPath);
    }

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);

    protected override void OnDestroy()
    {
        if (m_hosted is not null) MiniGameNested.Instance.DestroyVideo(m_hosted);
    }

    private void PlayInHost(string path)
    {
        var (screen, place, half) = (transform.Rect.Size, m_rectVideo.AnchoredPosition, m_rectVideo.SizeDelta / 2);
        // Turns the frame into fractions of the window, with y flipped to count downwards. With a
        // window of 1000x500, a position of (100, 50) and a size of 400x200, the middle is (600,
        // 200) and the edges run from (0.4, 0.2) to (0.8, 0.6).
        var middle = (screen / 2) + new Vector2(place.X, -place.Y);
        var (from, to) = ((middle - half) / screen, (middle + half) / screen);
        m_textNoVideo.SetActive(false);
        MiniGameNested.Instance.CreateVideo(m_hosted = path, from.X, from.Y, to.X, to.Y, true, true, false, false, false, false, false);
    }

    /// <summary>The player reads files, not bundles.</summary>
    private void Play(string path)
    {
        if (DResources.LoadResourceAsset<DataAsset>(c_folder + path) is not { Bytes.Length: > 0 } film) return;
        // Folders are dropped from the name, so "a/b" is written to "b.mp4", replacing a file of
        // that name.
        var file = Path.Combine(App.SaveFolder, Path.GetFileName(path) + ".mp4");
        File.WriteAllBytes(file, film.Bytes);
        m_textNoVideo.SetActive(false);
        m_goVideo.SceneObject.SetActive(true);
        (m_goVideo.Address, m_goVideo.Loops) = (file, true);
        m_goVideo.Play();
    }
}
