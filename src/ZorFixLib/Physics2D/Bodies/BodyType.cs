namespace BattleCore.Physics2D;

/// <summary>Nothing moves by itself here; the type is kept for whoever asks.</summary>
public enum BodyType
{
    Static,
    Dynamic,
}
