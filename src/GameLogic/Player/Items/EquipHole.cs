namespace Q9Game;

/// <summary>A hole for a stone in a piece of equipment.</summary>
/// <param name="Id">From 1.</param>
/// <param name="StoneType">Kind of stones that fit: 1 for attack, 2 for defence, 3 for support. Others are common.</param>
/// <param name="OpenLevel">Level that the piece needs for this hole.</param>
/// <param name="StoneId">0 while it is empty.</param>
public readonly record struct EquipHole(uint Id, int StoneType, int OpenLevel, uint StoneId)
{
    public string Name => G.R(StoneType switch
    {
        1 => TextDefine.ID_LABEL_HOLE_ATTACK,
        2 => TextDefine.ID_LABEL_HOLE_DEFENCE,
        3 => TextDefine.ID_LABEL_HOLE_SUPPORT,
        _ => TextDefine.ID_LABEL_HOLE_COMMON,
    });
}
