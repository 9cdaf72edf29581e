namespace Q9Game;

/// <summary>Opens the carnival for jumps from other windows.</summary>
public sealed class SevenDayHappyUIController : IUiController
{
    public void RegUIMessage() => UIJumpMsg.Instance.AddJump(UiWindowIdEnum.SevenDayHappyUI, static (_, _) => UISys.Mgr.ShowWindowAsync<SevenDayHappyUI>());
}
