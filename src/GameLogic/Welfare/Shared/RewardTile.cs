using Engine;
using net;

namespace Q9Game;

/// <summary>One reward on a board, with a few words below. A touch tells about it, unless it does something. Lives on a <c>RewardTile</c> of the template.</summary>
public sealed class RewardTile : UIWindowWidget
{
    private const float c_takenShade = 0.6f;

    [Child] private RewardItemEx m_reward;
    private ZorText m_textCaption;
    private SceneObject m_goGlow, m_goEmpty, m_goChange, m_goRedDot;
    private CSBootyAwardItem? m_item;
    private Action? m_onTouch;

    public bool IsLit { set => m_goGlow.SetActive(value); }

    public bool IsChangeable { set => m_goChange.SetActive(value); }

    /// <param name="rewards">The first is shown; without any it waits for a choice.</param>
    public void ShowReward(string caption, CSBootyAwardList? rewards, TierState state = TierState.Waiting, Action? onTouch = null)
    {
        (m_item, m_textCaption.Text, m_onTouch) = (rewards is { AwardItemCnt: > 0 } ? rewards.AwardItem[0] : null, caption, onTouch);
        IsLit = state == TierState.Claimable;
        m_goRedDot.SetActive(state == TierState.Claimable);
        m_goEmpty.SetActive(m_item is null);
        m_reward.Show(m_item is not null);
        if (m_item is null) return;
        m_reward.InitItem(m_item);
        m_reward.SetShowHadGetState(state == TierState.Taken, c_takenShade);
    }

    /// <summary>A touch claims it when it can be claimed.</summary>
    public void ShowTier(Tier tier) => ShowReward(tier.Title, tier.Rewards, tier.State, tier.State == TierState.Claimable ? tier.Claim : tier.Meanwhile);

    public void ShowPicture(string icon)
    {
        m_reward.ShowPicture(icon, UICommonCfg.GetItemQualityImgName((int)ResDef.ColorQuality.COLOR_CHEN));
        m_reward.ActiveNum(false);
    }

    protected override void BindMemberProperty()
    {
        gameObject.Get<Button>()!.Clicked.Add(OnTouch);
        m_reward.SetCallBack(_ => OnTouch());
    }

    private void OnTouch()
    {
        if (m_onTouch is not null) m_onTouch();
        else if (m_item is not null) EquipItem.ClickItemFunc(null, m_item);
    }
}
