/*
 * Numbers the shakes from 1 to 6, which CameraMgr.Shake turns into the triggers shake1 to shake6.
 */
namespace Q9Game;

public enum CameraShakeType
{
    eOpenDoor = 1,
    eUnderAtk = 2,
    eCritHit = 3,
    eCritHit2 = 4,
    eCritHit3 = 5,
    eCritHit4 = 6,
}
