namespace Q9Game;

/// <summary>The region that a build is made for.</summary>
public enum LocalAreaType
{
    CN = 0,
    TW = 1,
    US = 2,
    INDO = 3,
    TH = 4,
    VN = 5,
    KR = 6,
}
