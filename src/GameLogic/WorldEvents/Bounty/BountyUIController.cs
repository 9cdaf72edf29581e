/*
 * Binds the two bounty events to their windows and adds a jump to the main one; RegUIMessage must
 * run before any of these can open a window.
 */
using ResDef;

namespace Q9Game;

/// <summary>Events that open the windows of the bounties.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IBountyUI
{
    void ShowBountyMainUI();

    void ShowBountyAwardUI();
}

/// <summary>Opens the windows of the bounties.</summary>
public sealed class BountyUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<BountyMainUI>(IBountyUI_Event.ShowBountyMainUI);
        UISys.OpenOn<BountyAwardUI>(IBountyUI_Event.ShowBountyAwardUI);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.BountyMainUI, static (_, _) =>
        {
            // This check guards the jump alone: raising ShowBountyMainUI elsewhere doesn't pass
            // through it.
            if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIANGHU_REWARD, showTips: true))
                GameEvent.Get<IBountyUI>().ShowBountyMainUI();
        });
    }
}
