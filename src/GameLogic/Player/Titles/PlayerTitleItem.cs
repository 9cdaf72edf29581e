using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A title on its plate.</summary>
public sealed class PlayerTitleItem : UIWindowWidget
{
    private Image m_imgTitle;
    private ZorText m_textTitle;

    public void SetTitleFrame(TitleConfig title)
    {
        UICommonCfg.SetSprite(m_imgTitle, title.TitleIcon);
        m_textTitle.Text = title.TitleName;
        DUIUitl.SetGradientColor(m_textTitle.Rect, false, UICommonCfg.ParseColor(title.FontUpColor), UICommonCfg.ParseColor(title.FontDownColor), Color.White, Color.White);
        DUIUitl.SetOutLineColor(m_textTitle.Rect, UICommonCfg.ParseColor(title.FontOutlineColor));
    }
}
