namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IMainActivityUI
{
    void RefreshMainActivityRed();

    /// <summary>Modes that are on may call for the player now.</summary>
    void RefreshPopPlayTips();

    void ClosGameMainPopPlayTips();

    /// <param name="pageType">A <see cref="ResDef.ChallengeTableType"/>.</param>
    void SwitchMainPlayActivityPage(uint pageType);
}
