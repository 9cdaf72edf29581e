/*
 * Jumps to the page that the push card names and keeps the progress running until one of three
 * reward windows closes.
 */
using ResDef;

namespace Q9Game;

/// <summary>Takes a player who came through a push card to what the card promises.</summary>
public sealed class DyRewardProgress : UnlockProgress
{
    public override void Init()
    {
        GameEvent.AddListener(IWelfareUI_Event.OnSevenDayClose, OnRewardUIClose);
        GameEvent.AddListener(ISuperMonthCardUI_Event.OnSuperMonthCardClose, OnRewardUIClose);
        GameEvent.AddListener(IWelfareUI_Event.OnSignInClose, OnRewardUIClose);
    }

    public override void StartProgress()
    {
        var cards = DouYinDataMgr.Instance;
        var way = cards.GetCardEntry(cards.CardId) is { } card ? ItemConfigMgr.Instance.GetGetGoodsWayConfig(card.JumpID) : null;
        // If the card, its way or the open function is missing, the progress ends at once and
        // CardId is kept.
        if (way is not null && FuncOpenMgr.Instance.CheckFuncOpen((FuncType)way.FuncID)) UIJumpMsg.Instance.JumpUI(way.ParameterList);
        else EndProgress();
    }

    private void OnRewardUIClose()
    {
        // These windows also close when no progress runs; the card must not be used up then.
        if (!IsRunning) return;
        DouYinDataMgr.Instance.CardId = "";
        EndProgress();
    }
}
