/*
 * Says why BattleClient entered StatusFinish; Close resets it to NoReason.
 */
namespace BattleCore;

public enum BattleClientFinishReason
{
    NoReason = 0,
    SvrRoomStatusFinish = 1,
    SvrRoomReadyError = 2,
}
