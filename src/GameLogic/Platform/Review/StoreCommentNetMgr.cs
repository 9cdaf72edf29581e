/*
 * Connects the server's store review messages to StoreCommentDataMgr and sends the two requests,
 * one reporting the review and one claiming its reward. The report normally goes through
 * ReportReviewSoon, whose global coroutine waits before sending.
 */
using System.Collections;
using Engine;
using net;

namespace Q9Game;

/// <summary>Messages of the reward for a store review.</summary>
public sealed class StoreCommentNetMgr : DataCenterModule<StoreCommentNetMgr>
{
    private const float c_reviewTime = 4;

    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSStoreCommentGuideConfigNotify>(StoreCommentDataMgr.Instance.UpdateStoreCommentConfig);
        GameClient.Instance.ListenWithCopy<CSStoreCommentGuideDataNotify>(StoreCommentDataMgr.Instance.UpdateStoreCommentData);
    }

    /// <summary>Reports the review after four seconds, because stores don't say whether one was written.</summary>
    public void ReportReviewSoon() => CoroutineMgr.Instance.StartGlobalCoroutine("ReqStoreCommented", ReportAfterDelay());

    /// <summary>
    /// Sending changes no local state: IsCommented turns true only once a data notification says
    /// so, and until then the window still offers the review.
    /// </summary>
    public void ReqStoreCommented() => GameClient.Instance.SendRequest<CSStoreCommentGuideCommentedReq, CSStoreCommentGuideCommentedRes>();

    public void ReqStoreCommentGetAward() => GameClient.Instance.SendRequest<CSStoreCommentGuideGetAwardReq, CSStoreCommentGuideGetAwardRes>();

    private IEnumerator ReportAfterDelay()
    {
        yield return Wait.Seconds(c_reviewTime);
        ReqStoreCommented();
    }
}
