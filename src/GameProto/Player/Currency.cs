/*
 * Notifies the player of currency amounts, with a message for each kind except the DuoBao values,
 * which come together. The amounts are unsigned apart from ChargeQuota, which can be negative.
 */
namespace net;

[Message(4216)]
public partial class CSNotifyEquipQiHun { public uint EquipQiHun; }

[Message(4037)]
public partial class CSNotifyPlayerSuiJiaoYin { public uint SuiJiaoYin; }

[Message(6121)]
public partial class CSNotifyQiYuanZhenQi { public uint QiYuanZhenQi; }

[Message(6122)]
public partial class CSNotifyQiHunZhenQi { public uint QiHunZhenQi; }

[Message(10144)]
public partial class CSNotifyDuoBaoActPlayerData
{
    /// <summary>
    /// Tickets still to be fetched are counted apart from DuoBaoTicket, so don't show one as the
    /// other.
    /// </summary>
    public uint DuoBaoPoint, DuoBaoTicket, ToFetchDuoBaoTicket;
}

[Message(10274)]
public partial class CSNotifyFeedbackTicketData { public uint FeedbackTicket; }

[Message(2051)]
public partial class CSNotifyChargeQuota { public int ChargeQuota; }
