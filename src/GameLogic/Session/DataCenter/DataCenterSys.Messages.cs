using net;

namespace Q9Game;

public sealed partial class DataCenterSys
{
    /// <summary>Takes in the parts of the player's state that have come.</summary>
    /// <param name="isDirty">They have changed since the login.</param>
    public void ProcessRoleData(CSRoleData roleData, bool isDirty) => m_curPlayerData?.Update(roleData, isDirty);

    private static void RoleScreenInfoReq() => GameClient.Instance.Ask<CSUpdateScreenRatioReq, CSUpdateScreenRatioRes>(
        static req => (req.Width, req.Height) = (UISys.ScreenWidth, UISys.ScreenHeight));

    private static void HandleNotifyWorldTip(CSBroadcastNotifyRes msg)
    {
        if (msg.Msg.Length > 0 || msg.BroadID != 0) GameEvent.Get<ICommUI>().ShowGameWorldTip(msg);
    }
}
