/*
 * Shows one opponent of the match list and offers to look at, fight or sweep him. RefreshUI stores
 * the rival and redraws the row, and the buttons act on the stored one.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>An opponent with the income of his rank.</summary>
public sealed class WuGuanChallengeItem : UIWindowWidget
{
    [Child] private LineupRivalLine m_who;
    private ZorText m_textRank, m_textIncome;
    private Image m_imgIncome;
    private Button m_btnLook, m_btnFight, m_btnSweep;
    /// <summary>
    /// Unset until RefreshUI. The handlers are bound once and read it at the tap, so a reused row
    /// acts on its present rival.
    /// </summary>
    private LineupRival m_rival = null!;

    private static LineupMode Mode => WuGuanDataMgr.Mode;

    public void RefreshUI(LineupRival rival)
    {
        m_rival = rival;
        m_who.ShowRival(Mode, rival, rival.IsRobot ? null : UITextFormatHelper.SetPlayerNameFormat(rival.ShowData.RoleName, rival.ShowData.WorldID));
        var (currency, perHour) = Mode.Tables.GetIncome(rival.Rank);
        UICommonCfg.SetSprite(m_imgIncome, UICommonCfg.GetCurrencyIconName(currency));
        m_textRank.Text = G.R(TextDefine.ID_LABEL_WUGUAN_PLACE, rival.Rank);
        m_textIncome.Text = G.R(TextDefine.ID_LABEL_LINEUP_AN_HOUR, perHour);
        // Both conditions must hold. With a limit of 100, a player at rank 100 sees the button and
        // one at 101 doesn't.
        m_btnSweep.SceneObject.SetActive(rival.CanSaoDang && Mode.MyRank <= Mode.Tables[WuGuanFuncID.SaoDangMinRank]);
    }

    protected override void BindMemberProperty()
    {
        m_btnLook.Clicked.Add(() => Mode.Windows.Open<LineupViewUI>(window => window.Init(m_rival)));
        m_btnFight.Clicked.Add(() => Mode.Challenge(m_rival));
        m_btnSweep.AddSingleClick(() => Mode.Net.SaoDangReq(m_rival.RoleId));
    }
}
