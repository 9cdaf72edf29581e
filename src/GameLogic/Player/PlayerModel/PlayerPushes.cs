using net;
using ProtoBase;

namespace Q9Game;

/// <summary>Handles server pushes that change the player's currencies, attributes, arts and bag size. Ignored while no role is logged in.</summary>
public static class PlayerPushes
{
    public static void Listen(GameClient client)
    {
        On<CSNotifyKvAttrData>(client, static (player, push) => player.UpdateShowAttrData(push.KvAttrData));
        On<CSNotifyEquipQiHun>(client, static (player, push) => player.UpdateQiHun(push.EquipQiHun));
        On<CSNotifyPlayerSuiJiaoYin>(client, static (player, push) => player.UpdateSuiJiaoYin(push.SuiJiaoYin));
        On<CSNotifyQiYuanZhenQi>(client, static (player, push) => player.UpdateQiYuanZhenQi(push.QiYuanZhenQi));
        On<CSFashionYuanfenData>(client, static (player, push) =>
        {
            player.FashionData.UpdateFashionYuanFen(push);
            GameEvent.Get<IFashionUI>().UpdateFashionYuanFenData();
        });
        On<CSNotifyWuXueData>(client, static (player, push) =>
        {
            player.WuXueData.UpdateWuXueData(push);
            GameEvent.Get<IWuXueUI>().UpdateWuXueData();
        });
        On<CSNotifyQiHunZhenQi>(client, static (player, push) => player.UpdateQiHunZhenQi(push.QiHunZhenQi));
        On<CSNotifyDuoBaoActPlayerData>(client, static (player, push) =>
        {
            player.UpdateDuoBaoTicket(push.DuoBaoTicket);
            player.UpdateDuoBaoPoint(push.DuoBaoPoint);
        });
        On<CSNotifyFeedbackTicketData>(client, static (player, push) => player.UpdateFeedBackTicket(push.FeedbackTicket));
        On<CSNotifyJiangHuActData>(client, static (player, push) => player.UpdateJiangHuActData(push.TreasureScore));
        On<CSNotifyBagSizeData>(client, static (player, push) => player.UpdateBagSize(ProtoUtil.Copy(push)!));
        On<CSNotifyRedNodeData>(client, static (player, push) =>
        {
            var nodes = push.RedNodeList.Take(push.RedNodeCount);
            if (!nodes.Any(static node => node.RedNodeType == (int)RedNodeType.RedNodeTypeClickFreeRename)) return;
            player.RenameRedState = true;
            GameEvent.Get<IHeadSettingUI>().UpdateHeadInfo();
        });
    }

    private static void On<T>(GameClient client, Action<PlayerData, T> update) where T : ProtoBaseMessage => client.Listen<T>(push =>
    {
        if (DataCenterSys.Instance.m_curPlayerData is { } player) update(player, push);
    });
}
