namespace Q9Game;

/// <summary>The building on the world map that opens the bounties.</summary>
public sealed class JiangHuBountyItem : JiangHuSpecialItemBase
{
    protected override bool IsRed => BountyDataMgr.Instance.isRedPoint();

    protected override int[] Events => [IJiangHuUI_Event.OnBountyDataChange, ICommUI_Event.OnActivityOpenChg];

    protected override void Open() => GameEvent.Get<IBountyUI>().ShowBountyMainUI();
}
