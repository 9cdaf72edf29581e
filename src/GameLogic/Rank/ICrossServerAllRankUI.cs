namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ICrossServerAllRankUI
{
    void ShowPlayerRankUI(int type, bool canChangeType);
}
