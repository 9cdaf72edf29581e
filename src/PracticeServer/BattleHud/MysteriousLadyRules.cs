using net;
using ResDef;

namespace PracticeServer;

/// <summary>The mysterious pedlar in a battle (BattleHud/Skills). Only developers meet her: her goods are cheap, and she sells any number.</summary>
public sealed class MysteriousLadyRules : Feature
{
    public MysteriousLadyRules() => On<CSBossBuyItemReq, CSBossBuyItemRes>(static (player, req, res) =>
    {
        Refusal.Unless(player.Server.AllowsGmCommands, RefusalReason.NotYet);
        Refusal.Unless(player.Role.Get<Progress>().Battle is not null, RefusalReason.BattleOver);
        var wares = Tables<MysteriousLadyBossConfig>.Get(row => row.LadyBossEventID == req.BossEventID).AttrItemData;
        var ware = wares.Where(static ware => ware.GoodID != 0).ElementAtOrDefault(req.BuyIdx);
        Refusal.Unless(ware is not null, RefusalReason.NoSuchThing);
        player.Pay((CurrencyType)ware.CurrencyType, ware.CurrencyNum);
        player.Give(ware.GoodID, ware.GoodNum);
        res.BossEventID = req.BossEventID;
        res.BuyIdx = req.BuyIdx;
    });
}
