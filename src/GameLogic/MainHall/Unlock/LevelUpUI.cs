using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Shows the old and the new level, and the rewards for the levels gained.</summary>
public sealed class LevelUpUI : UIWindow
{
    private const uint c_rays = 90;

    private RectTransform m_tfEffectNode1;
    private ZorText m_textOldLevel, m_textNewLevel;
    private uint m_loopSoundId;
    private SceneObject m_goReward;
    [Child] private RewardRow m_rewards;

    public override ModalType GetModalType() => ModalType.NormalType;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    public void InitUI(uint oldLv, uint newLv)
    {
        m_textOldLevel.Text = G.R(TextDefine.ID_LABEL_HERO_LEVEL, oldLv);
        m_textNewLevel.Text = G.R(TextDefine.ID_LABEL_HERO_LEVEL, newLv);
        var rewards = GetRewards(oldLv, newLv);
        m_goReward.SetActive(rewards.AwardItemCnt > 0);
        m_rewards.ShowRewards(rewards);
    }

    protected override void BindMemberProperty() => CreateUIEffect(c_rays, m_tfEffectNode1, m_tfEffectNode1.SceneObject.GetOrAdd<UIEffectSortingLayer>());

    protected override void OnCreate() => m_loopSoundId = AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundLevelUp2);

    /// <summary>Reports that the window was closed, in whatever way: the next windows wait for that.</summary>
    protected override void OnDestroy()
    {
        AudioSys.GameMgr.StopAudioClip(m_loopSoundId);
        GameEvent.Get<ILevelUpUI>().CloseLevelUpUI();
        StoreReview.AskAfterLevelUp();
    }

    /// <summary>Sums up the rewards for the levels gained. A level's row has the reward for completing it, so the new level's isn't included.</summary>
    private static CSBootyAwardList GetRewards(uint oldLv, uint newLv)
    {
        List<CSBootyAwardItem> rewards = [];
        var lastKnown = PlayerExpConfigMgr.Instance.GetPlayerExpConfigSafely(newLv)?.Level ?? 0;
        for (var level = oldLv; level < newLv && level <= lastKnown; level++)
        {
            var booty = PlayerExpConfigMgr.Instance.GetPlayerExpConfig(level)?.BootyAward ?? 0;
            foreach (var row in BootyConfigMgr.Instance.GetBootyConfigByBootyID((int)booty) ?? [])
            {
                var itemId = row.ItemID != 0 ? row.ItemID : (int)ItemConfigMgr.Instance.GetItemIdByBootyItemType((BootyItemType)row.ItemType);
                if (rewards.Find(reward => reward.AwardItemID == itemId) is { } same)
                    same.AwardItemCnt += row.ItemCnt;
                else
                    rewards.Add(new() { AwardItemType = (int)BootyItemType.BOOTY_ITEM_TYPE_GOODS, AwardItemID = itemId, AwardItemCnt = row.ItemCnt });
            }
        }

        return new() { AwardItem = rewards };
    }
}
