namespace Q9Game;

/// <summary>What changes in the martial hall or in the royal battle.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface ILineupLogic
{
    void OnLineupDataChange();

    void OnMatchListChange();

    void OnRedPointChange();

    void RefreshBattleUnitWaveInfo();
}
