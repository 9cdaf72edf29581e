/*
 * Declares the event that passes on a changed score.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IShouWeiShanJiUI
{
    void ShowGuardBlitzScoreChange(int score);
}
