using net;

namespace Q9Game;

/// <summary>Messages of the lucky week's card.</summary>
public sealed partial class WelfareNetMgr
{
    public void ChangeLuckyWeekCardReq(uint day, uint bootyId) =>
        Client.SendRequest<CSChangeLuckyWeekCardReq, CSChangeLuckyWeekCardRes>(req => (req.Day, req.BootyID) = (day, bootyId));

    public void LuckyWeekCardAwardReq(int day) => Client.Claim<CSLuckyWeekCardAwardReq, CSLuckyWeekCardAwardRes>(req => req.Day = day);

    /// <summary>Reports that the player has opened the window, which clears its red dot.</summary>
    public void ClickLuckyWeekReq() =>
        Client.SendRequest<CSClickLuckyWeekReq, CSClickLuckyWeekRes>(static req => req.Reserve = 1, static _ => Data.UpdateClickState());

    private static void ListenToLuckyWeek()
    {
        Client.ListenWithCopy<CSNotifyLuckyWeekCardCfg>(Data.UpdateLuckyWeekCardCfg);
        Client.ListenWithCopy<CSNotifyLuckyWeekCardData>(Data.UpdateLuckyWeekCardData);
    }
}
