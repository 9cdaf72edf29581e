using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Asks whether the player really leaves the battle.</summary>
public sealed class QuitBattleMakeSureUI : UIWindow
{
    private ZorText m_textContent;
    private Button m_btnCancel, m_btnSure;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void InitContent(string content) => m_textContent.Text = content;

    protected override void BindMemberProperty()
    {
        m_btnSure.Clicked.Add(OnClickSureBtn);
        m_btnCancel.Clicked.Add(Close);
    }

    private void OnClickSureBtn()
    {
        Close();

        // Gold that is still on its way to the counter is shown at once.
        if (BattleSys.Instance.GetMainPlayerEntity()?.GetBootyMgr() is { } owned)
            GameEvent.Get<IBattleUI>().RefreshCollectGoldNum(owned.ShowGold);

        BattleSys.Instance.StopBattle(BattleEndReason.Reason_Player_Quit);
    }
}
