/*
 * Ties two UI events to the window: one opens it with the old and new level, the other closes it.
 */
namespace Q9Game;

/// <summary>Opens and closes the level-up window.</summary>
public sealed class LevelUpUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<LevelUpUI, uint, uint>(ILevelUpUI_Event.ShowLevelUpUI, static (window, oldLevel, newLevel) => window.InitUI(oldLevel, newLevel));
        GameEvent.AddListener(ILevelUpUI_Event.CloseLevelUpUI, static () => UISys.Mgr.CloseWindow<LevelUpUI>());
    }
}
