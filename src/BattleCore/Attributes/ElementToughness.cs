namespace BattleCore;

/// <summary>How much of one element an actor withstands before it breaks.</summary>
public sealed class ElementToughness(ElementType type, ActorData owner, FP rate)
{
    public ElementType EleType { get; } = type;

    /// <summary>Battle time of the last break; 0 for never.</summary>
    public FP LastBreakTime { get; set; }

    public int MaxToughness { get; set; }

    public int Toughness { get; set; }

    public int ToughnessCount { get; set; }

    public int MaxToughnessCount { get; set; }

    /// <summary>Fills the gauge up from the actor's present attributes.</summary>
    public void ReCal()
    {
        Toughness = MaxToughness = (owner.AttrData.MaxHP * rate).AsInt();
        ToughnessCount = MaxToughnessCount = owner.AttrData.HpCount;
    }
}
