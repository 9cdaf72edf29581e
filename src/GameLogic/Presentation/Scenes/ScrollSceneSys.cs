using Engine;
using ResDef;
using ZorGame;

namespace Q9Game;

/// <summary>
/// Endless parallax background: three copies side by side, whose layers scroll at their own speeds. A copy that is left behind is moved to the front.
/// </summary>
public sealed class ScrollSceneSys
{
    private const int c_copies = 3;

    /// <summary>Distance outside the view, in units, at which a copy is moved to the front.</summary>
    private const float c_ahead = 0.5f;

    private readonly BAsyncOper m_oper = new();
    private readonly List<ScrollSceneGoData> m_scrollSceneGoList = [];
    private SceneObject? m_root;
    private float m_lastX;

    /// <summary>Loads the scrolling background of a map, if it has one.</summary>
    public void Create(MapConfig map)
    {
        var path = MapBlock.PickForPackage(map.MapLoopScenePath);
        if (string.IsNullOrEmpty(path))
            return;

        m_root = new SceneObject("ScrollSceneRoot", BattleSys.Instance.TransBattleRoot);
        m_root.Transform.LocalRotation = Angles.FromEuler(new(90, 0, 0));
        m_oper.Begin();
        DResources.AllocGameObjectAsync(path, go => OnCreateScrollSceneGo(go, map.MapLoopBaseProp, map.MapLoopLayerAddVal), m_root.Transform, m_oper);
    }

    /// <summary>Scrolls the layers with the camera. Called once per frame.</summary>
    public void FixedUpdate()
    {
        if (m_scrollSceneGoList.Count == 0 || BattleSys.Instance.CameraMgr is not { Root: { } camera, m_cam: { } view })
            return;

        var distance = camera.Position.X - m_lastX;
        if (distance == 0)
            return;

        m_lastX = camera.Position.X;
        foreach (var copy in m_scrollSceneGoList)
            copy.OnUpdateXPos(distance);

        // Without the last layer, which moves with the camera.
        for (var layer = 0; layer < m_scrollSceneGoList[0].Layers.Count - 1; layer++)
            MoveCopiesAhead(layer, distance > 0, view.OrthographicSize * view.Aspect);
    }

    public void OnDestroy()
    {
        m_oper.Cancel();
        m_scrollSceneGoList.Clear();
        ZorUtil.SafeDestroy(m_root);
        m_root = null;
    }

    private void OnCreateScrollSceneGo(SceneObject? go, float baseProp, float addVal)
    {
        if (go is null)
            return;

        // The layers start around the world's origin, wherever the camera is by now.
        m_lastX = 0;
        for (var i = 0; i < c_copies; i++)
        {
            var copy = new ScrollSceneGoData(i == 0 ? go : go.Copy(m_root!.Transform), baseProp, addVal);
            copy.MoveToSlot(i - 1);
            m_scrollSceneGoList.Add(copy);
        }
    }

    /// <summary>Moves copies of a layer from the back to the front until they cover the camera's view.</summary>
    private void MoveCopiesAhead(int layer, bool toRight, float halfScreen)
    {
        var width = m_scrollSceneGoList[0].SceneGoWidth;
        if (width <= 0)
            return;

        var edge = toRight ? m_lastX + halfScreen + c_ahead : m_lastX - halfScreen - c_ahead;
        while (true)
        {
            var (left, right) = FindOuterCopies(layer);
            var (last, first) = toRight ? (left, right) : (right, left);
            var reach = first.Position.X + (toRight ? width / 2 : -width / 2);
            if (toRight ? reach > edge : reach < edge)
                return;

            last.Position = last.Position with { X = first.Position.X + (toRight ? width : -width) };
        }
    }

    /// <summary>Finds the outermost copies of a layer. Runs nearly every frame, so it allocates nothing.</summary>
    private (Transform Left, Transform Right) FindOuterCopies(int layer)
    {
        var left = m_scrollSceneGoList[0].Layers[layer];
        var right = left;
        foreach (var copy in m_scrollSceneGoList)
        {
            var place = copy.Layers[layer];
            if (place.Position.X < left.Position.X)
                left = place;

            if (place.Position.X > right.Position.X)
                right = place;
        }

        return (left, right);
    }
}
