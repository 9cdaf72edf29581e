/*
 * Shows the move in a battle slot, or a plus icon and a prompt if it is empty, and opens the
 * selection dialog on a click. WuXuePage calls Init again whenever it shows its panel.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>One of the two battle slots for moves.</summary>
public sealed class WuXueSelectEquipItem : UIEventItem<WuXueSelectEquipItem>
{
    private Image m_imgIcon;
    private ZorText m_textName, m_textMp;
    private SceneObject m_goRed;

    public void Init(WuXueInstallPos pos)
    {
        var arts = PlayerWuXueData.Own;
        var info = arts.GetCurEquipZhaoShiWuXueInfo(pos);
        UICommonCfg.SetSprite(m_imgIcon, info?.WuXueBaseConfigData.WuXueIcon ?? "icon_plus");
        m_textName.Text = info?.WuXueBaseConfigData.WuXueName ?? G.R(TextDefine.ID_WUXUE_CHOOSE);
        m_textMp.Text = info is null ? "" : WuXueItem.FormatForceCost(info);
        // A filled slot gets no dot, and the short circuit then skips the check.
        m_goRed.SetActive(info is null && arts.CheckCanEquipSkill(WuXueConfigType.ZhaoShi, arts.GetWuXueInfosByWuXueType(WuXueConfigType.ZhaoShi).Count));
        BindClickEvent(_ => GameEvent.Get<IWuXueUI>().ShowWuXueZhaoShiUseUI(pos));
    }
}
