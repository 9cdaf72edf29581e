namespace BattleCore;

/// <summary>An actor's toughness against one element. The element breaks when it reaches 0.</summary>
public sealed class ElementToughness(ElementType type, ActorData owner, FP rate)
{
    public ElementType EleType { get; } = type;

    /// <summary>Battle time of the last break; 0 if there was none.</summary>
    public FP LastBreakTime { get; set; }

    public int MaxToughness { get; set; }

    public int Toughness { get; set; }

    public int ToughnessCount { get; set; }

    public int MaxToughnessCount { get; set; }

    /// <summary>Recalculates the toughness from the actor's current attributes and refills it.</summary>
    public void ReCal()
    {
        Toughness = MaxToughness = (owner.AttrData.MaxHP * rate).AsInt();
        ToughnessCount = MaxToughnessCount = owner.AttrData.HpCount;
    }
}
