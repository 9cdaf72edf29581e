using System.Runtime.InteropServices;
using Engine;
using net;

namespace Q9Game;

/// <summary>Hands on what the server tells of the player, and buys room in the bag.</summary>
public sealed partial class DataCenterSys
{
    /// <summary>Takes in the parts of the player's state that have come.</summary>
    /// <param name="isDirty">They have changed since the login.</param>
    public void ProcessRoleData(CSRoleData roleData, bool isDirty) => m_curPlayerData?.Update(roleData, isDirty);

    /// <summary>Buys room in the bag; its new size comes as a push.</summary>
    public void ExpandBagReq() => GameClient.Instance.Ask<CSBuyBagSizeReq, CSBuyBagSizeRes>();

    /// <summary>Tells the channel's server once what the device is.</summary>
    private static void ExportMobileParameterReq()
    {
        var flags = ClientSaveData.Instance.GetSaveData<CommFlagSaveData>();
        if (!DZorLib.IsSDKVersion() || flags.Lgoin_IsFirstExportDeviceInfo != 0) return;
        flags.Lgoin_IsFirstExportDeviceInfo = 1;
        flags.Save();
        var pkg = ProtoUtil.BuildCSMsg(Command<CSReportMobileParameter>.Id);
        var device = pkg.Body.ReportMobileParameter;
        (device.OS, device.DeviceName, device.DeviceModel) = (RuntimeInformation.OSDescription, Environment.MachineName, App.DeviceModel);
        (device.ProcessorType, device.SupportsETC1, device.SupportsETC2) = (App.ProcessorName, Has(TextureFormats.Etc1), Has(TextureFormats.Etc2));
        (device.SupportsASTC, device.SupportsPVRTC, device.SupportsDXT1) = (Has(TextureFormats.Astc), Has(TextureFormats.Pvrtc), Has(TextureFormats.Dxt1));
        GameClient.Instance.SendCSMsg(pkg, pkg.Head.Cmd, null, false);

        static byte Has(TextureFormats format) => Convert.ToByte(GraphicsInfo.Formats.HasFlag(format));
    }

    private static void RoleScreenInfoReq() => GameClient.Instance.Ask<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>(
        static req => (req.Width, req.Height) = (UISys.ScreenWidth, UISys.ScreenHeight));

    private static void HandleNotifyWorldTip(CSBroadcastNotifyRes msg)
    {
        const byte worldBossNews = 4;
        if (msg.Msg.Length == 0 && msg.BroadID == 0) return;
        if (msg.Type == worldBossNews) WorldBossDataMgr.Instance.HandBossEvent(msg);
        GameEvent.Get<ICommUI>().ShowGameWorldTip(msg);
    }
}
