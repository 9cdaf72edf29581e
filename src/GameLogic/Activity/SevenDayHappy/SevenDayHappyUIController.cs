namespace Q9Game;

/// <summary>Lets tasks and goods lead to the carnival.</summary>
public sealed class SevenDayHappyUIController : IUiController
{
    public void RegUIMessage() => UIJumpMsg.Instance.AddJump(UiWindowIdEnum.SevenDayHappyUI, static (_, _) => UISys.Mgr.ShowWindowAsync<SevenDayHappyUI>());
}
