using ResDef;

namespace Q9Game;

/// <summary>A tab of the home screen: the function that opens it, and the class of its page.</summary>
/// <param name="Name">Name of the tab, if it isn't that of the function.</param>
public sealed record HomeTab(GameMainButton Type, FuncType Func, Type PageClass, TextDefine? Name = null)
{
    /// <summary>All tabs, in the order of <see cref="GameMainButton"/>.</summary>
    public static readonly HomeTab[] All =
    [
        new(GameMainButton.BtnJiangHu, FuncType.FUNC_TYPE_JIANGHU, typeof(JiangHuPage)),
        new(GameMainButton.BtnShop, FuncType.FUNC_TYPE_MAIN_SHOP, typeof(ShopPage)),
        new(GameMainButton.BtnRole, FuncType.FUNC_TYPE_JUESE, typeof(EquipPage)),
        new(GameMainButton.BtnChallenge, FuncType.FUNC_TYPE_TIAOZHAN, typeof(MainLevelPage)),
        new(GameMainButton.BtnWuXue, FuncType.FUNC_TYPE_WUXUE, typeof(WuXuePage)),
        new(GameMainButton.BtnMenPai, FuncType.FUNC_TYPE_MENPAI, typeof(MenPaiPage)),
        new(GameMainButton.BtnPlay, FuncType.FUNC_TYPE_PLAY_MODE, typeof(MainPlayActivityPage), TextDefine.ID_TITLE_CHALLENGES),
    ];

    public bool IsOpen => FuncOpenMgr.Instance.CheckFuncOpen(Func);

    /// <summary>Whether the tab has a page. The chapters always have one, even while locked.</summary>
    public bool HasPage => !IsHidden && (IsOpen || Type == GameMainButton.BtnChallenge);

    /// <summary>Whether the tab is hidden, because a store is reviewing the game.</summary>
    public bool IsHidden => WelfareDataMgr.IsShieldCharge || Type switch
    {
        GameMainButton.BtnShop => DataCenterSys.Instance.DirMgr.IsShopHidden,
        GameMainButton.BtnJiangHu or GameMainButton.BtnPlay => BaseConfigInfo.LocalAreaType == LocalAreaType.KR && World is { IsPingShen: true },
        _ => false,
    };

    private static WorldInfo? World => DataCenterSys.Instance.DirMgr.LoginWorld;
}
