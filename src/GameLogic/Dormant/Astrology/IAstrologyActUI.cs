namespace Q9Game;

/// <summary>Changes of the astrology draw and the player's progress in it.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IAstrologyActUI
{
    void UpdateActCfg();

    void UpdateActData();

    void OnCountDataUpdate();

    void OnRechargeDataUpdate();

    void OnConsumeDataUpdate();

    void OnTaskDataUpdate();

    void OnExchangeDataUpdate();

    void OnBoxDataUpdate();

    void OnDrawnRecordUpdate();
}
