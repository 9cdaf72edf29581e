namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ICrossServerPlayerRankUI
{
    void ShowPlayerRankUI(int type, bool canChangeType);

    void TodayCrossSvrLikeNumChange();
}
