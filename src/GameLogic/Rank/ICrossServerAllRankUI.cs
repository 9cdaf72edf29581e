namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ICrossServerAllRankUI
{
    /// <param name="type">A <see cref="CSRankIDCommonList"/>.</param>
    void ShowPlayerRankUI(int type, bool canChangeType);
}
