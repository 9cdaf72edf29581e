namespace Q9Game;

public sealed class LevelUpUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<LevelUpUI, uint, uint>(ILevelUpUI_Event.ShowLevelUpUI, static (window, oldLevel, newLevel) => window.InitUI(oldLevel, newLevel));
        GameEvent.AddListener(ILevelUpUI_Event.CloseLevelUpUI, static () => UISys.Mgr.CloseWindow<LevelUpUI>());
    }
}
