using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Base of the buildings on the world map. Each opens a function, and is grey until that is unlocked.</summary>
public abstract class JiangHuSpecialItemBase : UIEventItem<JiangHuSpecialItemBase>
{
    /// <summary>Classes of the buildings by the function that they open.</summary>
    public static readonly Dictionary<FuncType, Type> Classes = new()
    {
        [FuncType.FUNC_TYPE_QXL] = typeof(JiangHuQXLItem),
        [FuncType.FUNC_TYPE_PET] = typeof(JiangHuPetItem),
        [FuncType.FUNC_TYPE_CROSS_SVR_RANK] = typeof(JiangHuRankItem),
        [FuncType.FUNC_TYPE_FABAONEW] = typeof(JiangHuFaBaoItem),
        [FuncType.FUNC_TYPE_JIANGHU_SHOP] = typeof(JiangHuShopItem),
        [FuncType.FUNC_TYPE_JIANGHU_REWARD] = typeof(JiangHuBountyItem),
        [FuncType.FUNC_TYPE_FIREWORKS_GUAN_XING_TAI] = typeof(JiangHuFireworksItem),
        [FuncType.FUNC_TYPE_JIANGHU_BOSS] = typeof(JiangHuBossItem),
    };

    protected RectTransform m_rectSpecialNode;
    private Image m_imgHouse, m_imgTitleBg;
    private ZorText m_textHouseName;
    private SceneObject m_tfRedPoint, m_itemFigure;

    public FuncType FType => (FuncType)BuildingCfg.SystemId;

    public JiangHuBuildingConfig BuildingCfg { get; private set; } = new();

    protected bool IsFuncOpen => FuncOpenMgr.Instance.CheckFuncOpen(FType);

    /// <summary>Whether the building has a red dot.</summary>
    protected virtual bool IsRed => false;

    /// <summary>
    /// Whether the building causes a red dot on the map's tab. Called on an instance without a window, so it must use neither controls nor
    /// <see cref="BuildingCfg"/>.
    /// </summary>
    protected virtual bool IsTabRed => IsRed;

    /// <summary>Events that refresh the building, besides those of unlocked functions and of currencies.</summary>
    protected virtual int[] Events => [];

    /// <summary>Registers the red dots of all buildings for the map's tab on the home screen.</summary>
    public static void RegisterHomeRedDots()
    {
        foreach (var (func, type) in Classes)
        {
            var building = (JiangHuSpecialItemBase)Activator.CreateInstance(type)!;
            HomeNotifications.Instance.AddRedDot(GameMainButton.BtnJiangHu, () => IsOpenOnMap(func) && building.IsTabRed, building.Events);
        }
    }

    public void Init(JiangHuBuildingConfig cfg)
    {
        BuildingCfg = cfg;
        gameObject.Name = FType.ToString(); // tours find it by this name
        m_textHouseName.Text = cfg.BuildingName;
        transform.AnchoredPosition = new(cfg.BuildingPosX, cfg.BuildingPosY);
        transform.SizeDelta = new(cfg.ClickWidth, cfg.ClickHeight);
        m_imgTitleBg.Rect.AnchoredPosition = new(cfg.NameOffSetX, cfg.NameOffSetY);
        UICommonCfg.SetSprite(m_imgHouse, cfg.BuildingIcon, setNativeSize: true);
        BindClickEvent(_ =>
        {
            if (FuncOpenMgr.Instance.CheckFuncOpen(FType, showTips: true))
                Open();
        });
        gameObject.GetOrAdd<BuildingHitFilter>();
        AddUIEvent<bool>(IJiangHuUI_Event.SetActorWidgetShow, m_rectSpecialNode.SceneObject.SetActive);
        WatchUIEvents(Refresh, [IFuncOpenLogic_Event.OnFuncOpenDataChange, IActorLogicEvent_Event.OnMainPlayerCurrencyChange, .. Events]);
        Refresh();
    }

    protected abstract void Open();

    protected virtual void Refresh()
    {
        var isOpen = IsFuncOpen;
        m_textHouseName.Color = UICommonCfg.ParseColor(isOpen ? "fffdc2" : "e1e1e1");
        DUIUitl.SetOutLineColor(m_textHouseName.Transform, UICommonCfg.ParseColor(isOpen ? "427393" : "717171"));
        UICommonCfg.SetSprite(m_imgTitleBg, isOpen ? "jh_img_title" : "jh_img_title_un");
        UISpriteHelper.Instance.SetGray(m_imgHouse, !isOpen);
        m_tfRedPoint.SetActive(isOpen && IsRed);
    }

    /// <summary>Creates a figure that belongs to the building. It is drawn behind all players.</summary>
    protected T CreateFigure<T>() where T : JiangHuUIFigure, new()
    {
        var figure = CreateWidgetByPrefab<T>(m_itemFigure, m_rectSpecialNode);
        figure.Sorting.SortingOrder = -(int)JiangHuSys.Instance.JiangHuDataMgr.FloorSize.Y;
        return figure;
    }

    private static bool IsOpenOnMap(FuncType func) =>
        FuncOpenMgr.Instance.CheckFuncOpen(func) && !JiangHuSys.Instance.JiangHuDataMgr.GetBuildingIsHide(func);
}
