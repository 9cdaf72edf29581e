using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Button for a function of an NPC, such as a talk or a gift.</summary>
public sealed class MenPaiNpcFuncButton : UIEventItem<MenPaiNpcFuncButton>
{
    [Child("icon")] private Image m_icon;
    [Child("text")] private ZorText m_text;
    private SceneObject m_goRedPoint;

    public void Init(MenPaiNpcFuncConfig func, bool isRed)
    {
        UICommonCfg.SetSprite(m_icon, func.Icon);
        m_text.Text = func.Name;
        m_goRedPoint.SetActive(isRed);
    }
}
