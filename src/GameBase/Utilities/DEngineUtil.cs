using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>General helper functions.</summary>
public static partial class DEngineUtil
{
    /// <summary>Returns a random integer from min to max (exclusive); min if both are equal.</summary>
    public static int RandomRangeInt(int min, int max) => max > min ? GameRandom.Instance.Next(min, max) : min;

    public static float RandomRangeFloat(float min, float max) => min + (GameRandom.Instance.NextSingle() * (max - min));

    /// <summary>Returns a uniformly distributed random point in a disc.</summary>
    public static Vector2 RandomInsideCircle(float radius) => RandomOnCircle(radius * MathF.Sqrt(GameRandom.Instance.NextSingle()));

    public static Vector2 RandomOnCircle(float radius)
    {
        var (y, x) = MathF.SinCos(RandomRangeFloat(0, MathF.Tau));
        return new Vector2(x, y) * radius;
    }

    public static int GetFrameRate() => EngineLoop.TargetFrameRate;

    public static void SetFrameRate(int rate) => EngineLoop.TargetFrameRate = rate;

    public static void SetBLogLevel(uint level) => BLogger.SetLevel(level);

    /// <summary>Returns a hash code that is the same in every run, so that it can be stored.</summary>
    public static int GetHashCodeByString(string str)
    {
        uint even = 5381, odd = 5381;
        for (var i = 0; i < str.Length && str[i] != 0; i++)
        {
            if (i % 2 == 0)
                even = (even * 33) ^ str[i];
            else
                odd = (odd * 33) ^ str[i];
        }

        return (int)(even + (odd * 1566083941));
    }

    /// <summary>Returns the first match, followed by its groups; all empty if there is no match.</summary>
    public static string[] GetRegexMatchGroups(string pattern, string input)
    {
        var regex = new Regex(pattern);
        var match = regex.Match(input);
        return [.. regex.GetGroupNumbers().Select(group => match.Groups[group].Value)];
    }

    public static int GetUtf8Len(string text) => Encoding.UTF8.GetByteCount(text);

    public static string GetGuidString() => Guid.NewGuid().ToString();

    /// <summary>Finds the touch of a finger. False when it no longer touches the screen.</summary>
    public static bool GetTouchByFingerId(int fingerId, out Touch touch)
    {
        foreach (var held in Input.Touches)
        {
            if (held.Id != fingerId)
                continue;

            touch = held;
            return true;
        }

        touch = default;
        return false;
    }
}
