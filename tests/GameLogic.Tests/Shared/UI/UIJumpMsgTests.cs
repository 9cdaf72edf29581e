/*
 * Checks that jumps reach the handler registered for a window, by enum or by number.
 */
using Q9Game;

namespace GameLogic.Tests.UI;

public class UIJumpMsgTests : WindowTest
{
    [Fact]
    public void A_jump_passes_its_parameters_to_the_window()
    {
        var jumps = UIJumpMsg.Instance;
        jumps.AddJump(UiWindowIdEnum.StarMapUI, (map, tab) => Calls.Add($"star map {map}, tab {tab}"));
        GameEvent.AddListener(IJiangHuTaskUI_Event.CloseTaskUI, Call("tasks closed"));

        // Missing parameters arrive as 0 and a third is dropped. A task jump closes the task
        // window first, but only if its target has a handler.
        jumps.JumpUI(UiWindowIdEnum.StarMapUI);
        jumps.JumpUI(1029, 3, 2, 9);
        jumps.JiangHuTaskJumpUI(1029, 4);
        jumps.JiangHuTaskJumpUI(1013);
        jumps.JumpUI();

        Assert.Equal(["star map 0, tab 0", "star map 3, tab 2", "tasks closed", "star map 4, tab 0"], Calls);
    }
}
