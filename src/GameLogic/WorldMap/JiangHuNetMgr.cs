/*
 * Translates between the messages of the server and the objects of the map. Init registers the
 * handlers, which hand replies and pushes on to JiangHuSys, its actor and data managers, or the UI
 * events, and keep no state here. Requests sent one way get no handler at the call; where an
 * answer is expected, it arrives through the handlers of Init, as with the details of a player.
 * Replies about entering the map go through ListenToEntry, so that a failure leads to offline
 * mode.
 */
using System.Numerics;
using net;
using ProtoBase;

namespace Q9Game;

/// <summary>Sends the requests of the world map, by methods with "Req" in their names, and handles the replies and pushes about its players.</summary>
public sealed class JiangHuNetMgr : DataCenterModule<JiangHuNetMgr>, ILoginData
{
    private static GameClient Client => GameClient.Instance;

    private static JiangHuSys Map => JiangHuSys.Instance;

    public override void Init()
    {
        // Entry takes two steps, the entry itself and the report that the scene has loaded. A
        // failure of either ends in the same fallback.
        ListenToEntry<CSEnterJiangHuMapRes>(static res => Map.EnterJiangHuMapSuccess(res));
        ListenToEntry<CSMapSceneLoadedRes>(static _ => Map.OnMapSceneLoadedSuccess());
        Client.Listen<CSQuitJiangHuMapRes>(static _ => Map.OnQuitReply());
        Client.Listen<CSMapNotifyActorEnterView>(static push => EnterView(push.ActorData));
        Client.Listen<CSMapNotifyActorEnterViewMini>(static push => EnterView(push.ActorData));
        Client.Listen<CSMapNotifyActorLeaveView>(static push =>
        {
            foreach (var gid in push.ActorGID)
                Map.JiangHuActorMgr.ExitOneActor(gid);
        });
        // A move of an actor that isn't known around the hero is dropped.
        Client.Listen<CSMapNotifyActorMoveRes>(static push => Map.JiangHuActorMgr.GetAroundActor(push.ActorGID)?.FollowServerPath(push.MoveData));
        Client.Listen<CSMapNotifyPlayerActorData>(static push => Map.JiangHuActorMgr.OnNotifyPlayerActorData(push.ActorData));
        Client.Listen<CSGlobalWorldRoleDetailRes>(static res => Map.JiangHuActorMgr.OnRoleDetail(res.RoleData));
        Client.Listen<CSNotifyMapSendGif>(static push => GameEvent.Get<IJiangHuUI>().UpdateEmojisData(push.ActorGID, push.GifID));
        // The data manager stores this message itself instead of copying its fields, so it has to
        // be given a copy of its own.
        Client.ListenWithCopy<CSNotifyMapBianShenData>(static push => Map.JiangHuDataMgr.RefreshBianShenData(push));
        Client.Listen<CSNotifyMapBianShenBroadcast>(static push => Map.JiangHuActorMgr.OnFreshPlayerBianShenType(push));
    }

    public void OnLoginData() => Map.OnReconnected();

    public void OnEnterJiangHuMapReq() => Client.SendOneWay<CSEnterJiangHuMapReq>();

    public void OnMapSceneLoadReq(uint mapId) => Client.SendOneWay<CSMapSceneLoadedReq>(req => req.MapGID = (int)mapId);

    public void OnExitJiangHuMapReq() => Client.SendOneWay<CSQuitJiangHuMapReq>();

    public void OnMapActorMoveReq(uint actorGID, Vector2 from, Vector2 to) => Client.SendOneWay<CSMapActorMoveReq>(req =>
    {
        var start = JiangHuMapUtils.ToWire(from);
        var end = JiangHuMapUtils.ToWire(to);
        req.ActorGID = actorGID;
        // Forward is the whole way in hundredths, not a unit vector. From (1.5, 2) to (3, 2.25),
        // CurrPos is (150, 200) and Forward (150, 25). The path holds just the end (300, 225), as
        // the start is already in CurrPos.
        req.MoveData = new() { CurrPos = start, Forward = new() { x = end.x - start.x, y = end.y - start.y }, MoveType = JiangHuMapUtils.MoveAlongPath };
        req.MoveData.MoveParam.PathParam = new() { PathWayPt = [end] };
    });

    /// <summary>
    /// Both flags go out together, so a caller who changes one must pass the current value of the
    /// other. Offline nothing is sent.
    /// </summary>
    public void OnSetIsShowHorseInMapReq(bool isShowHorse, bool isShowPet)
    {
        if (Map.GetNetMode() == JiangHuNetMode.OFFLINE)
            return;

        Client.SendOneWay<CSSetIsShowHorseInMapReq>(req => (req.IsShowHorse, req.IsShowPet) = ((byte)(isShowHorse ? 1 : 0), (byte)(isShowPet ? 1 : 0)));
    }

    /// <summary>
    /// Draws nothing itself: an emoji appears on a figure when the CSNotifyMapSendGif push with
    /// that actor's id arrives.
    /// </summary>
    public void JiangHuEmojisSendReq(int emojisId) => Client.SendRequest<CSMapSendGifReq, CSMapSendGifRes>(req => req.GifID = emojisId);

    public void OnPlayerBianShenReq(uint bianShenType) => Client.SendRequest<CSMapBianShenReq, CSMapBianShenRes>(req => req.BianShenType = (int)bianShenType);

    /// <summary>
    /// The answer comes as CSGlobalWorldRoleDetailRes to the handler in Init, which passes it to
    /// the actor manager.
    /// </summary>
    public void OnReqPlayerDetailInfo(ulong roleID, uint worldId) =>
        Client.SendOneWay<CSGlobalWorldRoleDetailReq>(req => (req.RoleID, req.WorldID) = (roleID, worldId));

    private static void EnterView(IEnumerable<CSMapActorData> actors)
    {
        foreach (var actor in actors)
            Map.EnterOneMapActor(new(actor), isSelf: false);
    }

    /// <summary>Handles a reply to a request for entry. If that has failed in any way, the hero stays on the map offline.</summary>
    private static void ListenToEntry<T>(Action<T> onSuccess) where T : ProtoBaseMessage =>
        Client.RegCmdHandle(Command<T>.Id, GameClient.WithErrorMessages(onSuccess, onFailed: static () => Map.EnterJiangHuMapFail()));
}
