using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Base class of widgets that show a model in a window, on the node "UIModelRoot", with a sorting order relative to the window's.</summary>
public abstract class UIModelWidget : UIEffectWidget
{
    [Child("UIModelRoot")] private Transform m_modelRootTrans;
    private SortingGroup? m_sortingGroup;
    private int m_sortOrder = 1;

    public Transform GoModelRootTrans => m_modelRootTrans;

    /// <summary>Sets the sorting order, relative to the window's.</summary>
    public void SetSortingOrder(int sortingOrder)
    {
        m_sortOrder = sortingOrder;
        RefreshSpineSorting();
    }

    /// <summary>Sets how many UI units one unit of the model takes.</summary>
    public void ChangeScale(float scale) => m_modelRootTrans.LocalScale = new Vector3(scale);

    public void ChangeLocalPos(float x, float y, float z) => m_modelRootTrans.LocalPosition = new(x, y, z);

    /// <param name="scale">Scale of the model; it multiplies the template's.</param>
    protected void InitModelRoot(float scale)
    {
        m_modelRootTrans.LocalPosition = m_modelRootTrans.LocalPosition with { Z = 0 };
        m_modelRootTrans.LocalScale *= scale;
        m_modelRootTrans.LocalRotation = Quaternion.Identity;
        m_sortingGroup = gameObject.GetOrAdd<SortingGroup>();
        RefreshSpineSorting();
    }

    protected override void OnSortingOrderChg()
    {
        base.OnSortingOrderChg();
        RefreshSpineSorting();
    }

    protected void RefreshSpineSorting() => m_sortingGroup.OrNull()?.SortingOrder = (OwnerWindow?.SortingOrder ?? 0) + m_sortOrder;
}
