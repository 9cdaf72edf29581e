using System.Runtime.InteropServices;
using Engine;
using net;

namespace Q9Game;

/// <summary>Handles general pushes about the player, reports the device, and buys bag space.</summary>
public sealed partial class DataCenterSys
{
    /// <summary>Seconds for which the screen's shape must stay the same before it is reported.</summary>
    private const float c_resizeTime = 1;

    private GameTimer? m_resizeTimer;

    /// <summary>Updates the player's data with the parts that the record contains.</summary>
    /// <param name="isDirty">False for the data of a login, true for a later change.</param>
    public void ProcessRoleData(CSRoleData roleData, bool isDirty) => m_curPlayerData?.Update(roleData, isDirty);

    /// <summary>Buys bag space. The new size arrives as a push.</summary>
    public void ExpandBagReq() => GameClient.Instance.SendRequest<CSBuyBagSizeReq, CSBuyBagSizeRes>();

    /// <summary>Reports the device's properties to the server, once per installation.</summary>
    private static void ExportMobileParameterReq()
    {
        var flags = ClientSaveData.Instance.GetSaveData<CommFlagSaveData>();
        if (!DZorLib.IsSDKVersion() || flags.Lgoin_IsFirstExportDeviceInfo != 0)
            return;

        flags.Lgoin_IsFirstExportDeviceInfo = 1;
        flags.Save();
        var pkg = ProtoUtil.BuildCSMsg(Command<CSReportMobileParameter>.Id);
        var device = pkg.Body.ReportMobileParameter;
        device.OS = RuntimeInformation.OSDescription;
        device.DeviceName = Environment.MachineName;
        device.DeviceModel = App.DeviceModel;
        device.ProcessorType = App.ProcessorName;
        device.SupportsETC1 = Has(TextureFormats.Etc1);
        device.SupportsETC2 = Has(TextureFormats.Etc2);
        device.SupportsASTC = Has(TextureFormats.Astc);
        device.SupportsPVRTC = Has(TextureFormats.Pvrtc);
        device.SupportsDXT1 = Has(TextureFormats.Dxt1);
        GameClient.Instance.SendCSMsg(pkg, pkg.Head.Cmd, null, needShowWaitUI: false);

        static byte Has(TextureFormats format) => Convert.ToByte(GraphicsInfo.Formats.HasFlag(format));
    }

    /// <summary>Reports the screen's new shape a little later, unless it changes again: battles are set up for what the player sees.</summary>
    public void OnScreenResized()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_resizeTimer);
        m_resizeTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer(nameof(OnScreenResized), c_resizeTime, () =>
        {
            if (m_curPlayerData is not null)
                RoleScreenInfoReq(needShowWaitUI: false);
        });
    }

    private static void RoleScreenInfoReq(bool needShowWaitUI = true) => GameClient.Instance.SendRequest<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>(
        static req => (req.Width, req.Height) = (UISys.ScreenWidth, UISys.ScreenHeight), needShowWaitUI: needShowWaitUI);

    private static void HandleNotifyWorldTip(CSBroadcastNotifyRes msg)
    {
        if (msg.Msg.Length > 0 || msg.BroadID != 0)
            GameEvent.Get<ICommUI>().ShowGameWorldTip(msg);
    }
}
