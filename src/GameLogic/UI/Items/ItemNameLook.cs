using Engine;

namespace Q9Game;

/// <summary>How the name of an item tells its quality.</summary>
public static class ItemNameLook
{
    private const int c_rainbow = 7;

    /// <summary>In its colour; the best in a gradient with a rim.</summary>
    /// <param name="ground">Is washed in that colour.</param>
    public static void ShowName(this ZorText label, string name, int quality, Image? ground = null)
    {
        label.Text = name;
        if (ground is not null) UICommonCfg.SetSprite(ground, UICommonCfg.GetEquipPropertyTipsTopBgImageRes(Math.Clamp(quality, 1, c_rainbow)));
        if (quality == c_rainbow)
        {
            label.Color = Color.White;
            label.SceneObject.GetOrAdd<Outline>().Color = UICommonCfg.GetQualityOutLineColor(quality);
            var (top, bottom) = (UICommonCfg.GetHasOutlineQualityColor(quality), UICommonCfg.GetHasOutlineQualityColor(quality, isTop: false));
            DUIUitl.SetGradientColor(label.Rect, true, top, bottom, Color.White, Color.White);
        }
        else
        {
            label.Color = UICommonCfg.GetQualityColor(quality);
            DUIUitl.DisableGradientColor(label.Rect);
        }

        DUIUitl.SetOutLineComEnable(label.Transform, quality == c_rainbow);
    }
}
