namespace Q9Game;

/// <summary>The tabs of <see cref="BianShenUI"/>.</summary>
public enum BianShenPageType
{
    ShangZhen,
    Develop,
    XunXian,
}

/// <summary>What happens to the transformations of players.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IBianShenUI
{
    void UpdateBianShenData();

    void ShowBianShenUI(BianShenPageType type);

    void SetCurSelectBianShen(uint bianShenType);

    void ShowBianShenSkillDetailUI(BianShenSkillParam param);

    void ShowBianShenFightUI(uint bianShenid, bool isWear);

    /// <param name="actorId">Of the player who turned into something.</param>
    void BianShenStart(uint bianShenType, uint actorId);

    void BianShenEnd(uint bianShenType);

    /// <summary>The player at this screen can do it more or less often.</summary>
    void BianShenLeftCountChange();

    void UpdateBianShenFightData();

    void UpdateBianShenCollectAward();

    void ShowSkillVideoUI(string videoPath);
}
