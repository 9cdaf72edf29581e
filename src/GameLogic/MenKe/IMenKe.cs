namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IMenKe
{
    void ShowMenKeMainUI();

    void ChangeMenKeUIPage(MenKeMenuType menKeMenuType);

    void UpdateMenKeData();

    void UpdateMenKeStationData();

    void ShowFightDetailInfoUI();

    /// <summary>Asks who shall hold the station; with station 0, whose place the given retainer shall take.</summary>
    void ShowBattleFightUI(int stationId, int replaceMenKeId);

    /// <param name="tag">The class that the player can leaf through: 0 for all, below 0 for none.</param>
    void ShowMenKeTipsUI(MenKeInfo info, int tag);

    void ShowMenKeActiveUI(int id);

    void ShowMenKeSuitUI(EMenKeSuitType type, int stationId);

    /// <summary>Deals a card in battle.</summary>
    /// <param name="isTrigger">It was picked up.</param>
    void TriggerEventRule(bool isTrigger);

    void MenKeRecordChange();

    void ShowMenKeRecordUI();

    void ShowSkillVideoUI(string videoPath);
}

public enum MenKeMenuType
{
    Picture,
    XunFang,
    Equipment,
    Development,
    Battle,
}

public enum EMenKeSuitType
{
    LevelSuit,
    QualitySuit,
    EquipLevelSuit,
}
