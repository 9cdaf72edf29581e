using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Cuts effects at the masks above them, scroll views above all, and follows when either moves.</summary>
public sealed class UIClipEffectMgr : Singleton<UIClipEffectMgr>
{
    /// <summary>Seconds of real time between two looks at effects that have settled.</summary>
    private const float c_interval = 0.05f;

    private readonly Dictionary<int, UIClipEffectBufferData> m_dicEffectDatas = [];

    /// <summary>Came since the last frame: their window may still take its place.</summary>
    private readonly List<UIClipEffectBufferData> m_frameEffectDatas = [];

    private readonly GameTimer? m_gameTimer;
    private float m_lastTime;

    public UIClipEffectMgr() => GameTimerMgr.Instance.CreateLoopFrameLateTimer(ref m_gameTimer, nameof(UIClipEffectMgr), UpdateTime);

    /// <summary>Once for each object; without a mask above it there is nothing to do.</summary>
    /// <param name="forceRefresh">Its parts move by themselves, so it is looked at even when it stands still.</param>
    public void CheckClipEffect(SceneObject? effectGo, bool forceRefresh = false)
    {
        if (effectGo == null || m_dicEffectDatas.ContainsKey(effectGo.InstanceId)) return;
        // Windows ask every frame, and mostly there is no mask.
        List<RectTransform>? masks = null;
        for (var at = effectGo.Transform.Parent; at is not null; at = at.Parent)
        {
            if (at is RectTransform rect && (at.Get<RectMask>() is not null || at.Get<ShapeMask>() is not null)) (masks ??= []).Add(rect);
        }

        if (masks is null) return;
        var data = new UIClipEffectBufferData(effectGo, masks, forceRefresh);
        m_dicEffectDatas.Add(effectGo.InstanceId, data);
        m_frameEffectDatas.Add(data);
    }

    public void RmvScrollRect(SceneObject? effectGo)
    {
        if (effectGo is null || !m_dicEffectDatas.Remove(effectGo.InstanceId, out var data)) return;
        data.SetClipped(false);
        m_frameEffectDatas.Remove(data);
    }

    /// <summary>What all masks leave open: left, bottom, right and top in the world; zero when that is nothing.</summary>
    public static Vector4 CalcClipRect(IEnumerable<RectTransform> masks)
    {
        var (min, max) = (new Vector2(float.MinValue), new Vector2(float.MaxValue));
        Span<Vector3> corners = stackalloc Vector3[4];
        foreach (var mask in masks)
        {
            if (mask.IsDestroyed) continue;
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
            foreach (var data in m_dicEffectDatas.Values) data.Refresh(false);
        }

        foreach (var data in m_frameEffectDatas) data.Refresh(true);
        m_frameEffectDatas.Clear();
    }
}
