using net;

namespace Q9Game;

/// <summary>The questionnaire, and the players' chat group.</summary>
public sealed partial class WelfareDataMgr
{
    public CSQuestionnaireCfg? QuestionnaireCfg { get; private set; }

    public bool IsDoneQuestionAward { get; private set; }

    /// <summary>Address of a recommended web game. Nothing reads it.</summary>
    public string H5GameUrl { get; set; } = "";

    /// <summary>The number of the players' chat group.</summary>
    public string JoinQQGroupString { get; set; } = "";

    public bool ShowJoinQQGroupRed { get; private set; }

    public void HandQuestionCfg(CSQuestionnaireCfg cfg)
    {
        QuestionnaireCfg = cfg;
        Event.UpdateQuestuionData();
    }

    public void HandQuestionData(CSQuestionnaireData data)
    {
        IsDoneQuestionAward = data.IsAward == 1;
        Event.UpdateQuestuionData();
    }

    public void UpdateJoinQQGroupRed(bool isRed)
    {
        ShowJoinQQGroupRed = isRed;
        Event.RefreshJoinQQGroupRed();
    }

    private void ClearCommunity()
    {
        QuestionnaireCfg = null;
        IsDoneQuestionAward = false;
        JoinQQGroupString = "";
        ShowJoinQQGroupRed = false;
    }
}
