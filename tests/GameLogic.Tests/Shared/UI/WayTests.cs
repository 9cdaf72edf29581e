using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

public class WayTests : SampleTest
{
    /// <summary>Otherwise the button of a task or an item does nothing.</summary>
    [Fact]
    public void Every_way_leads_somewhere()
    {
        StartGame("en");
        const int jump = 1;
        var jumps = 0;

        // A jump to an unknown place doesn't raise it.
        GameEvent.AddListener(IJiangHuTaskUI_Event.CloseTaskUI, () => jumps++);
        var lost = Tables<GetGoodsWayConfig>.Rows.FindAll(static way => way.EventType == jump).FindAll(way =>
        {
            var before = jumps;
            UIJumpMsg.Instance.JiangHuTaskJumpUI(way.ParameterList);
            return jumps == before;
        });
        Assert.Empty(lost.Select(static way => way.WayName));
    }
}
