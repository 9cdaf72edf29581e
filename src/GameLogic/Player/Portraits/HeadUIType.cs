namespace Q9Game;

/// <summary>Tabs of the head settings, in their order.</summary>
public enum HeadUIType
{
    Head_IconPage = 0,
    head_BorderPage = 1,
    Chat_IconPage = 2,
    Title_IconPage = 3,
}

/// <summary>How a head or frame is unlocked. Titles use only <see cref="Currency"/>, which means an item there.</summary>
public enum HeadActiveType
{
    Default = 0,
    Currency = 1,
    Item = 2,
    Fashion = 3,
}
