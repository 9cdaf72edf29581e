namespace Q9Game;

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
