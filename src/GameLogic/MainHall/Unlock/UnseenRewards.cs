using net;

namespace Q9Game;

/// <summary>
/// What is paid for is revealed by a show in the window that sold it. When the reply comes after that window has gone, the player is
/// still told what he has got.
/// </summary>
public sealed class UnseenRewards : IUiController
{
    public void RegUIMessage()
    {
        StandBy<CSTurntableTurnRes>(ILuckWheelUI_Event.TurntableTurnSucc, static res => res.BootyAwardList);
        StandBy<CSTimeLuckActLotteryRes>(IDiyTreasuryUI_Event.ShowDiyTreasuryAwardResult, static res => res.BootyAwardList);
        StandBy<CSYanHuaActChouJiangRes>(IFireworksUI_Event.ChouJiangSuccess, static res => res.BootyList);
        StandBy<CSQuShuiDrawPrizeRes>(IQuShuiLiuShangUI_Event.UpdateDrawPrizeData, static res => res.BootyList);
        StandBy<CSXianJunActTurnRes>(IWelfareUI_Event.OnXianJunBaoKuTurnResult, static res => res.BootyAwardList);
        StandBy<CSZhaoCaiActInputRes>(IWelfareUI_Event.OnRecvZhaoCaiInputRes, ZhaoCaiUI.PrizeOf);
        StandBy<CSIslandGiftDrawRes>(IWelfareUI_Event.SendTruningGiftData, static res => res.BootyAwardList);
        StandBy<CSBootyAwardList>(IFaBaoNewUI_Event.PlayXunBaoAnimation, static found => found);
        StandBy<CSBootyAwardList>(IDanYaoUI_Event.OnDanYaoCompoundSuccess, static pills => pills);

        var (shot, roll) = (IImmortalCelebrationUI_Event.StartShotArrowAnimation, IGreatAdventureUI_Event.GreatAdventureMove);
        GameEvent.AddListener(shot, () => Tell(shot, ImmortalCelebrationDataMgr.Instance.ArcheryAwardList));
        GameEvent.AddListener<List<int>>(roll, _ => Tell(roll, GreatAdventureDataMgr.Instance.ShowAward));

        var (stone, skill) = (IEquipUI_Event.OnItemComboundSuccess, IHorseLogic_Event.OnSkillCompoundResult);
        GameEvent.AddListener<uint, uint>(stone, (before, after) => Tell(stone, () => StoneCompoundResultUI.Open(before, after)));
        GameEvent.AddListener<bool, uint>(skill, (isSuccess, itemId) => Tell(skill, () => GameEvent.Get<IHorseUI>().ShowComposeResultUI(isSuccess, itemId)));
    }

    /// <summary>For a show that several events make up: its window has gone, and so nobody hears them.</summary>
    public static void Show(CSBootyAwardList rewards) => OwedWindowsProgress.ShowAtHome(() => GameClient.ShowRewards(rewards));

    private static void StandBy<T>(int reveal, Func<T, CSBootyAwardList?> rewardsOf) => GameEvent.AddListener<T>(reveal, res => Tell(reveal, rewardsOf(res)));

    private static void Tell(int reveal, CSBootyAwardList? rewards)
    {
        if (rewards is not null) Tell(reveal, () => GameClient.ShowRewards(rewards));
    }

    /// <summary>Unless a window has heard the event as well.</summary>
    private static void Tell(int reveal, Action show)
    {
        if (GameEvent.CountHandlers(reveal) == 1) OwedWindowsProgress.ShowAtHome(show);
    }
}
