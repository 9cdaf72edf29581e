/*
 * Selects the body of a relay package; CloseReq must stay highest, as it sizes RelayPkgCodec's
 * cache.
 */
namespace BattleCore;

/// <summary>Type of a relay package.</summary>
public enum RelayCmd : byte
{
    LoginRoomReq = 1,
    LoginRoomRes = 2,
    SyncFrameDataReq = 3,
    BroadcastFrameData = 4,
    ReadyBattleReq = 6,
    ReadyBattleRes = 7,
    DebugLoginReq = 8,
    NotifyNeedReReady = 9,
    CloseReq = 10,
}
