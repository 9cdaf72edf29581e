using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Snaps a scroll view to the page nearest to its middle. Its owner calls <see cref="Update"/> every frame.</summary>
public sealed class UICenterOnChild
{
    /// <summary>Speed in units a second below which the movement ends.</summary>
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

    /// <param name="checkThreshold">Distance that the player must drag to turn the page; 0 always snaps to the nearest page.</param>
    public void Init(ScrollView scrollRect, float checkThreshold)
    {
        m_scrollRect = scrollRect;
        m_content = scrollRect.Content!;
        m_xCheckThreshold = checkThreshold;
        scrollRect.Limit = ScrollLimit.None;
        scrollRect.Inertia = false;
        var trigger = scrollRect.SceneObject.GetOrAdd<EventTrigger>();
        trigger.Add(PointerKind.BeginDrag, _ => OnBeginDrag());
        trigger.Add(PointerKind.Drag, _ => OnDrag());
        trigger.Add(PointerKind.EndDrag, _ => OnEndDrag());
    }

    /// <summary>Sets the callback for a new target page; it receives the page's index.</summary>
    public void SetCallback(Action<int> callback) => m_callback = (index, _) => callback(index);

    /// <summary>Sets the callback for a new target page; it receives the indices of the page and of its tab.</summary>
    public void SetCallback(Action<int, int> callback) => m_callback = callback;

    public void SetOnStartDragCallback(Action callback) => m_onStartDragCallback = callback;

    /// <summary>Sets the callback for each move of the pages, by a drag or by themselves; it receives the index of the target page.</summary>
    public void SetOnDragCallBack(Action<int> callback) => m_onDragCallback = callback;

    public void SetOnEndMovingCallback(Action<int> callback) => m_onEndMovingCallback = callback;

    /// <param name="seconds">Approximate duration of the movement.</param>
    public void SetElasticity(float seconds) => m_Elasticity = seconds;

    /// <summary>Moves to a page.</summary>
    /// <param name="isImmediately">Jumps there without a movement.</param>
    /// <param name="tabIndex">Passed to the callback for a new target page.</param>
    public void CenterOnChild(int childIndex, bool isImmediately = false, int tabIndex = 0)
    {
        if ((uint)childIndex >= (uint)m_content.ChildCount)
            return;

        Layout.RebuildNow(m_content);
        m_targetIdx = childIndex;
        if (isImmediately)
            m_content.AnchoredPosition = GetCenteredPosition(childIndex);
        else
            m_isMoving = true;

        m_callback?.Invoke(childIndex, tabIndex);
    }

    /// <summary>Moves to the page that is nearest now.</summary>
    /// <param name="tabIndex">Passed to the callback for a new target page.</param>
    public void FindClosest(int tabIndex = 0)
    {
        if (m_content.ChildCount == 0)
            return;

        m_targetIdx = FindClosestIndex();
        m_callback?.Invoke(m_targetIdx, tabIndex);
        m_isMoving = true;
    }

    public void Update()
    {
        if (!m_isMoving)
            return;

        if (m_targetIdx < m_content.ChildCount)
        {
            var target = GetCenteredPosition(m_targetIdx);
            m_content.AnchoredPosition = Smooth.Damp(m_content.AnchoredPosition, target, ref m_velocity, m_Elasticity, GameTime.deltaTime);
            m_onDragCallback?.Invoke(m_targetIdx);

            // The first frame after a pause has no duration, so the speed is 0 without having arrived.
            if (m_velocity.Length() >= c_restSpeed || GameTime.deltaTime == 0)
                return;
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
        if (m_xCheckThreshold == 0)
            m_targetIdx = FindClosestIndex();
        else if (dragged > m_xCheckThreshold)
            m_targetIdx = Math.Max(0, m_targetIdx - 1);
        else if (dragged < -m_xCheckThreshold)
            m_targetIdx = Math.Min(m_content.ChildCount - 1, m_targetIdx + 1);

        if (m_targetIdx != old)
            m_callback?.Invoke(m_targetIdx, 0);

        m_isMoving = true;
    }

    private int FindClosestIndex() => Enumerable.Range(0, m_content.ChildCount).MinBy(i => GetOffsetToCenter(i).LengthSquared());

    /// <summary>Position of the content at which a page is in the middle.</summary>
    private Vector2 GetCenteredPosition(int index) => m_content.AnchoredPosition + GetOffsetToCenter(index);

    private Vector2 GetOffsetToCenter(int index) => -m_scrollRect.FromMiddle((RectTransform)m_content.Children[index]);
}
