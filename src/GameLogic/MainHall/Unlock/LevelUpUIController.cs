namespace Q9Game;

public sealed class LevelUpUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<uint, uint>(ILevelUpUI_Event.ShowLevelUpUI, static (oldLevel, newLevel) => UISys.Mgr.ShowWindowAsync<LevelUpUI>(window => window.InitUI(oldLevel, newLevel)));
        GameEvent.AddListener(ILevelUpUI_Event.CloseLevelUpUI, static () => UISys.Mgr.CloseWindow<LevelUpUI>());
    }
}
