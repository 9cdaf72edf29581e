namespace Q9Game;

/// <summary>The tabs of <see cref="BianShenUI"/>.</summary>
public enum BianShenPageType
{
    ShangZhen,
    Develop,
    XunXian,
}

/// <summary>Events of transformations: opening their windows, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IBianShenUI
{
    void UpdateBianShenData();

    void ShowBianShenUI(BianShenPageType type);

    void SetCurSelectBianShen(uint bianShenType);

    void ShowBianShenSkillDetailUI(BianShenSkillParam param);

    /// <summary>Opens the choice of a battle slot.</summary>
    void ShowBianShenFightUI(uint bianShenid, bool isWear);

    /// <param name="actorId">The player who has transformed.</param>
    void BianShenStart(uint bianShenType, uint actorId);

    void BianShenEnd(uint bianShenType);

    /// <summary>Raised when the number of transformations that the logged-in player has left in a battle changes.</summary>
    void BianShenLeftCountChange();

    /// <summary>The battle slots have changed.</summary>
    void UpdateBianShenFightData();

    /// <summary>Rewards of a collection were claimed.</summary>
    void UpdateBianShenCollectAward();

    void ShowSkillVideoUI(string videoPath);
}
