using net;

namespace Q9Game;

/// <summary>Shows what is in a box that can't be opened now.</summary>
public sealed class BoxPreviewUI : UIWindow
{
    [Child] private RewardRow m_rewards;
    private ZorText m_textHint;
    private Engine.Button m_btnOk;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    /// <param name="rewards">Must stay as it is: a kept copy.</param>
    public static void Open(CSBootyAwardList rewards, string hint = "") => UISys.Mgr.ShowWindowAsync<BoxPreviewUI>(window =>
    {
        window.m_rewards.ShowRewards(rewards);
        window.m_textHint.Text = hint;
        window.m_textHint.SetActive(hint.Length > 0);
    });

    protected override void BindMemberProperty() => m_btnOk.Clicked.Add(Close);
}
