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
        if (cell.ShowType != QuShuiLiuShangShowType.Fashion)
        {
            figure.UpdateMonsterModel(cell.Model, showIdle1: true);
            return;
        }

        // The hero is shown without his magic treasures, which "forbidden" leaves out.
        switch (new FashionConfigData(cell.Model).FashionType)
        {
            case FashionType.HorseFashionType:
                figure.UpdateMonsterModel(HorseCfgMgr.Instance.GetHorseFashionExCfg(cell.Model)?.ModelID ?? 0, showIdle1: true);
                break;
            case FashionType.WingFashionType:
                figure.UpdateMainPlayerModel(forbidden: true, wingID: cell.Model);
                break;
            case FashionType.ClothFashionType:
                figure.UpdateMainPlayerModel(forbidden: true, clothID: cell.Model);
                break;
            default:
                figure.UpdateMainPlayerModel(forbidden: true, weaponID: cell.Model);
                break;
        }
    }
}
