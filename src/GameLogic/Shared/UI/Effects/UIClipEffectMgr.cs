using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Clips effects to the masks above them, such as scroll views, and updates them when either moves.</summary>
public sealed class UIClipEffectMgr : Singleton<UIClipEffectMgr>
{
    /// <summary>Unscaled seconds between two updates.</summary>
    private const float c_interval = 0.05f;

    private readonly Dictionary<int, UIClipEffectBufferData> m_dicEffectDatas = [];

    /// <summary>Effects added since the last frame. They are updated once more at its end, when their window is in its final place.</summary>
    private readonly List<UIClipEffectBufferData> m_frameEffectDatas = [];

    private readonly GameTimer? m_gameTimer;
    private float m_lastTime;

    public UIClipEffectMgr() => GameTimerMgr.Instance.CreateLoopFrameLateTimer(ref m_gameTimer, nameof(UIClipEffectMgr), UpdateTime);

    /// <summary>Starts to clip the object, unless it is clipped already or has no mask above it.</summary>
    /// <param name="forceRefresh">Whether its parts move by themselves, so that it must be updated even while it stands still.</param>
    public void CheckClipEffect(SceneObject? effectGo, bool forceRefresh = false)
    {
        if (effectGo == null || m_dicEffectDatas.ContainsKey(effectGo.InstanceId))
            return;

        // Called every frame by windows, mostly without a mask: allocate the list only if there is one.
        List<RectTransform>? masks = null;
        for (var at = effectGo.Transform.Parent; at is not null; at = at.Parent)
        {
            if (at is RectTransform rect && (at.Get<RectMask>() is not null || at.Get<ShapeMask>() is not null))
                (masks ??= []).Add(rect);
        }

        if (masks is null)
            return;

        var data = new UIClipEffectBufferData(effectGo, masks, forceRefresh);
        m_dicEffectDatas.Add(effectGo.InstanceId, data);
        m_frameEffectDatas.Add(data);
    }

    /// <summary>Ends the clipping of an object.</summary>
    public void RmvScrollRect(SceneObject? effectGo)
    {
        if (effectGo is null || !m_dicEffectDatas.Remove(effectGo.InstanceId, out var data))
            return;

        data.SetClipped(false);
        m_frameEffectDatas.Remove(data);
    }

    /// <summary>Intersection of the masks: left, bottom, right and top in world units; zero if it is empty.</summary>
    public static Vector4 CalcClipRect(IEnumerable<RectTransform> masks)
    {
        var (min, max) = (new Vector2(float.MinValue), new Vector2(float.MaxValue));
        Span<Vector3> corners = stackalloc Vector3[4];
        foreach (var mask in masks)
        {
            if (mask.IsDestroyed)
                continue;

            mask.GetWorldCorners(corners);
            min = Vector2.Max(min, new(corners[0].X, corners[0].Y));
            max = Vector2.Min(max, new(corners[2].X, corners[2].Y));
        }

        return min.X > max.X || min.Y > max.Y || min.X == float.MinValue ? Vector4.Zero : new(min, max.X, max.Y);
    }

    private void UpdateTime()
    {
        if (GameTime.unscaledTime - m_lastTime > c_interval)
        {
            m_lastTime = GameTime.unscaledTime;
            foreach (var data in m_dicEffectDatas.Values)
                data.Refresh(false);
        }

        foreach (var data in m_frameEffectDatas)
            data.Refresh(true);

        m_frameEffectDatas.Clear();
    }
}
