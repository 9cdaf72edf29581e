namespace Q9Game;

/// <summary>Events of soul refining: what its window shows, and changes of the player's progress.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IRefineSoulUI
{
    void ShowRefineSoulUI(RefineSuolPageTable type);

    void ShowXiuLianUI();

    void ShowDuJieUI();

    void ShowResultUI(bool isSucc);

    void UpdateRefineSoulData();

    /// <summary>The server has accepted a practice.</summary>
    void OnPracticed();

    /// <summary>The server has decided a break-through.</summary>
    void ThroughCoupleBack(bool isSucc);
}

/// <summary>Pages in the window of soul refining.</summary>
public enum RefineSuolPageTable
{
    RefinePage,
    DanYaoPage,
}
