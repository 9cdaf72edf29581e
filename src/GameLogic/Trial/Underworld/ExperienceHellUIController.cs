/*
 * Registers the underworld trial as a mode of the play hub and as a jump target. The jump goes
 * through the hub's OpenMode rather than opening the window itself, so how the window opens is
 * written down once, in AddMode.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the underworld trial from the play hub and by links.</summary>
public sealed class ExperienceHellUIController : IUiController
{
    public void RegUIMessage()
    {
        MainActivityDataMgr.Instance.AddMode(
            FuncType.FUNC_TYPE_HELL,
            new(static () => UISys.Mgr.ShowWindowAsync<ExperienceHellUI>(static window => window.InitUI(SelectChapterDataMgr.Instance.CurSelectHellLevelId)),
                IsRed)
            {
                StoryTeamRefusal = TextDefine.ID_TIPS_HELL_LEAVE_TEAM_FIRST,
            },
            ITeamLogic_Event.OnFirstPassDataChange, IFuncOpenLogic_Event.UpdateEnterRedNote);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.ExperienceHell, static (_, _) => MainActivityDataMgr.Instance.OpenMode(FuncType.FUNC_TYPE_HELL));
    }

    /// <summary>
    /// Needs both an open function and a first-pass award that reports red; the filter accepts
    /// whatever it is given, so it rules nothing out.
    /// </summary>
    private static bool IsRed() =>
        FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_HELL) && ExperiencHellDataMgr.Instance.IsFirstPassAwardRed(static _ => true);
}
