using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Page with the outfits of a mount or of wings. A click previews one.</summary>
public abstract class LooksPage(FashionType type) : ChildPageBase
{
    private readonly List<FashionItem> m_rows = [];
    private Transform m_tfRows;
    private Button m_btnYuanFen;
    private SceneObject m_goYuanFenRed;

    /// <summary>Id of the outfit in the preview; 0 for none.</summary>
    public uint TriedId { get; private set; }

    public override void RefreshCurrentChildPage()
    {
        var fashions = DataCenterSys.Instance.m_curPlayerData?.FashionData;
        var looks = (fashions?.GetFashionInfosByFashionType(type) ?? []).Where(IsListed)
            .OrderBy(static look => (!look.m_isActive, !look.CanActive(), look.m_fashionCfgData?.FashionQuality, look.m_fashionId)).ToList();
        AdjustIconNum(m_rows, looks.Count, m_tfRows);
        foreach (var (row, look) in m_rows.Zip(looks))
            row.RefreshData(look, look.m_fashionId == TriedId, id => TryOn(id == TriedId ? 0 : id));

        m_btnYuanFen.SceneObject.SetActive(FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_FASHION_YUANFEN));
        m_goYuanFenRed.SetActive(fashions?.BYuanFenShowRed == true);
    }

    protected override void BindMemberProperty() => m_btnYuanFen.Clicked.Add(static () => GameEvent.Get<ICommUI>().ShowFashionYuanFenUI());

    protected override void RegisterEvent()
    {
        WatchUIEvents(() => TryOn(TriedId), IFashionUI_Event.UpdateFashionData, IFashionUI_Event.UpdateFashionYuanFenData);
        AddUIEvent<uint>(IFashionUI_Event.WearFashionSuccessResult, _ => TryOn(0));
        AddUIEvent<uint>(IFashionUI_Event.UnWearFashionSuccessResult, id => TryOn(id == TriedId ? 0 : TriedId));
    }

    protected override void OnHidden() => TriedId = 0;

    /// <summary>Previews an outfit on the window's model; 0 ends the preview.</summary>
    protected void TryOn(uint fashionId)
    {
        TriedId = fashionId;
        (OwnerWindow as CompanionStageUI)?.Refresh();
    }

    /// <summary>Whether an outfit is listed. A hidden one is listed when the player owns it or has one of the items that unlock it.</summary>
    private static bool IsListed(FashionInfo look) => look.m_fashionCfgData is null or { ShowType: 0 } || look.m_isActive || look.CanActive();
}
