/*
 * Keeps the channel services' configuration and the award states that the server sends, and
 * answers the service page and its tabs from them. The configuration has to arrive first: award
 * entries are filtered by the current channel's id, which is looked up in it, and they are not
 * filtered again when a later configuration comes. New awards raise refresh events; logout empties
 * both stores.
 */
using net;

namespace Q9Game;

/// <summary>The services of the current channel and the state of their rewards.</summary>
public sealed class MiniGameActivityDataMgr : BaseLogicSys<MiniGameActivityDataMgr>
{
    private CSNotifyChannelServiceCfg m_cfg = new();
    private List<CSChannelServiceAwardEntry> m_awards = [];

    public override void OnRoleLogout()
    {
        m_cfg = new();
        m_awards = [];
    }

    public void UpdateChannelServiceCfg(CSNotifyChannelServiceCfg cfg) => m_cfg = cfg;

    public void UpdateChannelServiceData(CSNotifyChannelServiceData data)
    {
        var channel = GetCurChannelId();
        m_awards = [.. data.AwardList.Where(award => award.ID == channel)];
        var events = GameEvent.Get<IMiniGameActivityUI>();
        // Distinct raises each event once, even if two awards share a type. An award without a
        // configured service gives null, which matches no branch.
        foreach (var type in m_awards.Select(award => GetBootyCfgEntryByServiceNo(award.ServiceNO)?.FunctionType).Distinct())
        {
            if (type == (uint)ChannelFunctionType.CHANNELFUNCTION_TYPE_SHARE)
                events.RefreshShareActivityRed();
            else if (type == (uint)ChannelFunctionType.CHANNELFUNCTION_TYPE_COLLECT)
                events.RefreshCollectActivityRed();
            else if (type == (uint)ChannelFunctionType.CHANNELFUNCTION_TYPE_SUBSCRIBE)
                events.RefreshSubscribeActivityRed();
        }
    }

    /// <summary>The server's id of the current channel; 0 if it doesn't know the channel.</summary>
    public uint GetCurChannelId() =>
        m_cfg.CfgList.LastOrDefault(static channel => channel.ChannelName == BaseConfigInfo.PlatformName)?.ID ?? 0;

    public List<CSChannelServiceBootyCfgEntry> GetChannelServiceCfgList()
    {
        var channel = GetCurChannelId();
        return [.. m_cfg.BootyCfgList.Where(service => service.ID == channel)];
    }

    /// <summary>
    /// Searches the current channel's services alone, so an equal number in another channel isn't
    /// found.
    /// </summary>
    public CSChannelServiceBootyCfgEntry? GetBootyCfgEntryByServiceNo(uint serviceNo) =>
        GetChannelServiceCfgList().Find(service => service.ServiceNO == serviceNo);

    public CSChannelServiceBootyCfgEntry? GetBootyCfgEntryByType(ChannelFunctionType functionType) =>
        GetChannelServiceCfgList().Find(service => service.FunctionType == (uint)functionType);

    /// <summary>
    /// Goes from the type to its service and from there to the award by ServiceNO; if either is
    /// missing, the result is NoReached.
    /// </summary>
    public ChannelServiceAwardState GetChannelServiceAwardState(ChannelFunctionType functionType) =>
        GetBootyCfgEntryByType(functionType) is { } service && m_awards.Find(award => award.ServiceNO == service.ServiceNO) is { } award
            ? (ChannelServiceAwardState)award.State
            : ChannelServiceAwardState.NoReached;
}
