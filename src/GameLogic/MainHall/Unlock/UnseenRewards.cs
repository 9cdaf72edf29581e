using net;

namespace Q9Game;

/// <summary>
/// Shows the rewards of a draw on the home screen if the window that would reveal them has already been closed when the reply arrives.
/// </summary>
public sealed class UnseenRewards : IUiController
{
    public void RegUIMessage()
    {
        ShowWithoutWindow<CSTurntableTurnRes>(ILuckWheelUI_Event.TurntableTurnSucc, static res => res.BootyAwardList);
        ShowWithoutWindow<CSTimeLuckActLotteryRes>(IDiyTreasuryUI_Event.ShowDiyTreasuryAwardResult, static res => res.BootyAwardList);
        ShowWithoutWindow<CSYanHuaActChouJiangRes>(IFireworksUI_Event.ChouJiangSuccess, static res => res.BootyList);
        ShowWithoutWindow<CSQuShuiDrawPrizeRes>(IQuShuiLiuShangUI_Event.UpdateDrawPrizeData, static res => res.BootyList);
        ShowWithoutWindow<CSXianJunActTurnRes>(IWelfareUI_Event.OnXianJunBaoKuTurnResult, static res => res.BootyAwardList);
        ShowWithoutWindow<CSZhaoCaiActInputRes>(IWelfareUI_Event.OnRecvZhaoCaiInputRes, ZhaoCaiUI.PrizeOf);
        ShowWithoutWindow<CSIslandGiftDrawRes>(IWelfareUI_Event.SendTruningGiftData, static res => res.BootyAwardList);
        ShowWithoutWindow<CSBootyAwardList>(IFaBaoNewUI_Event.PlayXunBaoAnimation, static found => found);
        ShowWithoutWindow<CSBootyAwardList>(IDanYaoUI_Event.OnDanYaoCompoundSuccess, static pills => pills);

        var shot = IImmortalCelebrationUI_Event.StartShotArrowAnimation;
        var roll = IGreatAdventureUI_Event.GreatAdventureMove;
        GameEvent.AddListener(shot, () => ShowIfUnhandled(shot, ImmortalCelebrationDataMgr.Instance.ArcheryAwardList));
        GameEvent.AddListener<List<int>>(roll, _ => ShowIfUnhandled(roll, GreatAdventureDataMgr.Instance.ShowAward));

        var stone = IEquipUI_Event.OnItemComboundSuccess;
        var skill = IHorseLogic_Event.OnSkillCompoundResult;
        GameEvent.AddListener<uint, uint>(stone, (before, after) => ShowIfUnhandled(stone, () => StoneCompoundResultUI.Open(before, after)));
        GameEvent.AddListener<bool, uint>(skill, (isSuccess, itemId) =>
            ShowIfUnhandled(skill, () => GameEvent.Get<IHorseUI>().ShowComposeResultUI(isSuccess, itemId)));
    }

    /// <summary>Shows rewards on the home screen, for a draw that is revealed through several events.</summary>
    public static void ShowAtHome(CSBootyAwardList rewards) => DelayedWindowsProgress.ShowAtHome(() => GameClient.ShowRewards(rewards));

    /// <summary>Shows the rewards of this event if the window that would reveal them is closed.</summary>
    private static void ShowWithoutWindow<T>(int reveal, Func<T, CSBootyAwardList?> rewardsOf) =>
        GameEvent.AddListener<T>(reveal, res => ShowIfUnhandled(reveal, rewardsOf(res)));

    /// <inheritdoc cref="ShowIfUnhandled(int, Action)"/>
    private static void ShowIfUnhandled(int reveal, CSBootyAwardList? rewards)
    {
        if (rewards is not null)
            ShowIfUnhandled(reveal, () => GameClient.ShowRewards(rewards));
    }

    /// <summary>Shows the rewards on the home screen, unless a window handles the event.</summary>
    private static void ShowIfUnhandled(int reveal, Action show)
    {
        if (!UIBase.IsHandled(reveal))
            DelayedWindowsProgress.ShowAtHome(show);
    }
}
