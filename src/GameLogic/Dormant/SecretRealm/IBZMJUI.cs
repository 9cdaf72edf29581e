namespace Q9Game;

/// <summary>Events that open the windows of the secret realm.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IBZMJUI
{
    /// <summary>Opens the main window. Nothing in the game raises this.</summary>
    void ShowBZMJUI();
    void ShowBZMJSkillSeletUI();
    void ShowBZMJGroupRankUI();
    void ShowBZMJZhanLingMainUI();
    void ShowBZMJRankAwardUI();
}
