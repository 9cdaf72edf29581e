using Engine;

namespace Q9Game;

/// <summary>Parameters of a progress bar's animation.</summary>
public sealed class ProgressBarAnimeParam
{
    /// <summary>Id of the bar's previous animation. If it is still running, what it had left is added to this one. 0 for none.</summary>
    public uint LastId;

    public required Image PBarImage;

    /// <summary>Width of the full bar.</summary>
    public float MaxWidth;

    /// <summary>Initial value, as a fraction of a full bar.</summary>
    public float BeginValue;

    /// <summary>Final value, as a fraction of a full bar.</summary>
    public float TargetValue;

    /// <summary>Number of times that the bar fills up on the way; negative when it empties.</summary>
    public int Count;

    /// <summary>Duration in seconds.</summary>
    public float SumTime = 1;

    /// <summary>Keeps running while the game is paused.</summary>
    public bool isUnscale;

    /// <summary>Called with the animation's id at its end.</summary>
    public Action<uint>? CB;

    /// <summary>Called with the animation's id whenever the bar restarts.</summary>
    public Action<uint>? CBWhenNext;

    public void AddData(ProgressBarAnimeData data)
    {
        BeginValue = data.Param.PBarImage.Rect.SizeDelta.X / data.Param.MaxWidth;
        Count += data.Param.Count - data.CurCount;
    }
}
