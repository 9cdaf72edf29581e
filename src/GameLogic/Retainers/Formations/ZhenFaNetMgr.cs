/*
 * Connects formations to the server in both directions. Init passes the incoming notifications to
 * ZhenFaDataMgr, and the request methods fill a message and hand it to SendWithTip. The response
 * callback only shows a tip and ignores the message it gets, so the stored formations and scrolls
 * are updated by the notifications, not by the responses.
 */
using net;
using ProtoBase;
using ResDef;

namespace Q9Game;

/// <summary>Sends the requests for formations and receives their data.</summary>
public sealed class ZhenFaNetMgr : DataCenterModule<ZhenFaNetMgr>
{
    public override void Init()
    {
        var data = ZhenFaDataMgr.Instance;
        GameClient.Instance.ListenWithCopy<CSNotifyZhenFaData>(data.UpdateZhenFaData);
        GameClient.Instance.ListenWithCopy<CSNotifyVolumeData>(data.UpdateVolumeData);
        GameClient.Instance.Listen<CSNotifyVolumeChipData>(data.UpdateVolumeChipData);
        // Registers a getter rather than a number, so each call reads the chip count that
        // ZhenFaDataMgr holds at that moment.
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_VOLUME_CHIP, () => data.VolumeChip);
    }

    public void ZhenFaActivateReq(uint id) =>
        SendWithTip<CSZhenFaActivateReq, CSZhenFaActivateRes>(req => req.ZhanFaID = id, TextDefine.ID_TIPS_ZHENFA_UNLOCKED);

    public void ZhenFaInsetReq(uint id, int slot) =>
        SendWithTip<CSZhenFaInsetReq, CSZhenFaInsetRes>(req => (req.ZhanFaID, req.Slot) = (id, slot), TextDefine.ID_TIPS_ZHENFA_INLAID);

    public void ZhenFaEnhanceReq(uint id) =>
        SendWithTip<CSZhenFaEnhanceReq, CSZhenFaEnhanceRes>(req => req.ZhanFaID = id, TextDefine.ID_TIPS_ZHENFA_LEVEL_GAINED);

    public void ZhenFaAutoInsetReq(uint id) =>
        SendWithTip<CSZhenFaAutoInsetReq, CSZhenFaAutoInsetRes>(req => req.ZhanFaID = id, TextDefine.ID_TIPS_ZHENFA_INLAID);

    public void ZhenFaWakeUpReq(uint id) => SendWithTip<CSZhenFaWakeUpReq, CSZhenFaWakeUpRes>(req => req.ZhanFaID = id, TextDefine.ID_TIPS_ZHENFA_AWAKENED);

    public void ZhenFaComposeReq(uint id, int slot, uint volumeId) => SendWithTip<CSZhenFaComposeReq, CSZhenFaComposeRes>(req =>
    {
        req.ZhanFaID = id;
        req.Slot = slot;
        req.VolumeID = volumeId;
    }, TextDefine.ID_TIPS_ZHENFA_COMBINED);

    /// <summary>
    /// Each entry carries a scroll ID and the total to decompose. The spread builds a new
    /// collection for the request, but its elements are the caller's own entry objects.
    /// </summary>
    public void ZhenFaDecomposeReq(CSDecomposeEntry[] volumes) =>
        SendWithTip<CSZhenFaDecomposeReq, CSZhenFaDecomposeRes>(
            req => req.DecomposeList = [.. volumes], TextDefine.ID_TIPS_ZHENFA_SALVAGED);

    /// <summary>Sends a request, and shows a tip when it succeeds.</summary>
    private static void SendWithTip<TReq, TRes>(Action<TReq> fill, TextDefine success) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage =>
        GameClient.Instance.SendRequest<TReq, TRes>(fill, _ => UISys.Mgr.ShowTipMsg(success));
}
