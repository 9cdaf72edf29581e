using Engine;

namespace Q9Game;

/// <summary>Lists the items of one kind, the worn one first. Several tabs share such a page.</summary>
public abstract class HeadListPage : ChildPageBase
{
    private readonly List<HeadSettingItem> m_items = [];

    private Transform m_tfContent;
    private HeadUIType m_curPageType;

    /// <summary>Refills the list. On the way back from a tab that is still locked it stays, and only the mark returns to the worn item.</summary>
    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        if (!HeadSettingUI.IsOpen((HeadUIType)newShowType))
            return;

        m_curPageType = (HeadUIType)newShowType;
        if (oldShowType == SwitchPageMgr.NoPage || HeadSettingUI.IsOpen((HeadUIType)oldShowType))
            UpdateList();
        else
            m_items.ForEach(item => item.SelectHeadItem(HeadDataMgr.Instance.GetCurUseHeadParamByType(m_curPageType)));
    }

    protected override void RegisterEvent() => AddUIEvent(IHeadSettingUI_Event.UpdateHeadInfo, UpdateList);

    /// <summary>Refills the list and selects the item that the player wears.</summary>
    private void UpdateList()
    {
        // A hidden page would change the selection of a tab that the player has left.
        if (!gameObject.ActiveSelf)
            return;

        var list = HeadDataMgr.Instance.GetList(m_curPageType);
        HeadDataMgr.Instance.Sort(list);
        var shown = list.FindAll(IsListed);
        AdjustIconNum(m_items, shown.Count, m_tfContent);
        for (var i = 0; i < shown.Count; i++)
            m_items[i].SetValue(shown[i]);

        if (HeadDataMgr.Instance.GetCurUseHeadParamByType(m_curPageType) is { } worn)
            GameEvent.Get<IHeadSettingUI>().SelectHeadItem(worn);
    }

    /// <summary>Some heads are listed only for players who own their outfit.</summary>
    private static bool IsListed(PlayerHeadItemParam param) =>
        param.m_headConfig is not { ActiveType: (int)HeadActiveType.Fashion, ShowType: 1 } || HeadDataMgr.CheckIconFashionIsActvie(param);
}
