namespace Q9Game;

/// <summary>Packs that the player puts together and buys for diamonds.</summary>
public sealed class DiamondDiyUI() : DiyWindow(Data.DiamondGifts)
{
    protected override int[] Events => [IWelfareUI_Event.UpdateDiamondGift];

    protected override void OnCreate()
    {
        base.OnCreate();
        Net.DiamondDiyConfigReq();
    }
}
