using Engine;

namespace Q9Game;

/// <summary>Shows a monster in a window.</summary>
public sealed class UIMonsterWidget : UIModelWidget
{
    private const float c_scale = 200;

    private UIMonsterModel m_uiMonster = null!;

    public void UpdateMonsterInfo(uint modelID, bool showIdle1) => m_uiMonster.UpdateDisplayInfo(modelID, showIdle1);

    public void ChangeRotaX(float rotaX) => GoModelRootTrans.LocalEuler = new(rotaX, 0, 0);

    /// <summary>Whoever shows it passes the whole order, and again when the window moves.</summary>
    private protected override int SortingOrder => m_sortOrder;

    protected override void OnCreate()
    {
        PlaceRoot(c_scale);
        m_uiMonster = new(GoModelRootTrans);
        m_uiMonster.Event.AddEventListener<ModelType>((int)ActorEventType.ModelShow, _ => ResetSortingLayer(), this);
        UISys.Mgr.ActorCameraMgr.RegUIMonsterModel(this);
    }

    protected override void OnDestroy()
    {
        m_uiMonster.Destroy();
        UISys.Mgr.ActorCameraMgr.UnRegUIMonsterModel(this);
    }
}
