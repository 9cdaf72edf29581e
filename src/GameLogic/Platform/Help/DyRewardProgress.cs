using ResDef;

namespace Q9Game;

/// <summary>Opens the page that the push card leads to, once for a player who started the game with one.</summary>
public sealed class DyRewardProgress : UnlockProgress
{
    public override void StartProgress()
    {
        var cards = DouYinDataMgr.Instance;
        var way = cards.GetCardEntry(cards.CardId) is { } card ? ItemConfigMgr.Instance.GetGetGoodsWayConfig(card.JumpID) : null;
        if (way is null || !FuncOpenMgr.Instance.CheckFuncOpen((FuncType)way.FuncID))
            return;

        cards.CardId = "";
        UIJumpMsg.Instance.JumpUI(way.ParameterList);
    }
}
