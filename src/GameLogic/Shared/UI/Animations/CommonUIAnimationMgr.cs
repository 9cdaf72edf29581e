using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Direction in which an item moves to its place.</summary>
public enum UIANIMATIONTYPE
{
    ANIMAT_TOLEFT = 0,
    ANIMAT_TORIGHT = 1,
    ANIMAT_TODOWN = 2,
    ANIMAT_TOUP = 3,
    ANIMAT_NONE = 4,
}

/// <summary>Moves the items of a list to their places, all at once or in groups.</summary>
public sealed class CommonUIAnimationMgr(UIWindowBase uiWindow, Action? callAction = null)
{
    private readonly List<CommonUIAnimationItem> m_animationList = [];
    private float m_Distance;
    private bool m_isSortAnimation;
    private int m_singeLimitNum = 1, m_LimitNum;

    /// <summary>Number of groups that have started.</summary>
    private int m_curIndexTime;

    /// <param name="distance">Distance between an item's start and its place.</param>
    /// <param name="isSequence">Starts the next group when the last item of the previous one has almost arrived.</param>
    /// <param name="singeLimitNum">Number of items in a group.</param>
    /// <param name="limitNum">Most items that are moved. The others are in their places from the beginning.</param>
    public void SetAnimationData(float distance, bool isSequence, int singeLimitNum, int limitNum)
    {
        m_Distance = distance;
        m_isSortAnimation = isSequence;
        m_singeLimitNum = singeLimitNum;
        m_LimitNum = limitNum;
    }

    /// <summary>Moves an item to its start. Before this call it must be in its place.</summary>
    /// <param name="islastOne">Calls back when the item has stopped, instead of when it has almost arrived.</param>
    public void SetAnimatioinItem(SceneObject? template, UIANIMATIONTYPE type, bool islastOne = false)
    {
        if (template.OrNull()?.Transform is not RectTransform rect || m_animationList.Count >= m_LimitNum)
            return;

        var item = uiWindow.CreateWidget<CommonUIAnimationItem>(rect.SceneObject);
        m_animationList.Add(item);
        item.SetValue(SetPosByType(rect, type), rect.LocalPosition, islastOne, CallBack, m_animationList.Count);
    }

    public void StartAnimation()
    {
        m_curIndexTime = 1;
        if (m_isSortAnimation)
        {
            StartSortAnimation(0);
        }
        else
        {
            foreach (var item in m_animationList)
                item.StartAnimation();
        }
    }

    public void ClearItems() => m_animationList.Clear();

    /// <summary>Returns the point at which an item starts: it lies opposite to the direction of its movement.</summary>
    private Vector3 SetPosByType(RectTransform rect, UIANIMATIONTYPE type) => rect.LocalPosition + (m_Distance * type switch
    {
        UIANIMATIONTYPE.ANIMAT_TOLEFT => Vector3.UnitX,
        UIANIMATIONTYPE.ANIMAT_TORIGHT => -Vector3.UnitX,
        UIANIMATIONTYPE.ANIMAT_TODOWN => Vector3.UnitY,
        UIANIMATIONTYPE.ANIMAT_TOUP => -Vector3.UnitY,
        _ => Vector3.Zero,
    });

    private void StartSortAnimation(int index)
    {
        for (var i = index; i < Math.Min(index + m_singeLimitNum, m_animationList.Count); i++)
            m_animationList[i].StartAnimation();
    }

    /// <param name="index">Index of the item that has arrived, from 1.</param>
    private void CallBack(int index)
    {
        if (index == m_animationList.Count || m_curIndexTime >= m_LimitNum)
        {
            ClearItems();
            callAction?.Invoke();
        }
        else if (m_isSortAnimation && index == m_curIndexTime * m_singeLimitNum)
        {
            m_curIndexTime++;
            StartSortAnimation(index);
        }
    }
}
