using Engine;
using ResDef;

namespace Q9Game;

/// <summary>List cell of a pill, with the number taken and their bonuses. A click takes all that the player has.</summary>
public sealed class HuntDanYaoItem : UILoopItemWidget
{
    [Child] private RewardItemNew m_itemReward;
    private ZorText m_textName, m_textAttrs;
    [Child("m_sliderProgressBar/text")] private ZorText m_textProgress;
    private Slider m_sliderProgressBar;

    private static DanYaoDataMgr Data => DanYaoDataMgr.Instance;

    public void Init(DanYaoConfig config)
    {
        var id = config.DanYaoItemID;
        var (taken, limit) = (Data.GetDanYaoUseCnt(id), Data.GetLimit(id));
        var held = ActorHelper.GetItemNum(id);
        m_itemReward.InitItem(id, (int)held);
        m_itemReward.ShowNum($"{held}", isActive: true);
        m_textName.Text = config.Name;
        m_textProgress.Text = $"{taken}/{limit}";
        m_sliderProgressBar.Value = limit == 0 ? 0 : (float)taken / limit;
        var gains = config.AttrList
            .Where(static impact => impact.DataType != 0)
            .Select(impact => ImpactText.FormatLine(impact.WithValue(impact.Value * taken), isSum: true));
        // All attributes of a pill grow by the same rate.
        var bonus = DanYaoConfigMgr.Instance.GetSameDanYaoAttrAddCfg(id, taken)?.AddRate[0] ?? 0;
        m_textAttrs.Text = $"{string.Join("   ", gains)}\n{G.R(config.EffectName, MathF.Round(bonus * 100, 2))}";
        BindClickEvent(_ => TakeAll(id));
    }

    /// <summary>Turns the icon's animation off, which would play each time the cell is reused.</summary>
    protected override void BindMemberProperty() => m_itemReward.EnableDefaultAni(false);

    private static void TakeAll(uint id)
    {
        if (!Data.CheckCanEatingById(id))
            EquipItem.SimpleClickFunc(id);
        else
            DanYaoNetMgr.Instance.DanYaoUseItemReq(id, (int)ActorHelper.GetItemNum(id));
    }
}
