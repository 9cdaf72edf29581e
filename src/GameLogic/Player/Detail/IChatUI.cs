namespace Q9Game;

/// <summary>What players see of each other.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IChatUI
{
    void ShowPlayerDetail(ulong roleID, string roleName, uint worldID);

    void OnShowPlayerDetail();

    void OnClosePlayerDetail();
}
