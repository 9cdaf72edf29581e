namespace Q9Game;

/// <summary>Tabs in the window of the divine machines.</summary>
public enum ShenJiTabType
{
    Base,
    Stage,
    Refit,
}

/// <summary>Events of divine machines: opening their windows, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IShenJiUI
{
    void UpdateShenJiData();

    void ShowShenJiMainUI(ShenJiTabType type);

    void ShowShenJiJiBanUI();

    void ShowShenJiUpStarUI(uint refitId);

    void ShowShenJiActiveUI(uint refitId, uint star);

    /// <summary>Shows another model in the window of machines, to preview a refit.</summary>
    void HandelSelectRefitItemShowModel(uint modelId);

    /// <summary>The player has ordered a machine in a battle.</summary>
    void SendCreateShenJiInBattle(uint shenJiId, bool startUse);

    void ShowSkillVideoUI(string videoPath);
}
