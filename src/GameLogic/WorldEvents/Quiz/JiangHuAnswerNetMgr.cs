using net;

namespace Q9Game;

/// <summary>Events of the quiz.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IJiangHuAnswerUI
{
    void ShowJiangHuAnswerUI();

    /// <summary>The phase, the question or the player's score has changed.</summary>
    void UpdateQuestionData();
}

/// <summary>Receives the questions of the quiz, and sends the player's answers.</summary>
public sealed class JiangHuAnswerNetMgr : DataCenterModule<JiangHuAnswerNetMgr>
{
    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyJiangHuQuizQuestionData>(JiangHuAnswerDataMgr.Instance.UpdateQuizQuestionData);
        GameClient.Instance.ListenWithCopy<CSNotifyJiangHuQuizData>(JiangHuAnswerDataMgr.Instance.UpdateQuestionData);
    }

    public void ReqJiangHuQuizAnswer(uint questionID, uint option) => GameClient.Instance.SendRequest<CSJiangHuQuizAnswerReq, CSJiangHuQuizAnswerRes>(
        req => (req.QuestionID, req.Option) = (questionID, option),
        static res =>
        {
            if (res.BootyAwardList.AwardItemCnt == 0)
                return;

            GameClient.ShowRewards(res.BootyAwardList);
            UISys.Mgr.ShowTipMsg(res.IsCorrect != 0 ? TextDefine.ID_TIPS_QUIZ_RIGHT : TextDefine.ID_TIPS_QUIZ_WRONG);
        });
}
