using net;
using ResDef;

namespace Q9Game;

/// <summary>Whether the player can draw from a red packet, or why not.</summary>
public enum RedBagReceivedState
{
    CanReceive = 0,
    HasReceived = 1,
    NoHaveCount = 2,
    OutTime = 3,
}

/// <summary>
/// Red packets: those that the player can send, and those in the world channel, from which all players can draw. RedBagID is the id of a kind,
/// RedBagGID that of a single packet.
/// </summary>
public sealed class RedBagDataMgr : BaseLogicSys<RedBagDataMgr>
{
    private const ActivityType c_activity = ActivityType.ACTIVITY_TYPE_REDBAG_ACT;
    private const CS_CHAT_TYPE c_channel = CS_CHAT_TYPE.CS_CHAT_WORLD;
    /// <summary>Values of <see cref="CSRedBagContentEntry.RedBagBootyType"/>: a packet contains money or items.</summary>
    private const int c_currencyPacket = 1, c_itemPacket = 2;

    private readonly Dictionary<uint, CSGlobalRedBagEntry> m_allGlobalRedBagData = [];
    private readonly Dictionary<uint, CSNotifyActivityRedBagData> m_activityData = [];
    private List<CSCanUseRedBagEntry> m_playerRedBagList = [];
    private bool m_hasClickOpenRedBagSendBtn;

    public CSRedBagBaseEntry[] BaseConfigs { private get; set; } = [];

    public CSRedBagContentEntry[] ContentConfigs { private get; set; } = [];

    public CSActivityRedBagEntry[] ActivityConfigs { private get; set; } = [];

    /// <summary>Time for messages that the client adds itself: never earlier than the last message, so that they come after it.</summary>
    private static uint MessageTime => Math.Max((uint)TimeUtil.GetServerSeconds(), ChatSys.Instance.GetChatData(c_channel).LastOrDefault()?.time ?? 0);

    public override void OnRoleLogout()
    {
        m_playerRedBagList = [];
        BaseConfigs = [];
        ContentConfigs = [];
        ActivityConfigs = [];
        m_activityData.Clear();
        m_allGlobalRedBagData.Clear();
        m_hasClickOpenRedBagSendBtn = false;
    }

    public bool IsOpenInChatType(CS_CHAT_TYPE showType) => showType == c_channel;

    public List<CSCanUseRedBagEntry> GetRedBagList() => m_playerRedBagList;

    public int GetRedBagCount(int redBagId) => m_playerRedBagList.Find(kind => kind.RedBagID == redBagId)?.RedBagCnt ?? 0;

    public string GetRedBagBless(int redBagId) => GetRedBagBaseConfig(redBagId)?.RedBagBenediction ?? "";

    public ItemConfigData? GetRedBagItemConfig(int redBagId) =>
        GetRedBagBaseConfig(redBagId) is { } cfg ? ItemConfigData.GetItemConifgData(cfg.RedBagItemID) : null;

    public CSActivityRedBagEntry? GetActivityRedBagConfig(ActivityType activityType) =>
        ActivityDataMgr.Instance.GetActivityEntry(activityType) is { } open ? Array.Find(ActivityConfigs, cfg => cfg.ActID == open.ActivityID) : null;

    public int GetRedBagCountByActivityType(ActivityType activityType) => GetRedBagCount(GetActivityRedBagConfig(activityType)?.RedBagID ?? 0);

    /// <summary>Amount that the player has topped up during the holiday, minus what has already earned packets.</summary>
    public int GetHasChargeNum(ActivityType activityType) =>
        ActivityDataMgr.Instance.GetActivityEntry(activityType) is { } open && m_activityData.TryGetValue((uint)open.ActivityID, out var data)
            ? Math.Max(0, HolidayActDataMgr.Instance.TopUps.CurCumuMoneyNum - data.CumuMoneyNum)
            : 0;

    public int CanGetRedBagNum() => m_allGlobalRedBagData.Keys.Count(gid => GetRedBagReceivedState(gid) == RedBagReceivedState.CanReceive);

    /// <summary>
    /// Whether the button for sending has a red dot: the player has packets, and hasn't opened their window today. The first call with packets
    /// counts as a view, so the red dot first shows on the next day.
    /// </summary>
    public bool IsShowSendBtnRed()
    {
        if (GetRedBagCountByActivityType(c_activity) == 0)
            return false;

        if (!ActivitySeen.WasEverViewed(c_activity))
            ActivitySeen.MarkViewed(c_activity);

        return !m_hasClickOpenRedBagSendBtn && !ActivitySeen.WasViewedToday(c_activity);
    }

    public void ClickSenRedBagBtn()
    {
        m_hasClickOpenRedBagSendBtn = true;
        ActivitySeen.MarkViewed(c_activity);
        NotifyChanged();
    }

    public CSGlobalRedBagEntry? GetGlobalRedBagData(uint redBagGid) => m_allGlobalRedBagData.GetValueOrDefault(redBagGid);

    /// <summary>Whether the player can draw from a packet. One without data yet counts as available, since the server checks it.</summary>
    public RedBagReceivedState GetRedBagReceivedState(uint redBagGid) => GetGlobalRedBagData(redBagGid) switch
    {
        null => RedBagReceivedState.CanReceive,
        var packet when packet.DrawRedBagCnt >= packet.RedBagCnt => RedBagReceivedState.NoHaveCount,
        var packet when packet.ExpireTime < TimeUtil.GetServerSeconds() => RedBagReceivedState.OutTime,
        var packet when packet.DrawRedBagList.Any(static draw => ActorHelper.IsSelfRoleId(draw.ShowData.RoleID)) => RedBagReceivedState.HasReceived,
        _ => RedBagReceivedState.CanReceive,
    };

    /// <summary>The newest packet from which the player can draw; 0 if there is none.</summary>
    public uint GetFirstCanReceiveRedBagGid() => ChatSys.Instance.GetChatData(c_channel)
        .FindLast(message => message.redBagGid != 0 && GetRedBagReceivedState(message.redBagGid) == RedBagReceivedState.CanReceive)?.redBagGid ?? 0;

    public void ReceiveLatestValidRedBag()
    {
        if (GetFirstCanReceiveRedBagGid() is not 0 and var gid)
            OpenPacket(gid);
    }

    /// <summary>Draws from a packet, or shows who has drawn if the player can't.</summary>
    public void OpenPacket(uint redBagGid)
    {
        switch (GetRedBagReceivedState(redBagGid))
        {
            case RedBagReceivedState.CanReceive:
                RedBagNetMgr.Instance.ReqDrawRedBagReq(redBagGid);
                break;
            case RedBagReceivedState.OutTime:
                UISys.Mgr.ShowTipMsg(
                    TextDefine.ID_TIPS_RED_PACKET_EXPIRED_SINCE,
                    (TimeUtil.GetServerSeconds() - GetGlobalRedBagData(redBagGid)!.ExpireTime) / TimeUtil.HourSeconds);
                break;
            default:
                RedBagNetMgr.Instance.ReqQueryRedBag(redBagGid);
                UISys.Mgr.ShowWindowAsync<RedBagOpenUI>(window => window.Init(redBagGid));
                break;
        }
    }

    /// <summary>Whether this is the best draw of an emptied packet: the highest amount of money, or the first of the best item.</summary>
    public bool IsLuckiest(CSGlobalRedBagEntry packet, CSGlobalDrawRedBagEntry draw)
    {
        if (packet.DrawRedBagCnt < packet.RedBagCnt || Array.Find(ContentConfigs, cfg => cfg.RedBagID == packet.RedBagID) is not { } content)
            return false;

        if (content.RedBagBootyType == c_currencyPacket)
            return draw.DrawItemCnt == packet.DrawRedBagList.Max(static other => other.DrawItemCnt);

        if (content.RedBagBootyType != c_itemPacket)
            return false;

        var lucky = packet.DrawRedBagList.Where(other => other.DrawItemID == content.BestLuck);
        return draw == lucky.OrderBy(static other => (-other.DrawItemCnt, other.DrawTime)).FirstOrDefault();
    }

    public void UpdateOwnPackets(CSNotifyRedBagDataRes push)
    {
        m_playerRedBagList = push.CanUseRedBagList;
        NotifyChanged();
    }

    public void UpdateActivityData(CSNotifyActivityRedBagData push)
    {
        m_activityData[push.ActivityID] = push;
        NotifyChanged();
    }

    public void AddToGlobalRedBagDataList(CSGlobalRedBagEntry packet)
    {
        m_allGlobalRedBagData[packet.RedBagGID] = ProtoUtil.Copy(packet)!;
        NotifyChanged();
    }

    /// <summary>Adds a packet to the chat, unless it is already there.</summary>
    public void AddPacketToChat(int redBagId, uint redBagGid, uint sendTime, CSMiniRoleBaseShowData sender)
    {
        if (ChatSys.Instance.GetChatData(c_channel).Exists(message => message.redBagGid == redBagGid))
            return;

        AddMessage(sendTime, sender, message => (message.redBagId, message.redBagGid) = (redBagId, redBagGid));
    }

    public void AddDrawToChat(CSNotifyDrawOtherPlayerRedBag push)
    {
        AddNotice(G.R(TextDefine.ID_LABEL_RED_PACKET_OPENED_BY, push.DrawShowData.RoleName));
        if (push.IsDrawFinish == 1)
            AddNotice(G.R(TextDefine.ID_LABEL_RED_PACKET_EMPTY));

        void AddNotice(string text) => AddMessage(MessageTime, push.DrawShowData, message => message.centerContent = text);
    }

    public void AddThanksToChat(CSSendGratitudeRedBagRes push) =>
        AddMessage(MessageTime, push.DrawShowData, static message => message.chatText = G.R(TextDefine.ID_LABEL_RED_PACKET_THANKS));

    private static void NotifyChanged() => GameEvent.Get<IHolidayActUI>().OnRedBagDataChange();

    private static void AddMessage(uint time, CSMiniRoleBaseShowData role, Action<ChatData> fill)
    {
        var message = new ChatData(c_channel, time, ChatBaseData.Of(role), ActorHelper.IsSelfRoleId(role.RoleID));
        fill(message);
        ChatSys.Instance.AddChatData(message);
        NotifyChanged();
    }

    private CSRedBagBaseEntry? GetRedBagBaseConfig(int redBagId) => Array.Find(BaseConfigs, cfg => cfg.RedBagID == redBagId);
}
