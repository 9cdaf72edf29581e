using Engine;

namespace Q9Game;

/// <summary>The way from home to the hero's bag. A dot tells that there is something new, or something to wear.</summary>
public sealed class BagButton : UIWindowWidget
{
    private SceneObject m_goRed;

    protected override void BindMemberProperty() => gameObject.Get<Button>()!.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<RoleUI>());

    protected override void RegisterEvent() => AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh() => m_goRed.SetActive(DataCenterSys.Instance.m_curPlayerData?.EquipData is { } equips && (equips.HasNewEquip || equips.CheckCanEquip()));
}
