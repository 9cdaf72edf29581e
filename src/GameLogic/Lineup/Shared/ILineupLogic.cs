namespace Q9Game;

/// <summary>Events of the martial hall and the royal battle.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface ILineupLogic
{
    void OnLineupDataChange();

    void OnMatchListChange();

    void OnRedPointChange();

    void RefreshBattleUnitWaveInfo();
}
