/*
 * Lets the player browse outfits by type and try them on a preview model. Choosing a tab stores a
 * sorted list in m_listed, and ShowRows draws the rows from it together with the preview's
 * tried-on state. Data events redraw that stored list, while only choosing a tab fetches a new
 * one. Rows get TryOn as their callback, and a wear result runs it as well.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Wardrobe window: clothes and weapon outfits to try on, unlock and wear.</summary>
public sealed class FashionUI : FullScreenUI
{
    /// <summary>
    /// Clothes must stay first, because OnCreate takes just the first entry while the function for
    /// weapon outfits is closed.
    /// </summary>
    private static readonly FashionType[] s_types =
    [
        FashionType.ClothFashionType, FashionType.WeaponFashionSwordType, FashionType.WeaponFashionBowType, FashionType.WeaponFashionFanType,
        FashionType.WeaponFashionFlyCutterType,
    ];

    [Child] private FashionPreview m_goModelNode;
    [Child] private WorkshopTabs m_hlayTap;
    [Child] private UILoopListViewWidget<FashionItem> m_scrollFashion;
    private Button m_btnYuanFen;
    [Child("m_btnYuanFen/m_goRedPoint")] private SceneObject m_tfRedNode;
    /// <summary>
    /// The row callback indexes this field rather than a copy, so replace the list only together
    /// with a call of ShowRows, or the row count and the entries disagree.
    /// </summary>
    private List<FashionInfo> m_listed = [];

    private static PlayerFashionData? Fashions => DataCenterSys.Instance.m_curPlayerData?.FashionData;

    protected override void RegisterEvent()
    {
        AddUIEvent(IFashionUI_Event.UpdateFashionData, Refresh);
        AddUIEvent(IFashionUI_Event.UpdateFashionYuanFenData, Refresh);
        this.OnBelongingsChange(Refresh);
        AddUIEvent<uint>(IFashionUI_Event.WearFashionSuccessResult, TryOn);
        AddUIEvent<uint>(IFashionUI_Event.UnWearFashionSuccessResult, id =>
        {
            m_goModelNode.TakeOff(id);
            ShowRows(fromTop: false);
        });
        AddUIEvent<bool>(IFashionUI_Event.ShowFashionUIModel, m_goModelNode.Show);
    }

    protected override void OnCreate()
    {
        m_goModelNode.AlwaysOffersSet = true;
        m_btnYuanFen.Clicked.Add(static () => GameEvent.Get<ICommUI>().ShowFashionYuanFenUI());
        var types = s_types.Take(FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_YIGUI_WUQIFASHION) ? s_types.Length : 1);
        var tabs = types.Select(static type => ((int)type, Fashions?.GetFashionTypeNameByFashionType(type) ?? ""));
        m_hlayTap.ShowTabs(tabs, type => ShowChooseFashion((FashionType)type));
        // If no clothes are listed, this returns early and Refresh draws zero rows from the
        // initial empty list.
        ShowChooseFashion(FashionType.ClothFashionType);
        Refresh();
    }

    /// <summary>Refreshes the cells but keeps their order, so that none moves away from the pointer.</summary>
    private void Refresh()
    {
        m_goModelNode.Refresh();
        m_hlayTap.ShowRedDots(static type => Fashions?.HasRedDot((FashionType)type) == true);
        m_btnYuanFen.SceneObject.SetActive(FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_FASHION_YUANFEN));
        m_tfRedNode.SetActive(Fashions?.BYuanFenShowRed == true);
        ShowRows(fromTop: false);
    }

    /// <summary>Opens the tab of a type, unless its list is empty.</summary>
    private void ShowChooseFashion(FashionType type)
    {
        // Leaving before SelectTab keeps the former tab together with its rows. Missing player
        // data ends here, too.
        if (Fashions?.GetListedFashions(type) is not { Count: > 0 } listed)
            return;

        // The entries are the stored FashionInfo objects, so a later redraw shows their updated
        // state without fetching the list again.
        m_listed = listed;
        m_hlayTap.SelectTab((int)type);
        ShowRows(fromTop: true);
    }

    private void ShowRows(bool fromTop) =>
        m_scrollFashion.SetItems(m_listed.Count, (row, i) => row.RefreshData(m_listed[i], m_goModelNode.IsTried(m_listed[i].m_fashionId), TryOn), fromTop);

    private void TryOn(uint fashionId)
    {
        m_goModelNode.TryOn(fashionId);
        ShowRows(fromTop: false);
    }
}
