namespace Q9Game;

/// <summary>Sells packs for diamonds whose contents the player chooses.</summary>
public sealed class DiamondDiyUI() : DiyWindow(Data.DiamondGifts)
{
    protected override int[] Events => [IWelfareUI_Event.UpdateDiamondGift];

    protected override void OnCreate()
    {
        base.OnCreate();
        Net.DiamondDiyConfigReq();
    }
}
