/*
 * Picks a unit's frame by its type.
 */
using ResDef;

namespace Q9Game;

/// <summary>Portrait and frame that stand for a wave.</summary>
public sealed record LineupWave(string Icon, string Frame = LineupWave.PlainFrame)
{
    /// <summary>
    /// LordFrame is also how LineupWaveStrip recognises the lord, so no unit's frame may equal it.
    /// </summary>
    public const string PlainFrame = "wg_frame_dizi", LordFrame = "wg_frame_lord";

    public static LineupWave Of(WuGuanUnitConfig unit) => new(unit.Icon, FrameOf(unit.UnitType));

    public static string FrameOf(int unitType) => unitType == (int)WuGuanUnitType.WUGUAN_TYPE_HUFA ? "wg_frame_hufa" : PlainFrame;
}
