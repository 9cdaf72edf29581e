using Engine;

namespace Q9Game;

/// <summary>How a bar runs.</summary>
public sealed class ProgressBarAnimeParam
{
    /// <summary>An animation of the same bar that may still run: this one takes over what it had left. 0 for none.</summary>
    public uint LastId;

    public required Image PBarImage;

    /// <summary>Of the full bar.</summary>
    public float MaxWidth;

    /// <summary>Parts of a full bar.</summary>
    public float BeginValue, TargetValue;

    /// <summary>How often the bar passes its end on the way; below 0 it drains and passes its beginning.</summary>
    public int Count;

    /// <summary>Seconds.</summary>
    public float SumTime = 1;

    /// <summary>Runs on while the game is paused.</summary>
    public bool isUnscale;

    /// <summary>Called with the animation's id: at the end, and whenever the bar begins anew.</summary>
    public Action<uint>? CB, CBWhenNext;

    public void AddData(ProgressBarAnimeData data)
    {
        BeginValue = data.Param.PBarImage.Rect.SizeDelta.X / data.Param.MaxWidth;
        Count += data.Param.Count - data.CurCount;
    }
}
