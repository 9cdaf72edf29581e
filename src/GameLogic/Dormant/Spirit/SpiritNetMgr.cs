using net;
using ProtoBase;

namespace Q9Game;

/// <summary>Passes the pushes about spirits to the player's data.</summary>
public sealed class SpiritNetMgr : DataCenterModule<SpiritNetMgr>
{
    public override void Init()
    {
        Hand<CSNotifySpiritData>(static (spirits, push) => spirits.UpdateSpiritData(push));
        Hand<CSNotifySpiritSkillSlotData>(static (spirits, push) => spirits.UpdateSpiritSkillSlotData(push));
        Hand<CSNotifySpiritSkillBagData>(static (spirits, push) => spirits.UpdateSpiritSkillBagData(push));
        Hand<CSNotifySpiritFormatData>(static (spirits, push) => spirits.UpdateSpiritFormatData(push));
    }

    private static void Hand<T>(Action<SpiritData, T> update) where T : class, ProtoBaseMessage, new() => GameClient.Instance.ListenWithCopy<T>(push =>
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player) return;
        update(player.SpiritData, push);
        GameEvent.Get<ISpiritUI>().SpiritDataChange();
    });
}
