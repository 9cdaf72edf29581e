/*
 * Registers the entrances to the grotto: the show event is bound to the window, the hub's entry
 * raises that event, and the link asks the hub to open its entry.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the grotto by event, from the play hub and by links.</summary>
public sealed class MysticalGrottoUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<MysticalGrottoUI>(IMysticalGrottoUI_Event.ShowMysticalGrottoUI);
        // The last argument names the red dot event, the same one that the grotto's main window
        // listens to.
        MainActivityDataMgr.Instance.AddMode(
            FuncType.FUNC_TYPE_GROTTO,
            new(static () => GameEvent.Get<IMysticalGrottoUI>().ShowMysticalGrottoUI(), static () => MysticalGrottoDataMgr.Instance.IsHaveRed(),
                static () => ModeTime.Of(ActivityType.ACTIVITY_TYPE_MYSTICAL_GROTTO, MysticalGrottoDataMgr.Instance.NextOpenTime))
            {
                CanShowTip = static () => true,
            },
            IMysticalGrottoUI_Event.OnMysticalGrottoRed);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.MysticalGrotto, static (_, _) => MainActivityDataMgr.Instance.OpenMode(FuncType.FUNC_TYPE_GROTTO));
    }
}
