namespace Q9Game;

/// <summary>Score of the guard blitz. Nothing raises the event.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IShouWeiShanJiUI
{
    void ShowGuardBlitzScoreChange(int score);
}
