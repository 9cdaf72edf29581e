namespace Q9Game;

/// <summary>Opens the feast by the river.</summary>
public sealed class QuShuiLiuShangUIController : IUiController
{
    public void RegUIMessage() => UISys.OpenOn<QuShuiLiuShangUI>(IQuShuiLiuShangUI_Event.ShowQuShuiLiuShangUI);
}
