/*
 * Scales the figure, then picks a creature or the hero by the cell's show type and, for fashions,
 * by the fashion type.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Shows a prize of the river feast as a model: a creature, or the hero in a fashion.</summary>
public static class QuShuiLiuShangFigure
{
    private const float c_scale = 200;

    public static void ShowPrize(this UIActorWidget figure, QuShuiLiuShangCellInfo cell)
    {
        figure.ChangeScale(cell.Scale * c_scale);
        // Builds the fashion config only if Model is a fashion's id; other show types become null
        // and use Model as a creature's id.
        switch (cell.ShowType == QuShuiLiuShangShowType.Fashion ? new FashionConfigData(cell.Model).FashionType : (FashionType?)null)
        {
            case null:
                figure.UpdateMonsterModel(cell.Model, true);
                break;
            case FashionType.HorseFashionType:
                // A mount's fashion id must first be translated to its model id, or 0 without a
                // config row.
                figure.UpdateMonsterModel(HorseCfgMgr.Instance.GetHorseFashionExCfg(cell.Model)?.ModelID ?? 0, true);
                break;
            case FashionType.WingFashionType:
                figure.UpdateMainPlayerModel(true, wingID: cell.Model);
                break;
            case FashionType.ClothFashionType:
                figure.UpdateMainPlayerModel(true, clothID: cell.Model);
                break;
            default:
                figure.UpdateMainPlayerModel(true, weaponID: cell.Model);
                break;
        }
    }
}
