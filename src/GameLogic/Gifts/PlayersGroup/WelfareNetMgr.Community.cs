using net;

namespace Q9Game;

/// <summary>Messages of the questionnaire, the recommended web game and the players' chat group.</summary>
public sealed partial class WelfareNetMgr
{
    /// <summary>Reports that the player has opened the window, which clears its red dot.</summary>
    public void ReqJoinGroupActClick() => Client.SendRequest<CSJoinGroupActClickReq, CSJoinGroupActClickRes>();

    private static void ListenToCommunity()
    {
        Client.ListenWithCopy<CSQuestionnaireCfg>(Data.HandQuestionCfg);
        Client.Listen<CSQuestionnaireData>(Data.HandQuestionData);
        Client.Listen<CSNotifyH5GameCfg>(static cfg => Data.H5GameUrl = cfg.Url);
        Client.Listen<CSNotifyJoinGroupActCfg>(static cfg => Data.JoinQQGroupString = cfg.QQ);
        Client.Listen<CSNotifyJoinGroupActData>(static data => Data.UpdateJoinQQGroupRed(data.IsClick == 0));
    }
}
