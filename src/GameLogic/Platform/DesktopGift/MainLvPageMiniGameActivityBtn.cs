/*
 * Adds a home screen button whose red dot follows the rewards of the channel's services and whose
 * click opens their window through an event.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the rewards for the host's services.</summary>
public sealed class MainLvPageMiniGameActivityBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_CHANNEL_SERVICE, ActivityType.ACTIVITY_TYPE_CHANNEL_SERVICE)
{
    /// <summary>
    /// One service in state NoReceived is enough; new members of ChannelFunctionType are included
    /// without a change here.
    /// </summary>
    protected override bool IsRed => Enum.GetValues<ChannelFunctionType>().Any(
        static type => MiniGameActivityDataMgr.Instance.GetChannelServiceAwardState(type) == ChannelServiceAwardState.NoReceived);

    protected override int[] Events =>
    [
        IMiniGameActivityUI_Event.RefreshCollectActivityRed,
        IMiniGameActivityUI_Event.RefreshShareActivityRed,
        IMiniGameActivityUI_Event.RefreshSubscribeActivityRed,
    ];

    protected override void Open() => GameEvent.Get<IMiniGameActivityUI>().ShowMiniGameActivityUI();
}
