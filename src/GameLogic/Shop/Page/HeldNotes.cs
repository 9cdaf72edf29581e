using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows how many silver notes the player has. A tap tells where they come from. Bound to a <c>HeldNotes</c> node of the template.</summary>
public sealed class HeldNotes : UIWindowWidget
{
    private Button m_btnNotes;
    private Image m_imgIcon;
    private ZorText m_textCount;

    private static Cost Notes => Cost.Item((uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.CouponItemID), 0);

    protected override void BindMemberProperty() => m_btnNotes.Clicked.Add(static () =>
        ItemTips.Open(ItemTips.MakeInfo(Notes.ItemId, count: 0), new(HasButtons: true)));

    protected override void RegisterEvent() => this.OnBelongingsChange(Refresh);

    protected override void OnCreate()
    {
        UICommonCfg.SetSprite(m_imgIcon, ItemConfigDataMgr.Instance.GetItemConfig(Notes.ItemId)?.IconName);
        Refresh();
    }

    private void Refresh() => m_textCount.Text = G.R(TextDefine.ID_LABEL_SHOP_NOTES, Notes.Have);
}
