using net;

namespace Q9Game;

/// <summary>A part of a gift. A touch tells about it.</summary>
public sealed class GiftDisplayItem : UIWindowWidget
{
    private RewardItemEx m_rewardItem;

    public void Display(CSBootyAwardItem data)
    {
        m_rewardItem.InitItem(data);
        m_rewardItem.SetDefalutCB(data);
    }

    protected override void BindMemberProperty() => m_rewardItem = CreateWidget<RewardItemEx>(gameObject);
}
