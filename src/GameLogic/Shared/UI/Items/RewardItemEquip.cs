using Engine;

namespace Q9Game;

/// <summary>A reward. Equipment has the same marks as in the bag, such as tier, set and stars.</summary>
public sealed class RewardItemEquip : ItemSlotWidget
{
    [Child("animeNode/m_tfItem")] private Transform m_tfItem;
    private RewardItemNew m_rewardItem;
    private Action<RewardItemEquip>? m_clickAction;

    public RewardItemNew GetRewardItemObject() => m_rewardItem;

    public void SetCallBack(Action<RewardItemEquip>? action) => m_clickAction = action;

    /// <summary>Makes a touch open the tips of an item.</summary>
    public void SetDefalutCB(uint itemId) => m_clickAction = _ => EquipItem.SimpleClickFunc(itemId);

    public override void SetTextNumString(string text) => m_rewardItem.ShowNum(text, text.Length > 0);

    public override void SetTextNumState(bool show) => m_rewardItem.SetTextNumState(show);

    protected override void BindMemberProperty()
    {
        m_rewardItem = CreateWidgetByType<RewardItemNew>(m_tfItem);
        Touchable.MakeButton(gameObject).Clicked.Add(() => m_clickAction?.Invoke(this));
    }

    protected override void ShowPicture(string icon, int quality) => m_rewardItem.ShowPicture(icon, UICommonCfg.GetItemQualityImgName(quality));
}
