using System.Numerics;

namespace Engine;

/// <summary>
/// Immediate-mode panel for developers, drawn over the game. Components call its methods in <see cref="Component.OnGui"/> every frame; a control that
/// isn't called for again is removed. Sizes are in units of the design.
/// </summary>
public static class Gui
{
    /// <summary>The panel's layer, which only its own camera draws.</summary>
    private const int c_layer = 31;

    /// <summary>The open groups, the innermost on top, each with the index of its next control.</summary>
    private static readonly Stack<(Transform Group, int Next)> s_open = new();

    /// <summary>Buttons that were clicked since they were last called for.</summary>
    private static readonly HashSet<SceneObject> s_clicked = [];

    private static Canvas? s_canvas;

    /// <summary>Text colour of the labels and buttons that follow.</summary>
    public static Color Color { get; set; }

    public static void Label(string text) => Write(GetControl("Label", AddText), text);

    /// <returns>True once for each click.</returns>
    public static bool Button(string text, float minWidth = 0, float minHeight = 0)
    {
        var node = GetControl("Button", static node =>
        {
            AddBox(node);
            node.Add<Button>().Clicked.Add(() => s_clicked.Add(node));
        });
        var size = node.GetOrAdd<LayoutElement>();
        size.MinWidth = minWidth;
        size.MinHeight = minHeight;
        Write(node, text);
        return s_clicked.Remove(node);
    }

    /// <summary>Adds a gap in the direction of the open group.</summary>
    public static void Space(float units)
    {
        var node = GetControl("Space", static _ => { });
        var size = node.GetOrAdd<LayoutElement>();
        (size.Width, size.Height) = IsInRow(node) ? (units, 0f) : (0f, units);
    }

    /// <summary>Fills the rest of the open group, so that what follows stands at its end.</summary>
    public static void FlexibleSpace() => GetControl("FlexibleSpace", static node =>
    {
        var size = node.Add<LayoutElement>();
        (size.FlexibleWidth, size.FlexibleHeight) = IsInRow(node) ? (1, 0) : (0, 1);
    });

    /// <summary>Opens a column: controls stand one below the other until it is disposed.</summary>
    public static Group Column() => Open(GetControl("Column", AddGroup<ColumnLayout>));

    /// <summary>A panel that can be dragged, as high as what it holds.</summary>
    /// <param name="corner">First place of its upper left corner, from that of the screen to the right and down.</param>
    public static Group Window(Vector2 corner, float width) => Open(GetControl("Window", node =>
    {
        AddGroup<ColumnLayout>(node);
        node.Get<ColumnLayout>()!.Padding = new Sides(8);
        node.Add<LayoutElement>().Ignore = true;
        node.Add<FitContent>().Height = true;
        node.Add<Image>().Color = new Color(0, 0, 0, 0.9f);
        var rect = (RectTransform)node.Transform;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = Vector2.UnitY;
        rect.AnchoredPosition = corner with { Y = -corner.Y };
        rect.SizeDelta = new Vector2(width, 0);
        node.Add<EventTrigger>().Add(PointerKind.Drag, e => rect.AnchoredPosition += e.Delta / s_canvas!.ScaleFactor);
    }));

    /// <summary>Runs the component's OnGui, with a group of its own that fills the screen.</summary>
    internal static void Run(Component component)
    {
        s_canvas = s_canvas.OrNull() ?? MakeCanvas();
        if (s_open.Count == 0)
            Open(s_canvas.SceneObject);

        Color = Color.White;
        using var screen = Open(GetControl("Screen", static node =>
        {
            AddGroup<RowLayout>(node);
            ((RectTransform)node.Transform).Stretch();
        }));
        component.OnGui();
    }

    /// <summary>Called after all components: removes what none of them has called for in this frame.</summary>
    internal static void End()
    {
        if (s_canvas.OrNull() is not { } canvas)
            return;

        if (s_open.Count == 0)
            Open(canvas.SceneObject);

        while (s_open.Count > 0)
            Close();
    }

    private static Canvas MakeCanvas()
    {
        var root = new SceneObject("Gui") { Layer = c_layer };
        root.KeepAcrossScenes();
        var camera = new SceneObject("Camera", root.Transform).Add<Camera>();
        camera.Clear = ClearMode.Nothing;
        camera.Depth = float.MaxValue;
        camera.LayerMask = 1 << c_layer;
        var canvas = new SceneObject("Canvas", root.Transform, isRect: true).Add<Canvas>();
        canvas.Camera = camera;
        canvas.SortingOrder = short.MaxValue; // It is drawn over all windows, so it takes the pointer before them.
        canvas.SceneObject.Add<CanvasScaler>();
        return canvas;
    }

    private static Group Open(SceneObject group)
    {
        s_open.Push((group.Transform, 0));
        return default;
    }

    private static void Close()
    {
        var (group, next) = s_open.Pop();
        RemoveChildrenFrom(group, next);
    }

    /// <summary>
    /// Returns the next control of the open group. Reuses that of the last frame if it is of this kind; otherwise removes it with all that follow,
    /// and creates a new one.
    /// </summary>
    private static SceneObject GetControl(string kind, Action<SceneObject> fill)
    {
        var (group, next) = s_open.Pop();
        s_open.Push((group, next + 1));
        if (next < group.ChildCount && group.Children[next].Name == kind)
            return group.Children[next].SceneObject;

        RemoveChildrenFrom(group, next);
        var node = new SceneObject(kind, group, isRect: true);
        fill(node);
        return node;
    }

    private static void RemoveChildrenFrom(Transform group, int count)
    {
        while (group.ChildCount > count)
            EngineObject.DestroyNow(group.Children[count].SceneObject);
    }

    private static bool IsInRow(SceneObject node) => node.Transform.Parent!.Get<RowLayout>() is not null;

    private static void AddGroup<T>(SceneObject node) where T : LineLayout
    {
        var layout = node.Add<T>();
        layout.SetWidth = layout.SetHeight = true;
        layout.Spacing = 4;
    }

    private static void AddText(SceneObject node)
    {
        var label = node.Add<Label>();
        label.FontSize = 18;
        label.Align = TextAlign.MiddleCenter;
        label.CatchesPointer = false;
    }

    private static void AddBox(SceneObject node)
    {
        AddGroup<ColumnLayout>(node);
        node.Get<ColumnLayout>()!.Padding = new Sides(8, 4, 8, 4);
        node.Get<ColumnLayout>()!.Align = TextAlign.MiddleCenter;
        node.Add<Image>().Color = new Color(0.2f, 0.2f, 0.2f, 0.8f);
        AddText(new SceneObject("Text", node.Transform, isRect: true));
    }

    private static void Write(SceneObject node, string text)
    {
        var label = node.GetInChildren<Label>()!;
        label.Text = text;
        label.Color = Color;
    }

    /// <summary>An open group; disposing closes it.</summary>
    public readonly struct Group : IDisposable
    {
        public void Dispose() => Close();
    }
}
