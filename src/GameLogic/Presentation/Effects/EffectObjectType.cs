namespace Q9Game;

/// <summary>How an effect is updated every frame.</summary>
public enum EffectObjectType
{
    WorldPosType = 0, // stays at its position
    FollowType = 1,
    LineRender = 3, // follows a position and draws a line from it
}
