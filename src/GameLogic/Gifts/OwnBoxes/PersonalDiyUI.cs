namespace Q9Game;

/// <summary>Sells packs for money whose contents the player chooses.</summary>
public sealed class PersonalDiyUI() : DiyWindow(Data.PersonalGifts)
{
    protected override int[] Events => [IWelfareUI_Event.UpdatePeraonalGift, IShopLogicEvent_Event.OnShopDataChange];

    protected override void BindMemberProperty() =>
        this.OnVideoWatched(static id => Data.PersonalGifts.Packs.Any(pack => pack.GiftID == id && pack.Price == 0), PersonalGifts.GetFreeReq);
}
