/*
 * Turns pointer events into hover and press flags, and the flags into a tint for the graphic on
 * the same object. ShowState picks the tint and marks the graphic's mesh; when the graphic
 * rebuilds it, ModifyMesh multiplies the tint into the vertex colours. Subclasses get a press
 * through OnPress, which is called while IsUsable holds.
 */
namespace Engine;

/// <summary>How a control shows that it is pressed or out of use.</summary>
public enum Transition
{
    /// <summary>Its graphic is tinted.</summary>
    Tint,
    None,
}

/// <summary>A control that answers the pointer, with the look of its states.</summary>
public abstract class Selectable : Component, IMeshModifier, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    private bool m_interactable = true;
    private Transition m_transition;
    [Transient] private bool m_isHovered, m_isPressed;
    /// <summary>
    /// The tint ModifyMesh applies. ShowState compares against it, so the mesh is rebuilt when the
    /// colour differs and not on every pointer event.
    /// </summary>
    [Transient] private Color m_tint = Color.White;

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>Whether the control reacts to the player. Groups above may forbid it, too.</summary>
    public bool Interactable
    {
        get => m_interactable;
        set
        {
            m_interactable = value;
            ShowState();
        }
    }

    public Transition Transition
    {
        get => m_transition;
        set
        {
            m_transition = value;
            ShowState();
        }
    }

    public Color HoverColor { get; set; } = Color.White;

    public Color PressedColor { get; set; } = new(0.78f, 0.78f, 0.78f);

    public Color DisabledColor { get; set; } = new(0.78f, 0.78f, 0.78f);

    protected virtual CursorShape HoverCursor => CursorShape.Arrow;

    protected bool IsUsable => IsLive && m_interactable && CanvasGroup.IsInteractable(Transform);

    void IMeshModifier.ModifyMesh(MeshBuilder mesh)
    {
        // Multiplying by white would change nothing, so the loop is skipped.
        if (m_tint == Color.White)
            return;

        foreach (ref var vertex in mesh.Vertices)
            vertex.Color = m_tint * vertex.Color;
    }

    void IPointerEnter.OnPointerEnter(PointerEvent e)
    {
        Cursor.Shape = HoverCursor;
        SetState(ref m_isHovered, true);
    }

    void IPointerExit.OnPointerExit(PointerEvent e)
    {
        // Leaving also drops the press, so coming back with the button still held shows the hover
        // colour, not the pressed one.
        ClearPointerState();
        ShowState();
    }

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        SetState(ref m_isPressed, true);
        if (IsUsable)
            OnPress(e);
    }

    void IPointerUp.OnPointerUp(PointerEvent e) => SetState(ref m_isPressed, false);

    protected internal override void OnEnable() => ShowState();

    protected internal override void OnDisable() => ClearPointerState();

    protected virtual void OnPress(PointerEvent e)
    {
    }

    private void ClearPointerState()
    {
        // A control that isn't hovered must leave the cursor alone, as another one may have set
        // it.
        if (m_isHovered)
            Cursor.Shape = CursorShape.Arrow;

        m_isHovered = m_isPressed = false;
    }

    private void SetState(ref bool field, bool value)
    {
        field = value;
        ShowState();
    }

    /// <summary>Shows by colour whether the control is disabled, pressed or hovered.</summary>
    private void ShowState()
    {
        // Setters can run before the control is live; OnEnable calls this again to catch up.
        if (!IsLive || Get<Graphic>() is not { } graphic)
            return;

        // The first match wins: disabled beats pressed, and pressed beats hovered. A control both
        // hovered and pressed thus gets PressedColor.
        var tint = m_transition != Transition.Tint ? Color.White
            : !m_interactable ? DisabledColor
            : m_isPressed ? PressedColor
            : m_isHovered ? HoverColor
            : Color.White;
        if (tint != m_tint)
        {
            m_tint = tint;
            graphic.MarkMesh();
        }
    }
}
