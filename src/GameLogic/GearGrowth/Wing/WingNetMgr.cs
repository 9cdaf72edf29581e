/*
 * Passes the pushes about wings on to WingDataMgr, which stores them and tells the windows. The
 * requests carry no arguments and have no reply handler here, so stored values change through the
 * pushes.
 */
using net;

namespace Q9Game;

/// <summary>Requests and pushes of wings.</summary>
public sealed class WingNetMgr : DataCenterModule<WingNetMgr>
{
    private static GameClient Client => GameClient.Instance;

    public override void Init()
    {
        Client.Listen<CSWingData>(WingDataMgr.Instance.HandWingData);
        Client.Listen<CSNotifyHorseIsEquip>(WingDataMgr.Instance.HandWingIsEquip);
        // Wings can take their look from a worn fashion, so the hero is dressed again when
        // fashions change.
        GameEvent.AddListener(IFashionUI_Event.UpdateFashionData, WingDataMgr.Instance.DressHero);
    }

    public void SendWingEquipReq() => Client.Ask<CSWingEquipReq, CSWingEquipRes>();

    public void SendWingEquipUnloadReq() => Client.Ask<CSWingEquipUnloadReq, CSWingEquipUnloadRes>();

    public void SendWingLevelUpReq() => Client.Ask<CSWingLevelUpReq, CSWingLevelUpRes>();

    public void SendWingStageUpReq() => Client.Ask<CSWingStageUpReq, CSWingStageUpRes>();

    public void WingAwakeLevelUpReq() => Client.Ask<CSWingAwakeLevelUpReq, CSWingAwakeLevelUpRes>();
}
