using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows the name of an item in the colour of its quality.</summary>
public static class ItemNameLook
{
    private const int c_best = (int)ColorQuality.COLOR_GOLD;

    /// <summary>Shows the name in the quality's colour, or in a gradient with an outline for the best quality.</summary>
    /// <param name="background">Background that gets the quality's colour.</param>
    public static void ShowName(this ZorText label, string name, int quality, Image? background = null)
    {
        label.Text = name;
        if (background is not null)
            UICommonCfg.SetSprite(background, UICommonCfg.GetEquipPropertyTipsTopBgImageRes(Math.Clamp(quality, 1, c_best)));

        if (quality == c_best)
        {
            label.Color = Color.White;
            label.SceneObject.GetOrAdd<Outline>().Color = UICommonCfg.GetQualityOutLineColor(quality);
            var (top, bottom) = (UICommonCfg.GetHasOutlineQualityColor(quality), UICommonCfg.GetHasOutlineQualityColor(quality, isTop: false));
            DUIUitl.SetGradientColor(label.Rect, splitTextGradient: true, top, bottom, Color.White, Color.White);
        }
        else
        {
            label.Color = UICommonCfg.GetQualityColor(quality);
            DUIUitl.DisableGradientColor(label.Rect);
        }

        DUIUitl.SetOutLineComEnable(label.Transform, quality == c_best);
    }
}
