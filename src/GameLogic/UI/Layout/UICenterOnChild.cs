using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Lets a scroll view come to rest with a page in its middle. Its owner calls <see cref="Update"/> every frame.</summary>
public sealed class UICenterOnChild
{
    /// <summary>Slower than this, in units a second, it has arrived.</summary>
    private const float c_restSpeed = 1;

    private ScrollView m_scrollRect = null!;
    private RectTransform m_content = null!;
    private Action<int, int>? m_callback;
    private Action? m_onStartDragCallback;
    private Action<int>? m_onDragCallback, m_onEndMovingCallback;
    private int m_targetIdx;
    private bool m_isMoving;
    private Vector2 m_velocity;
    private float m_Elasticity = 0.1f, m_xCheckThreshold, m_startX;

    /// <param name="checkThreshold">So far the player must drag to turn a page; 0 always takes the nearest.</param>
    public void Init(ScrollView scrollRect, float checkThreshold)
    {
        m_scrollRect = scrollRect;
        m_content = scrollRect.Content!;
        m_xCheckThreshold = checkThreshold;
        (scrollRect.Limit, scrollRect.Inertia) = (ScrollLimit.None, false);
        var trigger = scrollRect.SceneObject.GetOrAdd<EventTrigger>();
        trigger.Add(PointerKind.BeginDrag, _ => OnBeginDrag());
        trigger.Add(PointerKind.Drag, _ => OnDrag());
        trigger.Add(PointerKind.EndDrag, _ => OnEndDrag());
    }

    /// <summary>Is told the page that is turned to.</summary>
    public void SetCallback(Action<int> callback) => m_callback = (index, _) => callback(index);

    /// <summary>Is told the page that is turned to, and its tab.</summary>
    public void SetCallback(Action<int, int> callback) => m_callback = callback;

    public void SetOnStartDragCallback(Action callback) => m_onStartDragCallback = callback;

    public void SetOnDragCallBack(Action<int> callback) => m_onDragCallback = callback;

    public void SetOnEndMovingCallback(Action<int> callback) => m_onEndMovingCallback = callback;

    /// <param name="seconds">About how long it takes to come to rest.</param>
    public void SetElasticity(float seconds) => m_Elasticity = seconds;

    /// <param name="isImmediately">Jumps there.</param>
    public void CenterOnChild(int childIndex, bool isImmediately = false, int tabIndex = 0)
    {
        if ((uint)childIndex >= (uint)m_content.ChildCount) return;
        Layout.RebuildNow(m_content);
        m_targetIdx = childIndex;
        if (isImmediately) m_content.AnchoredPosition = PlaceOf(childIndex);
        else m_isMoving = true;
        m_callback?.Invoke(childIndex, tabIndex);
    }

    /// <summary>Comes to rest at the page that is nearest now.</summary>
    public void FindClosest(int tabIndex = 0)
    {
        if (m_content.ChildCount == 0) return;
        m_targetIdx = Closest();
        m_callback?.Invoke(m_targetIdx, tabIndex);
        m_isMoving = true;
    }

    public void Update()
    {
        if (!m_isMoving) return;
        if (m_targetIdx < m_content.ChildCount)
        {
            m_content.AnchoredPosition = Smooth.Damp(m_content.AnchoredPosition, PlaceOf(m_targetIdx), ref m_velocity, m_Elasticity, GameTime.deltaTime);
            m_onDragCallback?.Invoke(m_targetIdx);

            // The first frame after a pause takes no time, and gives it no speed.
            if (m_velocity.Length() >= c_restSpeed || GameTime.deltaTime == 0) return;
        }

        m_isMoving = false;
        m_onEndMovingCallback?.Invoke(m_targetIdx);
    }

    private void OnBeginDrag()
    {
        m_startX = m_content.AnchoredPosition.X;
        m_onStartDragCallback?.Invoke();
    }

    private void OnDrag()
    {
        m_isMoving = false;
        m_onDragCallback?.Invoke(m_targetIdx);
    }

    private void OnEndDrag()
    {
        var old = m_targetIdx;
        var dragged = m_content.AnchoredPosition.X - m_startX;
        if (m_xCheckThreshold == 0) m_targetIdx = Closest();
        else if (dragged > m_xCheckThreshold) m_targetIdx = Math.Max(0, m_targetIdx - 1);
        else if (dragged < -m_xCheckThreshold) m_targetIdx = Math.Min(m_content.ChildCount - 1, m_targetIdx + 1);
        if (m_targetIdx != old) m_callback?.Invoke(m_targetIdx, 0);
        m_isMoving = true;
    }

    private int Closest() => Enumerable.Range(0, m_content.ChildCount).MinBy(i => WayTo(i).LengthSquared());

    /// <summary>Where the content stands when a page is in the middle.</summary>
    private Vector2 PlaceOf(int index) => m_content.AnchoredPosition + WayTo(index);

    private Vector2 WayTo(int index) => -m_scrollRect.FromMiddle((RectTransform)m_content.Children[index]);
}
