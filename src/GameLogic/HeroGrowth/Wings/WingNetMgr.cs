/*
 * Links the wings to the server: Init routes the pushes to WingDataMgr, and the other methods send
 * requests without arguments. No reply is handled at the call, so callers can't read an outcome
 * from it.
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
        // Named after the horse, but it says whether the wings are worn.
        Client.Listen<CSNotifyHorseIsEquip>(WingDataMgr.Instance.HandWingIsEquip);
        // A change of outfit, too, has to reach the hero's wings, not just a push about the wings
        // themselves.
        GameEvent.AddListener(IFashionUI_Event.UpdateFashionData, WingDataMgr.Instance.UpdateHeroWings);
    }

    public void SendWingEquipReq() => Client.SendRequest<CSWingEquipReq, CSWingEquipRes>();

    public void SendWingEquipUnloadReq() => Client.SendRequest<CSWingEquipUnloadReq, CSWingEquipUnloadRes>();

    public void SendWingLevelUpReq() => Client.SendRequest<CSWingLevelUpReq, CSWingLevelUpRes>();

    public void SendWingStageUpReq() => Client.SendRequest<CSWingStageUpReq, CSWingStageUpRes>();

    public void WingAwakeLevelUpReq() => Client.SendRequest<CSWingAwakeLevelUpReq, CSWingAwakeLevelUpRes>();
}
