using Engine;
using net;

namespace Q9Game;

/// <summary>A <see cref="RewardSlot"/> on a board, with a caption below. Template element: <c>RewardTile</c>.</summary>
public sealed class RewardTile : UIWindowWidget
{
    private const float c_flashSeconds = 0.15f;

    [Child] private RewardSlot m_reward;
    [Child("m_reward/m_goChange")] private SceneObject m_goChange;
    private ZorText m_textCaption;
    private SceneObject m_goGlow, m_goRedDot, m_goGrand, m_goCover;
    private CSBootyAwardItem? m_item;
    private Action? m_onTouch;
    private Tween m_flash;

    public bool IsLit { set => m_goGlow.SetActive(value); }

    /// <summary>Gives the tile a golden background with rotating rays, for main prizes.</summary>
    public bool IsGrand { set => m_goGrand.SetActive(value); }

    /// <summary>Covers the tile, because its reward can't be earned yet.</summary>
    public bool IsCovered { set => m_goCover.SetActive(value); }

    /// <inheritdoc cref="RewardSlot.GlowsFrom"/>
    public ResDef.ColorQuality GlowsFrom { set => m_reward.GlowsFrom = value; }

    public bool IsChangeable { set => m_reward.IsChangeable = value; }

    /// <summary>Whether the reward's count is shown, until the next reward.</summary>
    public bool ShowsCount { set => m_reward.SetTextNumState(value); }

    /// <param name="rewards">The first reward is shown; if there is none, the tile asks for a choice.</param>
    /// <param name="onTouch">Action of a touch; null opens the item tips.</param>
    public void ShowReward(string caption, CSBootyAwardList? rewards, TierState state = TierState.Waiting, Action? onTouch = null)
    {
        m_item = rewards.FirstAward();
        m_textCaption.Text = caption;
        m_onTouch = onTouch;
        IsLit = state == TierState.Claimable;
        m_goRedDot.SetActive(state == TierState.Claimable);
        if (m_item is null)
            m_reward.ShowChoice(chosen: null, isUrgent: false, OnTouch);
        else
            m_reward.ShowAward(m_item, state == TierState.Taken);

        m_reward.IsFramed = state == TierState.Claimable;
        m_reward.SetCallBack(_ => OnTouch());
    }

    /// <summary>Shows the tier. A touch claims the reward if that is possible.</summary>
    public void ShowTier(Tier tier) => ShowReward(tier.Title, tier.Rewards, tier.State, tier.State == TierState.Claimable ? tier.Claim : tier.WaitingAction);

    /// <summary>Makes a touch on the picture open the item tips. One beside it, or on its sign for a change, still runs the tile's own action.</summary>
    public void ShowTipsOnPicture()
    {
        if (m_item is not null)
            m_reward.SetDefalutCB(m_item);
    }

    /// <summary>Lights the tile up and fades the light out.</summary>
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

    protected override void BindMemberProperty()
    {
        gameObject.Get<Button>()!.Clicked.Add(OnTouch);
        Touchable.MakeButton(m_goChange).Clicked.Add(OnTouch);
    }

    private void OnTouch()
    {
        if (m_onTouch is not null)
            m_onTouch();
        else if (m_item is not null)
            EquipItem.ClickItemFunc(null, m_item);
    }
}
