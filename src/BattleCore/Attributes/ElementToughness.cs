namespace BattleCore;

/// <summary>An actor's toughness against one element, in several bars like its HP. The element breaks when the last bar is empty.</summary>
public sealed class ElementToughness(ElementType type, ActorData owner, FP rate)
{
    public ElementType EleType { get; } = type;

    /// <summary>Battle time of the last break; 0 if there was none.</summary>
    public FP LastBreakTime { get; set; }

    /// <summary>Toughness of a full bar.</summary>
    public int MaxToughness { get; set; }

    /// <summary>What is left of the current bar.</summary>
    public int Toughness { get; set; }

    /// <summary>Number of bars left, with the current one.</summary>
    public int ToughnessCount { get; set; }

    public int MaxToughnessCount { get; set; }

    /// <summary>Recalculates the bars from the actor's current attributes and refills them.</summary>
    public void ReCal()
    {
        Toughness = MaxToughness = (owner.AttrData.MaxHP * rate).AsInt();
        ToughnessCount = MaxToughnessCount = owner.AttrData.HpCount;
    }
}
