using net;

namespace Q9Game;

/// <summary>The pets of another player.</summary>
public sealed class PlayerPetData
{
    private readonly List<ChongWuInfo> m_pets = [];

    public PlayerPetData(CSNotifyPetData data)
    {
        m_firstFightPetGID = data.BattleList[0];
        m_secondFightPetGID = data.BattleList[1];
        foreach (var entry in data.PetList)
        {
            m_pets.Add(new(entry.PetID));
            m_pets[^1].Update(entry);
        }
    }

    /// <summary>Id in the tables, not GID, of the pet in the first battle slot; 0 if it is empty.</summary>
    public uint m_firstFightPetGID { get; }

    /// <summary>The same for the second battle slot.</summary>
    public uint m_secondFightPetGID { get; }

    public List<ChongWuInfo> GetAllPetInfos() => [.. m_pets];

    public ChongWuInfo? GetPetInfoByGid(uint petId) => petId == 0 ? null : m_pets.Find(pet => pet.PetID == petId);
}
