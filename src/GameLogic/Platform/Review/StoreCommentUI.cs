/*
 * Leads the player from the review to its reward with a single button. StoreCommentDataMgr holds
 * the state, and the two update events redraw texts and button separately. The first click opens
 * the store and schedules the report; once the server's data marks the review as written, the same
 * button claims the reward.
 */
using Engine;

namespace Q9Game;

/// <summary>Asks for a store review. Outside iOS it also gives a reward.</summary>
public sealed class StoreCommentUI : UIWindow
{
    [Child("m_goIos")] private SceneObject m_goIos;
    [Child("m_goAndroid")] private SceneObject m_goAndroid;
    private ZorText m_textIos, m_textAndroid, m_textReview;
    [Child] private RewardRow m_rewards;
    private Button m_btnReview;
    private SceneObject m_goRedNode;

    private static StoreCommentDataMgr Data => StoreCommentDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty() => m_btnReview.Clicked.Add(OnClickToReivewBtn);

    protected override void RegisterEvent()
    {
        AddUIEvent(IStoreCommentUI_Event.UpdateStoreCommentConfig, ShowConfig);
        AddUIEvent(IStoreCommentUI_Event.UpdateStoreCommentData, ShowState);
    }

    protected override void OnCreate()
    {
        m_goIos.SetActive(DPlatform.IsIosPlatform());
        m_goAndroid.SetActive(!DPlatform.IsIosPlatform());
        ShowConfig();
        ShowState();
    }

    /// <summary>
    /// Tells listeners that the window is gone, whichever way it was closed.
    /// </summary>
    protected override void OnDestroy() => GameEvent.Get<IStoreCommentUI>().OnStoreCommentUIClose();

    /// <summary>Opens the store's review page. A desktop has no store, so there nothing opens.</summary>
    private static void OpenStore()
    {
        if (!DPlatform.IsIosPlatform() && !DPlatform.IsAndroidPlatform())
            return;

        // The region is tested before the platform, so KR uses its own request on both iOS and
        // Android.
        if (BaseConfigInfo.LocalAreaType == LocalAreaType.KR)
            DealMessageUtil.Instance.DealMessageFuc("RequestStoreReview");
        else if (DPlatform.IsIosPlatform())
            DZorLib.RequestStoreComment("", "");
        else
            DZorLib.RequestStoreReivew();
    }

    private static void OnClickToReivewBtn()
    {
        // After the review the store isn't opened again. A click then claims a pending reward or,
        // if none is left, does nothing.
        if (Data.IsCommented())
        {
            if (Data.HaveAwardToGet())
                StoreCommentNetMgr.Instance.ReqStoreCommentGetAward();

            return;
        }

        OpenStore();
        StoreCommentNetMgr.Instance.ReportReviewSoon();
    }

    /// <summary>
    /// The configuration may not have arrived yet, in which case the texts stay empty until its
    /// event calls this again.
    /// </summary>
    private void ShowConfig()
    {
        m_textIos.Text = Data.GetConfig()?.IOSTextDesc ?? "";
        m_textAndroid.Text = Data.GetConfig()?.AndroidRewardTextDesc ?? "";
        m_rewards.ShowRewards(Data.GetConfig()?.BootyAwardList);
    }

    private void ShowState()
    {
        var canClaim = Data.HaveAwardToGet();
        // On Android a written review changes the label to the claim text, and it keeps that text
        // after the claim. On iOS the label never changes.
        var earnsReward = Data.IsCommented() && !DPlatform.IsIosPlatform();
        m_textReview.Text = G.R(earnsReward ? TextDefine.ID_LABEL_STORECOMMENT_GET_AWARD : TextDefine.ID_LABEL_STORECOMMENT_TOCOMMENT);
        // On Android the button turns grey only after the claim; on iOS, where nothing can be
        // claimed, as soon as the review is recorded.
        UISpriteHelper.Instance.SetGray(m_btnReview.SceneObject, Data.IsCommented() && !canClaim);
        m_goRedNode.SetActive(canClaim);
    }
}
