namespace ZorGame;

/// <summary>Source of a loaded asset.</summary>
public enum LoadFromType
{
    FROM_INVALD = 0,
    FROM_ASSETBUNDLE = 1,

    /// <summary>The files that come with the program.</summary>
    FROM_RESOURCE = 2,
}
