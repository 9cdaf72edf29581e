namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IBZMJUI
{
    /// <summary>Nothing in the game leads there.</summary>
    void ShowBZMJUI();
    void ShowBZMJSkillSeletUI();
    void ShowBZMJGroupRankUI();
    void ShowBZMJZhanLingMainUI();
    void ShowBZMJRankAwardUI();
}
