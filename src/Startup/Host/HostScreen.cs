using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>The simulated host's controls above the game. Positions are measured from the upper left corner, as in mini-game hosts.</summary>
public sealed class HostScreen : Component
{
    /// <summary>Width of the screen in units of the template.</summary>
    private const float c_designWidth = 750;

    private Action? m_onTouch, m_onGameClub, m_onUser;
    private Action<bool>? m_onAnswer, m_onAdvert;

    /// <summary>Edges of the menu button in the template, in pixels.</summary>
    public static (int Left, int Top, int Right, int Bottom) MenuButtonEdges => (ToPixels(686), ToPixels(10), ToPixels(732), ToPixels(56));

    /// <summary>Creates the controls from their template.</summary>
    /// <param name="onTouch">Called after each touch while no question is open.</param>
    public static HostScreen Make(Action onTouch)
    {
        var screen = DResources.LoadResourceAsset<Template>("UI/HostScreen")!.Make(UISys.Mgr.CanvasTrans).Add<HostScreen>();
        screen.SceneObject.SetLayerDeep(Layers.IndexOf("UI"));
        screen.m_onTouch = onTouch;
        return screen;
    }

    public void AskPlayer(HostText question, Action<bool> onAnswer)
    {
        m_onAnswer = onAnswer;
        this.Part<Label>("question/sheet/text").Text = TarvTextConfigMgr.Instance.GetText((int)question)!;
        Show("question", true);
    }

    /// <param name="place">As a fraction of the screen's size.</param>
    public void ShowGameClubButton(Vector2 place, Action onTap)
    {
        m_onGameClub = onTap;
        SetAnchors("circle", place, place);
        Show("circle", true);
    }

    public void HideGameClubButton() => Show("circle", false);

    /// <summary>Places an invisible button that is removed after the first tap.</summary>
    public void PlaceUserButton(Vector2 pixel, Vector2 size, Action onTap)
    {
        m_onUser = onTap;
        SetAnchors("user", pixel / Screen.Size, (pixel + size) / Screen.Size);
        ShowUserButton(true);
    }

    public void ShowUserButton(bool isShown) => Show("user", isShown && m_onUser is not null);

    public void ShowFilm(byte[] film, Vector2 from, Vector2 to, bool loops)
    {
        var player = this.Part<VideoPlayer>("film");
        SetAnchors("film", from, to);
        player.Loops = loops;
        Show("film", player.Play(film));
    }

    public void HideFilm() => Show("film", false);

    /// <param name="onEnd">Called with whether the video was watched to its end.</param>
    public void ShowAdvert(byte[] film, Action<bool> onEnd)
    {
        m_onAdvert = onEnd;
        Show("advert", true);
        if (!this.Part<VideoPlayer>("advert/player").Play(film))
            EndAdvert(false);
    }

    protected override void Awake()
    {
        OnTap("menu", App.Quit);
        OnTap("circle", () => m_onGameClub?.Invoke());
        OnTap("user", TapUser);
        OnTap("question/sheet/buttons/no", () => Answer(false));
        OnTap("question/sheet/buttons/yes", () => Answer(true));
        OnTap("advert/leave", () => EndAdvert(false));
        this.Part<VideoPlayer>("advert/player").Ended.Add(() => EndAdvert(true));
    }

    protected override void Update()
    {
        if (m_onAnswer is null && Input.Touches.Any(static touch => touch.Phase == TouchPhase.Ended))
            m_onTouch?.Invoke();
    }

    private static int ToPixels(float designed) => (int)(designed * Screen.Width / c_designWidth);

    private void TapUser()
    {
        (var onTap, m_onUser) = (m_onUser, null);
        ShowUserButton(false);
        onTap?.Invoke();
    }

    private void Answer(bool isYes)
    {
        (var onAnswer, m_onAnswer) = (m_onAnswer, null);
        Show("question", false);
        onAnswer?.Invoke(isYes);
    }

    private void EndAdvert(bool isWatched)
    {
        Show("advert", false);
        m_onAdvert?.Invoke(isWatched);
    }

    private void SetAnchors(string name, Vector2 from, Vector2 to)
    {
        var rect = this.Part<RectTransform>(name);
        rect.AnchorMin = new(from.X, 1 - to.Y);
        rect.AnchorMax = new(to.X, 1 - from.Y);
    }

    private void OnTap(string path, Action action) => this.Part<Button>(path).Clicked.Add(action);

    private void Show(string name, bool isShown) => this.Part<RectTransform>(name).SceneObject.SetActive(isShown);
}
