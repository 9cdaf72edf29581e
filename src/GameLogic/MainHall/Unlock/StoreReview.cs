/*
 * Checks platform, region, address and level locally, and only then sends the device id to the
 * configured address. The reply arrives in OnAnswer, which may open the dialog.
 */
using ResDef;

namespace Q9Game;

/// <summary>Asks iOS players in China for a store review when they reach a certain level, unless they have written one.</summary>
public static class StoreReview
{
    public static void AskAfterLevelUp()
    {
        if (!DPlatform.IsIosPlatform() || BaseConfigInfo.LocalAreaType != LocalAreaType.CN)
            return;

        if (PlatformConfigMgr.Instance.CheckCommentPath is not { Length: > 0 } address)
            return;

        // Only the exact level asks: with a parameter of 20, level 21 doesn't. Missing player data
        // gives null, which also differs.
        if (DataCenterSys.Instance.m_curPlayerData?.Level != ParamConfigMgr.Instance.GetIntParam(FuncIdDef.GuildReviewLv))
            return;

        DHttpRequest.Request(new HttpRequestUrl(address).AddParam("idfa", DZorLib.GetDeviceID()).UrlFullPath, OnAnswer);
    }

    private static void OnAnswer(int result, string text)
    {
        // A failed request, unreadable text or a missing key ends here, so no question appears
        // without a usable reply.
        if (result != 0 || DJson.Deserialize(text) is not { } answer || !answer.ContainsKey("is_comment") || answer.GetIntDataByKey("is_comment") == 1)
            return;

        var question = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_LABEL_COMM_TIP),
            m_content = G.R(TextDefine.ID_LABEL_REVIEW),
            m_pivotType = TextPivotType.Left,
        };
        question.m_arrBtnName[0] = G.R(TextDefine.ID_LABEL_CANCEL_REVIEW);
        // Only this button, index 1, gets the review request as its action.
        question.SetButtonInfo(1, G.R(TextDefine.ID_LABEL_CONFIRM_REVIEW), null, DZorLib.RequestStoreReivew);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }
}
