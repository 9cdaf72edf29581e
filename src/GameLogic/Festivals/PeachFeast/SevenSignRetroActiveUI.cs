using Engine;

namespace Q9Game;

/// <summary>Asks for confirmation before the player pays for a missed day.</summary>
public sealed class SevenSignRetroActiveUI : UIWindow
{
    [Child] private PriceTag m_price;
    private ZorText m_textQuestion;
    private Button m_btnSure;
    private uint m_day;

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Display(uint day)
    {
        var price = ImmortalCelebrationDataMgr.Instance.LateSignPrice;
        var amount = $"{price.Need} {ItemConfigDataMgr.Instance.GetItemConfig(price.ShownItemId)?.ItemName}";
        m_day = day;
        m_textQuestion.Text = G.R(TextDefine.ID_LABEL_IMMORTAL_CELEBRATION_RETROACTIVE_DESC, amount, day);
        m_price.ShowPrice(price);
    }

    protected override void BindMemberProperty() => m_btnSure.Clicked.Add(() =>
    {
        Close();
        // Only the server checks whether the player can pay.
        ImmortalCelebrationNetMgr.Instance.SendImmortalCelebrationSignReq(m_day);
    });
}
