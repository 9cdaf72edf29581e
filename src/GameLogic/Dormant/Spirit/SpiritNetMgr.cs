/*
 * Subscribes to four kinds of push and hands them to the current player's SpiritData.
 * ListenForPlayer holds the steps that they share: find the player, apply the update, raise the
 * event.
 */
using net;
using ProtoBase;

namespace Q9Game;

/// <summary>Passes the pushes about spirits to the player's data.</summary>
public sealed class SpiritNetMgr : DataCenterModule<SpiritNetMgr>
{
    public override void Init()
    {
        ListenForPlayer<CSNotifySpiritData>(static (spirits, push) => spirits.UpdateSpiritData(push));
        ListenForPlayer<CSNotifySpiritSkillSlotData>(static (spirits, push) => spirits.UpdateSpiritSkillSlotData(push));
        ListenForPlayer<CSNotifySpiritSkillBagData>(static (spirits, push) => spirits.UpdateSpiritSkillBagData(push));
        ListenForPlayer<CSNotifySpiritFormatData>(static (spirits, push) => spirits.UpdateSpiritFormatData(push));
    }

    private static void ListenForPlayer<T>(Action<SpiritData, T> update) where T : class, ProtoBaseMessage, new() =>
        GameClient.Instance.ListenWithCopy<T>(push =>
        {
            // Without a current player the push is dropped, and no event is raised.
            if (DataCenterSys.Instance.m_curPlayerData is not { } player)
                return;

            update(player.SpiritData, push);
            // Comes after the update, so that listeners read the new records.
            GameEvent.Get<ISpiritUI>().SpiritDataChange();
        });
}
