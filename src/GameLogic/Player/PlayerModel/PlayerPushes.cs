/*
 * Connects the client's push messages to the model of the logged-in player. The public Listen
 * registers a handler for each message type, and the private one wraps it with the lookup of the
 * player. Handlers store the data first and call the UI afterwards, so a window that refreshes at
 * once reads the new state.
 */
using net;
using ProtoBase;

namespace Q9Game;

/// <summary>Handles server pushes that change the player's currencies, attributes, arts and bag size. Ignored while no role is logged in.</summary>
public static class PlayerPushes
{
    public static void Listen(GameClient client)
    {
        // Changes the display amounts only; AttrData, from which a battle starts, keeps its
        // values.
        Listen<CSNotifyKvAttrData>(client, static (player, push) => player.UpdateShowAttrData(push.KvAttrData));
        Listen<CSNotifyEquipQiHun>(client, static (player, push) => player.UpdateQiHun(push.EquipQiHun));
        Listen<CSNotifyPlayerSuiJiaoYin>(client, static (player, push) => player.UpdateSuiJiaoYin(push.SuiJiaoYin));
        Listen<CSNotifyQiYuanZhenQi>(client, static (player, push) => player.UpdateQiYuanZhenQi(push.QiYuanZhenQi));
        Listen<CSFashionYuanfenData>(client, static (player, push) =>
        {
            player.FashionData.UpdateFashionYuanFen(push);
            GameEvent.Get<IFashionUI>().UpdateFashionYuanFenData();
        });
        Listen<CSNotifyWuXueData>(client, static (player, push) =>
        {
            player.WuXueData.UpdateWuXueData(push);
            GameEvent.Get<IWuXueUI>().UpdateWuXueData();
        });
        Listen<CSNotifyQiHunZhenQi>(client, static (player, push) => player.UpdateQiHunZhenQi(push.QiHunZhenQi));
        Listen<CSNotifyDuoBaoActPlayerData>(client, static (player, push) =>
        {
            player.UpdateDuoBaoTicket(push.DuoBaoTicket);
            player.UpdateDuoBaoPoint(push.DuoBaoPoint);
        });
        Listen<CSNotifyFeedbackTicketData>(client, static (player, push) => player.UpdateFeedBackTicket(push.FeedbackTicket));
        Listen<CSNotifyJiangHuActData>(client, static (player, push) => player.UpdateJiangHuActData(push.TreasureScore));
        // UpdateBagSize keeps the object it is given, so it gets a copy and not the message
        // itself.
        Listen<CSNotifyBagSizeData>(client, static (player, push) => player.UpdateBagSize(ProtoUtil.Copy(push)!));
        Listen<CSNotifyRedNodeData>(client, static (player, push) =>
        {
            // The list may hold red dots of other kinds. Without this one the state stays as it
            // was: the push can switch the dot on but not off.
            if (!push.RedNodeList.Exists(static node => node.RedNodeType == (int)RedNodeType.RedNodeTypeClickFreeRename))
                return;

            player.RenameRedState = true;
            GameEvent.Get<IHeadSettingUI>().UpdateHeadInfo();
        });
    }

    private static void Listen<T>(GameClient client, Action<PlayerData, T> update) where T : ProtoBaseMessage => client.Listen<T>(push =>
    {
        // The player is looked up at each push and not at registration, so the handlers keep
        // working when another role logs in.
        if (DataCenterSys.Instance.m_curPlayerData is { } player)
            update(player, push);
    });
}
