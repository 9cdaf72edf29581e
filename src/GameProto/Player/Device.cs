/*
 * Reports the player's network type and hardware to the server.
 */
namespace net;

[Message(2016)]
public partial class CSSendNetworkTypeReq
{
    public byte NetworkType; // 1: Wi-Fi or LAN, 2: carrier data, 0: none
}

[Message(11810)]
public partial class CSReportMobileParameter
{
    [Text(256)] public string OS, DeviceName, DeviceModel, ProcessorType;
    /// <summary>
    /// One flag for each texture compression format, because a graphics chip can support several at
    /// once.
    /// </summary>
    public byte SupportsETC1, SupportsETC2, SupportsASTC, SupportsATC, SupportsPVRTC, SupportsDXT1;
}
