namespace Q9Game;

/// <summary>Opens the wheel of luck.</summary>
public sealed class LuckWheelUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<LuckWheelUI>(ILuckWheelUI_Event.ShowLuckWheelUI);
}
