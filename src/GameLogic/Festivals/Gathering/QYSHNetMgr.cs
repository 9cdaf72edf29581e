/*
 * Stores the gathering's server pushes in QYSHDataMgr and sends the player's requests. Init
 * registers the listeners: reward tables are stored without an event, while progress, claims and
 * parameters are stored and then announced through IQYSHUI, so that listening pages can read the
 * data manager again. Of the request methods, only the scratch draw passes a handler for its
 * answer, because the drawn cards must be matched with the slots they were requested for.
 */
using net;
using ProtoBase;

namespace Q9Game;

/// <summary>Talks with the server about the gathering of heroes.</summary>
public sealed class QYSHNetMgr : DataCenterModule<QYSHNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    private static QYSHDataMgr Data => QYSHDataMgr.Instance;

    private static IQYSHUI Events => GameEvent.Get<IQYSHUI>();

    public override void Init()
    {
        // The listeners up to the sign table raise no event here, so an open page shows a new
        // table at its next refresh.
        Client.ListenWithCopy<CSSendGlobalRepairProgressCfg>(static push => Data.Stages = [.. push.RepairStageCfgData]);
        Client.ListenWithCopy<CSSendSelfRepairProgressCfg>(static push => Data.OwnTiers = [.. push.SelfRepairCfgData]);
        Client.ListenWithCopy<CSSendScratchTicketCfg>(static push => Data.Cards = [.. push.ScratchCardCfgData]);
        Client.ListenWithCopy<CSSendScratchTicketChargeCfg>(
            static push => Data.ChargeTiers = [.. push.ScratchTicketChargeCfgData]);
        // Merged by Cnt rather than replaced: a box missing from this push stays, and one with a
        // known Cnt is overwritten.
        Client.ListenWithCopy<CSSendScratchTicketCntCfg>(static push => Data.UpdateQYSHScratchTicketCntCfg(push));
        Client.ListenWithCopy<CSSendGatheringOfHeroesGiftCfg>(static push => Data.Gifts = [.. push.GiftData]);
        Client.ListenWithCopy<CSSendGatheringOfHeroesSignCfg>(static push => Data.SignDays = [.. push.SignCfgData]);
        StoreAndNotify<CSSendGlobalDrawOfHeroesPrg>(static push => Data.CurProgress = push.CurProgress, static () => Events.OnQYSHPictureDataChanged());
        StoreAndNotify<CSSendDrawOfHeroesData>(static push => Data.Picture = push, static () => Events.OnQYSHPictureDataChanged());
        // Replaces the scratch totals, but updates only those claim marks that the push contains.
        StoreAndNotify<CSSendScratchTicketData>(static push => Data.UpdateQYSHScratchTicketData(push), static () => Events.OnQYSHGuaGuaLeDataChanged());
        // Raises the scratch card event because the ticket's item id is one of these parameters;
        // until it arrives, the ticket count reads as 0.
        StoreAndNotify<CSSendGatheringOfHeroesParamCfg>(static push => Data.UpdateQYSHParamCfg(push), static () => Events.OnQYSHGuaGuaLeDataChanged());
        StoreAndNotify<CSSendGatheringOfHeroesGiftData>(static push => Data.UpdateQYSHGiftData(push), static () => Events.OnQYSHGiftDataChanged());
        StoreAndNotify<CSSendGatheringOfHeroesSignData>(
            static push => Data.Signed = [.. push.SignData], static () => Events.OnQYSHSignDataChanged());
    }

    public void RequestTopThree() => PlayerRankNetMgr.Instance.PlayerRankReq(QYSHDataMgr.Board, RankPodium.Places);

    public void CommitDrawFragmentReq(uint count) => Client.SendRequest<CSCommitDrawFragmentReq, CSCommitDrawFragmentRes>(req => req.DrawFragmentCnt = count);

    public void GetUseDrawFragmentCntAwardReq(int stage) =>
        Client.Claim<CSGetSelfDrawFragmentAwardReq, CSGetSelfDrawFragmentAwardRes>(req => req.Stage = stage);

    public void GetGlobalDrawFragmentAwardReq(int stage) =>
        Client.Claim<CSGetGlobalDrawFragmentAwardReq, CSGetGlobalDrawFragmentAwardRes>(req => req.Stage = stage);

    /// <param name="slots">The slots to draw a card for.</param>
    public void UseScratchCardReq(uint[] slots, bool isOneKey) => Client.SendRequest<CSUseScratchCardReq, CSUseScratchCardRes>(
        req => req.UseCnt = (uint)slots.Length,
        res => Data.UpdateQYSHScratchTicketAwardData(ProtoUtil.Copy(res)!, slots, isOneKey));

    /// <summary>
    /// The sum names the tier to claim, as listed in ChargeMoney; it is not the amount that the
    /// player has paid.
    /// </summary>
    public void ScratchTicketChargeAwardReq(uint money) =>
        Client.Claim<CSScratchTicketChargeAwardReq, CSScratchTicketChargeAwardRes>(req => req.TotalChargeMoney = money);

    /// <summary>
    /// The count is the box's Cnt, not the number of tickets used: with 12 used, the box for 10 is
    /// claimed with 10.
    /// </summary>
    public void ScratchCardCntAwardReq(uint count) => Client.Claim<CSScratchCardCntAwardReq, CSScratchCardCntAwardRes>(req => req.Cnt = count);

    public void GatheringOfHeroesBuyGiftReq(int giftId) =>
        Client.Claim<CSGatheringOfHeroesBuyGiftReq, CSGatheringOfHeroesBuyGiftRes>(req => req.GiftID = giftId);

    /// <summary>
    /// Also sent for days that can't be claimed yet, as the sign page leaves the refusal to the
    /// server.
    /// </summary>
    public void GatheringOfHeroesSignReq(int day) => Client.Claim<CSGatheringOfHeroesSignReq, CSGatheringOfHeroesSignRes>(req => req.Day = day);

    private static void StoreAndNotify<T>(Action<T> store, Action notify) where T : class, ProtoBaseMessage, new() =>
        Client.ListenWithCopy<T>(push =>
        {
            // Must run before the event, since handlers take the values from QYSHDataMgr and would
            // otherwise draw the old ones.
            store(push);
            notify();
        });
}
