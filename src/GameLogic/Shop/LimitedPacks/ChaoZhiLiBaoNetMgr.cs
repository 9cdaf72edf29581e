/*
 * Passes the pack list and the purchase counts to ChaoZhiLiBaoDataMgr and sends purchases in
 * currency.
 */
using net;

namespace Q9Game;

/// <summary>Talks with the server about the limited packs.</summary>
public sealed class ChaoZhiLiBaoNetMgr : DataCenterModule<ChaoZhiLiBaoNetMgr>
{
    public override void Init()
    {
        // Copied because the data manager keeps the entries; from the message below it takes only
        // numbers.
        GameClient.Instance.ListenWithCopy<CSNotifySuperLimitGiftCfg>(ChaoZhiLiBaoDataMgr.Instance.UpdateChaoZhiLiBaoCfgData);
        GameClient.Instance.Listen<CSNotifySuperLimitGiftData>(ChaoZhiLiBaoDataMgr.Instance.UpdateGiftInfoData);
    }

    public void SuperLimitGiftBuyReq(uint tier) => GameClient.Instance.Claim<CSSuperLimitGiftBuyReq, CSSuperLimitGiftBuyRes>(req => req.DangWei = tier);
}
