using Engine;

namespace Q9Game;

/// <summary>A skill or a buff, and what it does.</summary>
public sealed class MysticalGrottoCard : UILoopItemWidget
{
    private Image m_imgIcon;
    private ZorText m_textName, m_textDesc;

    public void Init(RandomSkillFace face)
    {
        UICommonCfg.SetSprite(m_imgIcon, face.Icon);
        (m_textName.Text, m_textDesc.Text) = (face.Name ?? "", face.Desc ?? "");
    }
}
