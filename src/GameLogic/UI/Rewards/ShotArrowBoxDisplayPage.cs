using Engine;
using net;

namespace Q9Game;

/// <summary>Shows what is in a box, until anything is touched. Lives on a <c>BoxPreview</c> of the template.</summary>
public sealed class ShotArrowBoxDisplayPage : UIWindowWidget
{
    [Child("board/m_rewards")] private RewardRow m_rewards;
    [Child("m_btnHide")] private Button m_btnHide;

    public void ShowBootyList(CSBootyAwardList reward)
    {
        Show(true);
        m_rewards.ShowRewards(reward);
    }

    protected override void BindMemberProperty() => m_btnHide.Clicked.Add(() => Show(false));
}
