namespace Q9Game;

/// <summary>Events of the play hub, which lists the modes besides the story.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IMainActivityUI
{
    void RefreshMainActivityRed();

    /// <summary>Requests the speech bubbles of modes that are on.</summary>
    void RefreshPopPlayTips();

    void ClosGameMainPopPlayTips();

    /// <param name="pageType">A <see cref="ResDef.ChallengeTableType"/>.</param>
    void SwitchMainPlayActivityPage(uint pageType);
}
