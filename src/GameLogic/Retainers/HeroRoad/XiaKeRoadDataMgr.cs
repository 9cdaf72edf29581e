using net;
using ResDef;

namespace Q9Game;

/// <summary>Hero value, a currency for winning levels: how much each level pays, and how much the player has earned.</summary>
public sealed class XiaKeRoadDataMgr : DataCenterModule<XiaKeRoadDataMgr>
{
    public CSNotifyXiaKeRoadValueConfig Config { get; private set; } = new();

    public CSNotifyXiaKeRoadData Data { get; private set; } = new();

    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyXiaKeRoadData>(UpdateXiaKeRoldData);
        GameClient.Instance.ListenWithCopy<CSNotifyXiaKeRoadValueConfig>(config =>
        {
            Config = config;
            GameEvent.Get<IXiaKeRoadUI>().OnXiaKeRoadDataChange();
        });
    }

    public override void OnRoleLogout()
    {
        Config = new();
        Data = new();
    }

    public bool IsSetXiaKe() => Data.IsXiaKe != 0;

    public uint GetEarned(uint levelId) => Data.XiaKeValueList.FirstOrDefault(entry => entry.LevelID == levelId)?.XiaKeValue ?? 0;

    public void SetXiaKeRoadStateReq(bool isOn) =>
        GameClient.Instance.SendRequest<CSSetXiaKeStateReq, CSSetXiaKeStateRes>(req => req.IsXiaKe = (byte)(isOn ? 1 : 0));

    /// <summary>Stores the points that the player has earned, and refreshes all that shows them.</summary>
    private void UpdateXiaKeRoldData(CSNotifyXiaKeRoadData data)
    {
        Data = data;
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        var old = player.XiaKeRoadValue;
        player.UpdateXiaKeRoadValue(data.XiaKeValue);
        GameEvent.Get<IXiaKeRoadUI>().OnXiaKeRoadDataChange();
        // The exchange shops refresh all balances on this event.
        GameEvent.Get<IMenPaiLogic>().OnMenPaiGongXianChange();
        GameEvent.Get<IActorLogicEvent>().OnMainPlayerCurrencyChange(CurrencyType.CURRENCY_XIAKE_VALUE, old, data.XiaKeValue);
    }
}
