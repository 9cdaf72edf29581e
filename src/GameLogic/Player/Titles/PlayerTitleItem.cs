/*
 * Draws a title from its config: the sprite, then the name with its gradient and outline.
 * SetTitleFrame serves the widget in windows, while the static ShowTitle works on any image and
 * label, so that TitleDisplay can draw the titles over heads with it.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A title's name on its background.</summary>
public sealed class PlayerTitleItem : UIWindowWidget
{
    private Image m_imgTitle;
    private ZorText m_textTitle;

    /// <param name="title">Null hides the widget.</param>
    public void SetTitleFrame(TitleConfig? title)
    {
        gameObject.SetActive(title is not null);
        if (title is not null)
            ShowTitle(m_imgTitle, m_textTitle, title);
    }

    public static void ShowTitle(Image image, Label text, TitleConfig title)
    {
        UICommonCfg.SetSprite(image, title.TitleIcon);
        text.Text = title.TitleName;
        var (top, bottom) = (UICommonCfg.ParseColor(title.FontUpColor), UICommonCfg.ParseColor(title.FontDownColor));
        DUIUitl.SetGradientColor(text.Rect, splitTextGradient: false, top, bottom, Color.White, Color.White);
        DUIUitl.SetOutLineColor(text.Rect, UICommonCfg.ParseColor(title.FontOutlineColor));
    }
}
