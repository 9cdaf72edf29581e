/*
 * Ties the events of IBZMJUI to the windows that they open. The buttons of BZMJMainUI raise four
 * of them, so without its line here such an event would open nothing.
 */
namespace Q9Game;

/// <summary>Opens the windows of the secret realm.</summary>
public sealed class BZMJUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<BZMJMainUI>(IBZMJUI_Event.ShowBZMJUI);
        UISys.OpenOn<BZMJGroupRankUI>(IBZMJUI_Event.ShowBZMJGroupRankUI);
        UISys.OpenOn<BZMJRankAwardUI>(IBZMJUI_Event.ShowBZMJRankAwardUI);
        UISys.OpenOn<BZMJSkillSeletUI>(IBZMJUI_Event.ShowBZMJSkillSeletUI);
        UISys.OpenOn<BZMJZhanLingMainUI>(IBZMJUI_Event.ShowBZMJZhanLingMainUI);
    }
}
