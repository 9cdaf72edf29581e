namespace Q9Game;

/// <summary>How an effect is updated every frame.</summary>
public enum EffectObjectType
{
    /// <summary>Stays at its position.</summary>
    WorldPosType = 0,
    FollowType = 1,

    /// <summary>Follows a position and draws a line from it.</summary>
    LineRender = 3,
}
