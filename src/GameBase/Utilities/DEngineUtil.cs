using Engine;

namespace Q9Game;

/// <summary>Small operations that the whole client shares.</summary>
public static class DEngineUtil
{
    /// <summary>From min up to but without max; min when both are the same.</summary>
    public static int RandomRangeInt(int min, int max) => max > min ? Random.Shared.Next(min, max) : min;

    public static float RandomRangeFloat(float min, float max) => min + (Random.Shared.NextSingle() * (max - min));

    public static int GetFrameRate() => EngineLoop.TargetFrameRate;

    public static void SetFrameRate(int rate) => EngineLoop.TargetFrameRate = rate;

    /// <summary>The same number for the same text in every run: what is stored under it must be found again.</summary>
    public static int GetHashCodeByString(string str)
    {
        uint even = 5381, odd = 5381;
        for (var i = 0; i < str.Length && str[i] != 0; i++)
        {
            if (i % 2 == 0) even = (even * 33) ^ str[i];
            else odd = (odd * 33) ^ str[i];
        }

        return (int)(even + (odd * 1566083941));
    }
}
