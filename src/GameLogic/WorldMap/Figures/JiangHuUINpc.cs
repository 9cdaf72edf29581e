using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>An NPC on the world map. It can be tapped, and may have a speech bubble.</summary>
public abstract class JiangHuUINpc : JiangHuUIFigure
{
    private const float c_bubbleSpeed = 10;

    /// <summary>A bubble without text covers a figure when their middles are closer than this.</summary>
    private static readonly Vector2 s_reach = new(56, 84);

    /// <summary>Offset from a figure's feet to its middle.</summary>
    private static readonly Vector2 s_figureMiddle = new(0, 110);

    /// <summary>Offset from the tip of a bubble without text to its middle.</summary>
    private static readonly Vector2 s_bubbleMiddle = new(0, 36);

    /// <summary>Places for a bubble without text, by preference: x, y and degrees. Beside the head its tip turns to the NPC.</summary>
    private static readonly Vector3[] s_bubblePlaces = [new(0, 164, 0), new(-60, 116, 32), new(60, 116, -32)];

    /// <summary>Places for a bubble with text, by preference. It is never turned.</summary>
    private static readonly Vector3[] s_wordPlaces = [new(0, 186, 0), new(0, 250, 0), new(-110, 186, 0), new(110, 186, 0), new(-110, 250, 0), new(110, 250, 0)];

    private SceneObject m_goQiPao;
    private RectTransform m_goQiPaoWords;
    private Image m_imgQiPao;
    private ZorText m_textQiPao;
    private Action? m_clickCallBack;
    private float m_bubbleAngle;

    private bool HasWords => m_goQiPaoWords.SceneObject.ActiveSelf;

    public void SetCallBack(Action action) => m_clickCallBack = action;

    public void ShowActor(uint modelID, JiangHuNpcConfig? cfg)
    {
        ShowModel(modelID);
        if (cfg is null)
            return;

        ChangeScale(cfg.ModelScale);
        SetName(cfg.NpcName);
    }

    public void ShowQiPao(bool isShown) => m_goQiPao.SetActive(isShown);

    public void SetQiPaoText(string text)
    {
        m_goQiPaoWords.SceneObject.SetActive(text.Length > 0);
        m_textQiPao.Text = text;
    }

    public void SetQiPaoImg(string sprite) => UICommonCfg.SetSprite(m_imgQiPao, sprite);

    /// <summary>Moves the speech bubble to the place where it covers the fewest names and figures or, with text, names and faces.</summary>
    public void PlaceBubble(List<JiangHuUIFigure> people)
    {
        if (!m_goQiPao.ActiveSelf)
            return;

        var places = HasWords ? s_wordPlaces : s_bubblePlaces;
        var best = places.MinBy(place => people.Count(other => Covers(place, other)) + people.Count(other => CoversName(place, other)));
        var at = m_goQiPao.Transform.LocalPosition;
        var next = Vector3.Lerp(at with { Z = m_bubbleAngle }, best, MathF.Min(1, GameTime.deltaTime * c_bubbleSpeed));
        m_bubbleAngle = next.Z;
        m_goQiPao.Transform.LocalPosition = next with { Z = at.Z };
        m_goQiPao.Transform.LocalEuler = new(0, 0, m_bubbleAngle);
    }

    protected virtual void Init()
    {
    }

    protected override void BindMemberProperty()
    {
        gameObject.Name = GetType().Name; // tours find it by this name
        SetPlateOrder(JiangHuMapOrder.NpcPlates);
        m_btn.SceneObject.SetActive(true);
        m_btn.Clicked.Add(() => m_clickCallBack?.Invoke());
    }

    protected override void OnCreate() => Init();

    private bool Covers(Vector3 place, JiangHuUIFigure other) => HasWords ? CoversFace(place, other) : other != this && CoversFigure(place, other);

    private bool CoversName(Vector3 place, JiangHuUIFigure other)
    {
        var half = HasWords ? m_goQiPaoWords.Rect.Size / 2 : new(s_bubbleMiddle.Y);
        return other.HasNameIn(Place + new Vector2(place.X, place.Y + half.Y), half);
    }

    private bool CoversFace(Vector3 words, JiangHuUIFigure other)
    {
        var half = m_goQiPaoWords.Rect.Size / 2;
        var apart = Vector2.Abs(Place + new Vector2(words.X, words.Y + half.Y - other.FaceHeight) - other.Place);
        return apart.X < half.X + s_face.X && apart.Y < half.Y + s_face.Y;
    }

    private bool CoversFigure(Vector3 bubble, JiangHuUIFigure other)
    {
        var apart = Vector2.Abs(Place + new Vector2(bubble.X, bubble.Y) + s_bubbleMiddle - other.Place - s_figureMiddle);
        return apart.X < s_reach.X && apart.Y < s_reach.Y;
    }
}
