using ResDef;

namespace Q9Game;

/// <summary>The skills of one kind that the player chooses for a floor, in the order of his choice.</summary>
/// <param name="last">Ids of the skills chosen for the last battle. They are chosen again at first.</param>
public sealed class ElementTowerSkillChoice(List<ElementTowerSkillConfig> offer, int limit, IEnumerable<uint> last)
{
    public List<ElementTowerSkillConfig> Offer => offer;

    public int Limit => limit;

    public List<ElementTowerSkillConfig> Chosen { get; } = [.. last.Distinct().SelectMany(id => offer.Where(skill => skill.SkillID == id)).Take(limit)];

    /// <summary>Chooses a skill, or drops it if it is chosen.</summary>
    /// <returns>False if the limit is reached.</returns>
    public bool ToggleSkill(ElementTowerSkillConfig skill)
    {
        if (Chosen.Remove(skill))
            return true;

        if (Chosen.Count >= limit)
            return false;

        Chosen.Add(skill);
        return true;
    }

    /// <summary>Fills the free slots with the first skills that aren't chosen.</summary>
    public void AutoSelect() => Chosen.AddRange([.. offer.Except(Chosen).Take(limit - Chosen.Count)]);
}
