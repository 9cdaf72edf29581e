using Engine;

namespace Q9Game;

/// <summary>A buff that was found on the board. A tap describes it.</summary>
public sealed class MysticalGrottoBuffItem : UIEventItem<MysticalGrottoBuffItem>
{
    private Image m_imgIcon;
    private ZorText m_textgrid;

    public void Init(RandomSkillDisplay buff)
    {
        UICommonCfg.SetSprite(m_imgIcon, buff.Icon);
        m_textgrid.Text = buff.Name ?? "";
        BindClickEvent(_ => UISys.Mgr.ShowTipMsg(buff.Desc ?? ""));
    }
}
