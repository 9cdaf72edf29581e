namespace Q9Game;

/// <summary>What an effect does every frame.</summary>
public enum EffectObjectType
{
    /// <summary>Stays where it was put.</summary>
    WorldPosType = 0,
    FollowType = 1,

    /// <summary>Follows a place and casts a line from it.</summary>
    LineRender = 3,
}
