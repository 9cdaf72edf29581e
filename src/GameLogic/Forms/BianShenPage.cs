/*
 * Keeps the selected type of a page in step with its window and redraws the page for it. A
 * selection arrives through the SetCurSelectBianShen event or, when the page is shown, from the
 * parameter shared by the window. Both ways end in OnSelect, which stores the type and calls
 * RefreshUI, and that calls the subclass's Refresh.
 */
using Engine;

namespace Q9Game;

/// <summary>Base class of pages about the selected transformation. They refresh when the selection, the data, items or currencies change.</summary>
public abstract class BianShenPage : GrowthPage
{
    protected static BianShenData Data => BianShenData.Current;

    protected uint SelectedType { get; private set; }

    protected BianShenInfo? Info => Data.GetBianShenInfo(SelectedType);

    protected override int[] Events => [IBianShenUI_Event.UpdateBianShenData];

    public override void OnPageShowed(int oldShowType, int newShowType) => UpdateSelection();

    /// <summary>Takes over the selection, which another page of the window may have changed.</summary>
    protected void UpdateSelection() => OnSelect(ShareData1 as uint? ?? 0);

    /// <summary>
    /// Raises the event instead of setting SelectedType, so the window and its pages follow the
    /// same selection.
    /// </summary>
    protected static void SelectForm(uint type) => GameEvent.Get<IBianShenUI>().SetCurSelectBianShen(type);

    protected static void RequestActivation(BianShenInfo info)
    {
        if (info.CheckActiveOrLvUpNeedItem)
            BianShenNetMgr.Instance.ActivateBianShenReq(info.BianShenType);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FIREWORKS_ITEM_NOT_ENOUGH);
    }

    protected abstract void Refresh(BianShenInfo info);

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        AddUIEvent<uint>(IBianShenUI_Event.SetCurSelectBianShen, OnSelect);
    }

    /// <summary>
    /// Info is looked up at the click, not at binding, so the action gets the current selection.
    /// Without one the click does nothing.
    /// </summary>
    protected void BindClick(Button button, Action<BianShenInfo> action) => button.Clicked.Add(() =>
    {
        if (Info is { } info)
            action(info);
    });

    /// <summary>
    /// A hidden page draws nothing; it catches up in OnPageShowed.
    /// </summary>
    protected override void RefreshUI()
    {
        if (Visible && Info is { } info)
            Refresh(info);
    }

    private void OnSelect(uint type)
    {
        SelectedType = type;
        RefreshUI();
    }
}
