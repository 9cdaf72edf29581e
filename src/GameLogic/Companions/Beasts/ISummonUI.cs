namespace Q9Game;

/// <summary>Events of spirit beasts (summons): opening their windows, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ISummonUI
{
    void ShowSummonUI(EnumSummonUITabType tab);

    void ShowSummonFightUI(uint summonID);

    void ShowSummonSkillUpLvUI(uint summonID, uint skillType);

    void SummonDataChange();

    void UpdateSummonStoveData();

    void UpdateSummonFightData();
}
