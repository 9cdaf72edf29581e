/*
 * Shows the old and the new stone side by side with name, quality and attribute changes. Init does
 * all the filling and starts the pop of the new stone, while BindMemberProperty only wires the
 * close button.
 */
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>The stone that was made, against those that went into it.</summary>
public sealed class StoneCompoundResultUI : UIWindow
{
    private const float c_popTime = 0.35f;

    [Child] private EquipItem m_goPreEquipNode, m_goCurEquipNode;
    [Child] private AttrChangeList m_vlayProperty;
    private ZorText m_textEquipName, m_textEquipQuality;
    private Button m_btnClose;

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public void Init(uint oldItemId, uint newItemId)
    {
        var made = ItemTips.Make(newItemId, 0);
        m_goPreEquipNode.RefreshData(ItemTips.Make(oldItemId, 0));
        m_goCurEquipNode.RefreshData(made);
        // Sets the starting size for the tween below, which grows the icon from 0.2 past 1.3 and
        // back to it within 0.35 s.
        m_goCurEquipNode.SetItemScale(0.2f);
        Tweens.Scale(m_goCurEquipNode.transform, new Vector3(1.3f), c_popTime).Eased(Ease.OutBack);
        (m_textEquipName.Text, m_textEquipName.Color) = (made.ItemName, UICommonCfg.GetQualityColor(made.Quality));
        m_textEquipQuality.Text = UICommonCfg.GetEquipQualityName(made.Quality);
        // A stone without a config row passes null for its attributes.
        m_vlayProperty.ShowAttrs(ItemConfigMgr.Instance.GetStoneCfg(oldItemId)?.ImpactData, ItemConfigMgr.Instance.GetStoneCfg(newItemId)?.ImpactData);
    }

    protected override void BindMemberProperty() => m_btnClose.Clicked.Add(Close);
}
