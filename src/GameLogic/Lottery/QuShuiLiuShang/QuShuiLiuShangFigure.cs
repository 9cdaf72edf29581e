using net;
using ResDef;

namespace Q9Game;

/// <summary>A prize on the river that shows itself alive: a creature, or a fashion on the hero.</summary>
public static class QuShuiLiuShangFigure
{
    private const float c_scale = 200;

    public static void ShowPrize(this UIActorWidget figure, QuShuiLiuShangCellInfo cell)
    {
        figure.ChangeScale(cell.Scale * c_scale);
        switch (cell.ShowType == QuShuiLiuShangShowType.Fashion ? new FashionConfigData(cell.Model).FashionType : (FashionType?)null)
        {
            case null:
                figure.UpdateMonsterModel(cell.Model, true);
                break;
            case FashionType.HorseFashionType:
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
