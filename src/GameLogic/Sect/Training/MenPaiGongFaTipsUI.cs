using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Describes a martial art below its row in the list.</summary>
public sealed class MenPaiGongFaTipsUI : UIWindowWidget
{
    /// <summary>Distance from the middle of the row down to that of the description.</summary>
    private const float c_distance = 80;

    [Child] private WuXueEquipItem m_itemWuXueEquip;
    private ZorText m_textName, m_textType, m_textDesc;
    private Button m_btnClose;

    public void ShowArt(MenPaiWuXueConfig cfg, UIWindowWidget row)
    {
        var art = WuXueInfo.Create(cfg.WuXueID);
        m_itemWuXueEquip.Init(art);
        m_textName.Text = art.WuXueBaseConfigData.WuXueName;
        m_textType.Text = PlayerWuXueData.GetWuXueTapName(art.WuXueBaseConfigData.WuXueType);
        m_textDesc.Text = WuXueConfigMgr.Instance.GetWuXueDesc(cfg.WuXueID, 1);
        Show(true);
        transform.Position = transform.Position with { Y = row.transform.Position.Y };
        transform.AnchoredPosition -= new System.Numerics.Vector2(0, c_distance);
    }

    protected override void BindMemberProperty()
    {
        m_itemWuXueEquip.SetIsAllowLock(false);
        m_btnClose.Clicked.Add(() => Show(false));
    }
}
