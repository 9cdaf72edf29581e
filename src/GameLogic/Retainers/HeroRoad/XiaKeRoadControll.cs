namespace Q9Game;

/// <summary>Opens the hero's road.</summary>
public sealed class XiaKeRoadControll : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<XiaKeRoadUI>(IXiaKeRoadUI_Event.OnShowXiaKeRoadUI);
}
