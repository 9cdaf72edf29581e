namespace Q9Game;

/// <summary>Building of the world map that opens the tavern, where heroes' cards are drawn.</summary>
public sealed class JiangHuQXLItem : JiangHuSpecialItemBase
{
    protected override bool IsRed => QunYingDataMgr.Instance.HasRedPoint();

    protected override int[] Events =>
    [
        IQunYingLuUI_Event.UpdateQunYingChapeterData,
        IQunYingLuUI_Event.UpdateQunYingBagUI,
        IQunYingLuUI_Event.UpdateTakeCardData,
        IQunYingLuUI_Event.UpdateTakeCardDataByType,
    ];

    protected override void Open() => GameEvent.Get<IQunYingLuUI>().ShowQunYingLuUI(QunYingLuType.eQunYingWine);
}

/// <summary>Building of the world map that opens the pets.</summary>
public sealed class JiangHuPetItem : JiangHuSpecialItemBase
{
    protected override bool IsRed => ChongWuDataMgr.Instance.CheckEntryRed();

    protected override int[] Events => [IChongWuUI_Event.ChongWuDatasUpdate, IShopLogicEvent_Event.OnBuyBoxSrvDataChange];

    protected override void Open() => UIJumpMsg.Instance.JumpUI((uint)UiWindowIdEnum.PetUI, (uint)ChongWuPageTapType.Fight);
}

/// <summary>Building of the world map that opens the magic treasures.</summary>
public sealed class JiangHuFaBaoItem : JiangHuSpecialItemBase
{
    protected override bool IsRed => FaBaoNewDataMgr.Instance.IsFaBaoFuncRedShow();

    protected override int[] Events => [IFaBaoNewUI_Event.FaBaoDataChange, IShopLogicEvent_Event.OnBuyBoxSrvDataChange];

    protected override void Open() => GameEvent.Get<IFaBaoNewUI>().ShowFaBaoNewMainUI(FaBaoNewPageType.FaBaoGe);
}

/// <summary>Building of the world map that opens all exchange shops.</summary>
public sealed class JiangHuShopItem : JiangHuSpecialItemBase
{
    protected override void Open() => GameEvent.Get<IJiangHuUI>().ShowJiangHuShopUI();
}
