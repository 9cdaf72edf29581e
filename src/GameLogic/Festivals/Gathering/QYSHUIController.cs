/*
 * Connects the gathering's UI events to the windows they open, so that a button only needs to
 * raise an event.
 */
namespace Q9Game;

/// <summary>Opens the windows of the gathering.</summary>
public sealed class QYSHUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<QYSHMainUI>(IQYSHUI_Event.ShowQYSHMainUI);
        UISys.OpenOn<QYSHCumulativeRechargeUI>(IQYSHUI_Event.ShowCumulativeRechargeUI);
        UISys.OpenOn<QYSHIndividualContributionUI>(IQYSHUI_Event.ShowIndividualContributionUI);
        // Cards is read at each event, so the chances shown follow the latest card table.
        GameEvent.AddListener(IQYSHUI_Event.ShowTipsUI, static () =>
            ChanceUI.Open(
                G.R(TextDefine.ID_LABEL_QYSH_WANFA_TIPS),
                QYSHDataMgr.Instance.Cards.Select(static card => card.BootyList.WithChance(card.BootyRate))));
    }
}
