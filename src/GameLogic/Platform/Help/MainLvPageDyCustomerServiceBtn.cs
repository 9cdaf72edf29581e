/*
 * Offers customer service on the home screen, where the host supports it.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the host's customer service.</summary>
public sealed class MainLvPageDyCustomerServiceBtn()
    : MainLevelPageBtnBase(FuncType.FUNC_TYPE_DOUYIN_CUSTOMERSERVICE, ActivityType.ACTIVITY_TYPE_DOUYIN_CUSTOMERSERVICE)
{
    protected override bool StaysAfterEnd => true;

    /// <summary>
    /// The checks run from left to right, so MiniGameNested isn't asked outside a mini-game.
    /// </summary>
    protected override bool IsShown => base.IsShown && MiniGameLib.IsMiniGame() && MiniGameNested.Instance.IsDyGame();

    protected override void Open() => MiniGameNested.Instance.OpenCustomerService();
}
