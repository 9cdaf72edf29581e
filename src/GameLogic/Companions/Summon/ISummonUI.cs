/*
 * Declares the events that open the summon windows or tell of changed summon data;
 * SummonUIController answers the opening ones.
 */
namespace Q9Game;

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
