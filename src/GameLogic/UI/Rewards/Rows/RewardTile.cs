using Engine;
using net;

namespace Q9Game;

/// <summary>A <see cref="RewardSlot"/> on a board, with a few words below. Lives on a <c>RewardTile</c> of the template.</summary>
public sealed class RewardTile : UIWindowWidget
{
    private const float c_flashSeconds = 0.15f;

    [Child] private RewardSlot m_reward;
    private ZorText m_textCaption;
    private SceneObject m_goGlow, m_goRedDot, m_goGrand, m_goCover;
    private CSBootyAwardItem? m_item;
    private Action? m_onTouch;
    private Tween m_flash;

    public bool IsLit { set => m_goGlow.SetActive(value); }

    /// <summary>Gives the tile a golden background with rotating rays, for main prizes.</summary>
    public bool IsGrand { set => m_goGrand.SetActive(value); }

    /// <summary>It can't be had yet.</summary>
    public bool IsCovered { set => m_goCover.SetActive(value); }

    public bool IsChangeable { set => m_reward.IsChangeable = value; }

    /// <param name="rewards">The first is shown; without any it waits for a choice.</param>
    /// <param name="onTouch">Without it a touch tells about the reward.</param>
    public void ShowReward(string caption, CSBootyAwardList? rewards, TierState state = TierState.Waiting, Action? onTouch = null)
    {
        m_item = rewards.FirstAward();
        m_textCaption.Text = caption;
        m_onTouch = onTouch;
        IsLit = state == TierState.Claimable;
        m_goRedDot.SetActive(state == TierState.Claimable);
        if (m_item is null) m_reward.ShowChoice(null, false, OnTouch);
        else m_reward.ShowAward(m_item, state == TierState.Taken);
        m_reward.IsFramed = state == TierState.Claimable;
        m_reward.SetCallBack(_ => OnTouch());
    }

    /// <summary>A touch claims it when it can be claimed.</summary>
    public void ShowTier(Tier tier) => ShowReward(tier.Title, tier.Rewards, tier.State, tier.State == TierState.Claimable ? tier.Claim : tier.Meanwhile);

    /// <summary>The picture tells about the reward all the same: only a touch beside it does what was asked for.</summary>
    public void TellByPicture()
    {
        if (m_item is not null) m_reward.SetDefalutCB(m_item);
    }

    /// <summary>Lights it up and lets the light fade.</summary>
    public void Flash()
    {
        var glow = m_goGlow.Get<Image>()!;
        m_flash.Cancel();
        glow.Color = Color.White;
        IsLit = true;
        m_flash = Tweens.Alpha(glow, 0, c_flashSeconds).Then(() =>
        {
            glow.Color = Color.White;
            IsLit = false;
        });
    }

    public void ShowPicture(string icon)
    {
        m_reward.ShowPicture(icon, UICommonCfg.GetItemQualityImgName((int)ResDef.ColorQuality.COLOR_CHEN));
        m_reward.ActiveNum(false);
    }

    protected override void BindMemberProperty() => gameObject.Get<Button>()!.Clicked.Add(OnTouch);

    private void OnTouch()
    {
        if (m_onTouch is not null) m_onTouch();
        else if (m_item is not null) EquipItem.ClickItemFunc(null, m_item);
    }
}
