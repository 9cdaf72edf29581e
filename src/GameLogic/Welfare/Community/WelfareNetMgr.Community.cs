/*
 * Sends the click on the group offer, and routes the questionnaire and group messages into the
 * welfare data once ListenToCommunity has run.
 */
using net;

namespace Q9Game;

public sealed partial class WelfareNetMgr
{
    public void ReqJoinGroupActClick() => Client.Ask<CSJoinGroupActClickReq, CSJoinGroupActClickRes>();

    private static void ListenToCommunity()
    {
        Client.Keep<CSQuestionnaireCfg>(Data.HandQuestionCfg);
        Client.Listen<CSQuestionnaireData>(Data.HandQuestionData);
        Client.Listen<CSNotifyJoinGroupActCfg>(static cfg => Data.JoinQQGroupString = cfg.QQ);
        // IsClick 0 passes true, so the mark is asked for until a click is recorded.
        Client.Listen<CSNotifyJoinGroupActData>(static data => Data.UpdateJoinQQGroupRed(data.IsClick == 0));
    }
}
