using ResDef;

namespace Q9Game;

/// <summary>The skills of one kind that the player takes onto a floor, in the order in which he chose them.</summary>
public sealed class ElementTowerSkillChoice(List<ElementTowerSkillConfig> offer, int limit, IEnumerable<uint> last)
{
    public List<ElementTowerSkillConfig> Offer => offer;

    public int Limit => limit;

    public List<ElementTowerSkillConfig> Chosen { get; } = [.. last.Distinct().SelectMany(id => offer.Where(skill => skill.SkillID == id)).Take(limit)];

    /// <returns>False when there is no room for it.</returns>
    public bool Toggle(ElementTowerSkillConfig skill)
    {
        if (Chosen.Remove(skill)) return true;
        if (Chosen.Count >= limit) return false;
        Chosen.Add(skill);
        return true;
    }

    /// <summary>Free places get the first skills that are left.</summary>
    public void AutoSelect() => Chosen.AddRange([.. offer.Except(Chosen).Take(limit - Chosen.Count)]);
}
