/*
 * Shows the reward for binding a phone and picks one of two buttons by whether a bind time is
 * stored. Creation draws the data already held, and later update events redraw it through Refresh.
 * The bind button only raises the event that opens the form, while the other sends the claim.
 */
using Engine;

namespace Q9Game;

/// <summary>The reward for binding a phone number, with a button that opens the form.</summary>
public sealed class MobileBindAwardUI : UIWindow
{
    [Child] private RewardRow m_rewards;
    private ZorText m_textDesc;
    private Button m_btnBind, m_btnGet;

    private static MobileBindAwardDataMgr Data => MobileBindAwardDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_btnBind.Clicked.Add(static () => GameEvent.Get<IMobileBindAwardUI>().OnShowMobileBindUI());
        m_btnGet.Clicked.Add(MobileBindAwardNetMgr.Instance.CSMobileBindAwardReq);
    }

    protected override void RegisterEvent() => AddUIEvent(IMobileBindAwardUI_Event.UpdateMobileBindData, Refresh);

    protected override void OnCreate()
    {
        Refresh();
        if (Data.IsShowRedDot)
            MobileBindAwardNetMgr.Instance.CSMobileBindClickReq();
    }

    private void Refresh()
    {
        m_textDesc.Text = Data.MobileBindCfg?.Desc ?? "";
        m_rewards.ShowRewards(Data.MobileBindCfg?.Award, Data.IsReceivedReward);
        // A bind time of 0 counts as unbound, so exactly one button is active. After the claim the
        // second stays visible, but grey.
        m_btnBind.SceneObject.SetActive(Data.BindTime == 0);
        m_btnGet.SceneObject.SetActive(Data.BindTime != 0);
        UISpriteHelper.Instance.SetGray(m_btnGet.SceneObject, Data.IsReceivedReward);
    }
}
