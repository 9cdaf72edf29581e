using Engine;

namespace Q9Game;

/// <summary>Asks a much stronger player whether to skip the fight and win at once.</summary>
public abstract class LineupChallengeTipUI(LineupMode mode) : UIWindow
{
    private Button m_btnUse, m_btnCancel;
    private ZorText m_textTitle;
    private ulong m_roleId;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(ulong roleId) => m_roleId = roleId;

    protected override void BindMemberProperty()
    {
        m_textTitle.Text = G.R(TextDefine.ID_TITLE_LINEUP_EASY_MATCH);
        // This window then closes with all others when the battle starts.
        m_btnCancel.Clicked.Add(() => mode.Net.SetBattleRivalReq(m_roleId));
        m_btnUse.Clicked.Add(() =>
        {
            mode.Net.QuickBattleReq(m_roleId);
            Close();
        });
    }
}
