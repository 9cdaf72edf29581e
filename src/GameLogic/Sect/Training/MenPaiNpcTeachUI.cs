/*
 * Shows the sect's master with his teaching text and the fee for the player's office, all set up
 * once in OnCreate; a click that can be paid requests the training and closes the window.
 */
using Engine;

namespace Q9Game;

/// <summary>Offers training under the sect's master, for a fee.</summary>
public sealed class MenPaiNpcTeachUI : MenPaiWindow
{
    [Child] private MenPaiNpcHead m_head;
    [Child] private CostRow m_cost;
    private Button m_btnTeach;

    protected override void OnCreate()
    {
        if (Cfg.GetNpcLeaderCfg(Data.GetCurMenPaiId()) is { } master)
            m_head.ShowNpc(master, Data.GetCurMenPaiCfg()?.TeachText);

        // Without an office there is no fee, and the button gets no handler.
        if (Data.GetCurOfficeCfg() is not { } office)
            return;

        var fee = Cost.Money(office.TeachXiuLianMoneyType, office.TeachXiuLianMoneyCnt);
        m_cost.ShowCosts(fee);
        m_btnTeach.Clicked.Add(() =>
        {
            if (!fee.Check())
                return;

            Net.MenPaiStartXiuLianReq(XiuLianKind.Taught);
            Close();
        });
    }
}
