using Engine;

namespace Q9Game;

/// <summary>
/// Two badges, for the quality and the stars of worn equipment. They open the window with the set bonuses.
/// Bound to a <c>SuitBadges</c> node of the template.
/// </summary>
public abstract class BadgePair : UIWindowWidget
{
    protected Button m_btnPinZhi, m_btnCuiLian;
    protected Image m_imgPinZhi, m_imgCuiLian;
    protected ZorText m_textPinZhi, m_textCuiLian;

    protected override void BindMemberProperty()
    {
        m_btnPinZhi.Clicked.Add(static () => Open(EnumSuitUITabType.TYPE_PINZHI));
        m_btnCuiLian.Clicked.Add(static () => Open(EnumSuitUITabType.TYPE_CUILIAN));
    }

    private static void Open(EnumSuitUITabType tab) => UISys.Mgr.ShowWindowAsync<EquipQualitySuitUI>(window => window.SetType(tab));
}
