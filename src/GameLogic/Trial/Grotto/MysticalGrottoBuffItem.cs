using Engine;

namespace Q9Game;

/// <summary>A buff that was found on the board.</summary>
public sealed class MysticalGrottoBuffItem : UIWindowWidget
{
    private Image m_imgIcon;
    private ZorText m_textgrid;

    public void Init(RandomSkillDisplay buff)
    {
        UICommonCfg.SetSprite(m_imgIcon, buff.Icon);
        m_textgrid.Text = buff.Name ?? "";
    }
}
