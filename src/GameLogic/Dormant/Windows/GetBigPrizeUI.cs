/*
 * Shows one prize with its effect, sound and click action. SetData fills the widget that
 * BindMemberProperty creates, so it must come after binding.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Shows a single main prize.</summary>
public sealed class GetBigPrizeUI : UIWindow
{
    private RewardItemEx m_rewardItem;
    /// <summary>
    /// Identifies the looping sound that OnCreate starts; OnDestroy needs it to stop that sound,
    /// which would otherwise outlast the window.
    /// </summary>
    private uint m_loopSoundId;

    [Child] private SceneObject m_itemReward;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public void SetData(CSBootyAwardItem data)
    {
        var reward = BootyHelper.GetBaseShowData(data);
        m_rewardItem.InitItem(reward, isShowEffect: true);
        m_rewardItem.SetCallBack(_ => EquipItem.SimpleClickBootyFunc(reward));
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundGetRewardUI);
    }

    protected override void BindMemberProperty() => m_rewardItem = CreateWidget<RewardItemEx>(m_itemReward);

    protected override void OnCreate() => m_loopSoundId = AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundPopWindowLoop);

    protected override void OnDestroy() => AudioSys.GameMgr.StopAudioClip(m_loopSoundId);
}
