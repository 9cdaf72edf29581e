/*
 * Turns a ShowPlayerDetail event into a server request by role and world id, and opens
 * PlayerDetailUI with the player built from the reply. The name in the event is not used.
 */
using net;

namespace Q9Game;

/// <summary>Asks for another player's details and shows them.</summary>
public sealed class ChatUIController : IUiController
{
    public void RegUIMessage() => GameEvent.AddListener<ulong, string, uint>(IChatUI_Event.ShowPlayerDetail, static (roleId, _, worldId) =>
        RequestRoleDetail(roleId, worldId, static player => UISys.Mgr.ShowWindowAsync<PlayerDetailUI>(window => window.Init(player))));

    public static void RequestRoleDetail(ulong roleID, uint worldID, Action<OtherPlayerData> callback) =>
        GameClient.Instance.Ask<CSRoleDetailReq, CSRoleDetailRes>(req => (req.RoleID, req.WorldID) = (roleID, worldID), reply =>
        {
            // Filled before the callback runs, so the callback gets complete data; the refresh
            // event afterwards carries the same object.
            var player = new OtherPlayerData();
            player.ProcessRoleData(reply.RoleData);
            callback(player);
            GameEvent.Get<IPPTuTengUI>().RefreshPPTTModel(player);
        });
}
