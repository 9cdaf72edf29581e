namespace Q9Game;

/// <summary>Events of the retainers.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IMenKe
{
    void ShowMenKeMainUI();

    void ChangeMenKeUIPage(MenKeMenuType menKeMenuType);

    void UpdateMenKeData();

    void UpdateMenKeStationData();

    void ShowFightDetailInfoUI();

    /// <summary>Opens the choice of a retainer for a station. With station 0, the player chooses the deployed one whom the given retainer replaces.</summary>
    void ShowBattleFightUI(int stationId, int replaceMenKeId);

    /// <param name="stationId">Station that the window's button fills while no other is free; 0 for none.</param>
    /// <param name="tag">Class of the retainers that the window's arrows lead to: 0 for all, below 0 for no arrows.</param>
    void ShowMenKeTipsUI(MenKeInfo info, int stationId, int tag);

    void ShowMenKeActiveUI(int id);

    void ShowMenKeSuitUI(EMenKeSuitType type, int stationId);

    /// <summary>Deals a card in battle.</summary>
    /// <param name="isTrigger">Whether the hero has picked the card up.</param>
    void TriggerEventRule(bool isTrigger);

    void MenKeRecordChange();

    void ShowMenKeRecordUI();

    void ShowSkillVideoUI(string videoPath);
}

/// <summary>Tabs of the retainers' main screen: album, recruiting, the stations' gear, their levels, and deployment.</summary>
public enum MenKeMenuType
{
    Picture,
    XunFang,
    Equipment,
    Development,
    Battle,
}

/// <summary>Sets that give a bonus: by the stations' levels, by their retainers' quality, and by the levels of one station's gear.</summary>
public enum EMenKeSuitType
{
    LevelSuit,
    QualitySuit,
    EquipLevelSuit,
}
