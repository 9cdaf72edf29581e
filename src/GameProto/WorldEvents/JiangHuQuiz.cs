/*
 * Carries a quiz: the questions and their opening time, the player's score with the latest answer,
 * and the exchange that submits an option and returns its correctness and reward.
 */
namespace net;

[Message(9700)]
public partial class CSNotifyJiangHuQuizQuestionData
{
    public uint OpenTime; // server seconds at which the preview starts
    public uint QuestionLibID;
    [Count<int>("QuestionCnt", 10)] public List<uint> QuestionList;
}

[Message(9701)]
public partial class CSNotifyJiangHuQuizData
{
    public uint Score, CorrectCnt, LatestQuestionID;
    public uint LatestOption; // from 0
}

[Message(9702)]
public partial class CSJiangHuQuizAnswerReq
{
    public uint QuestionID;
    /// <summary>
    /// With four options in JiangHuQuizQuestionConfig this runs from 0 to 3; 0 is the first answer,
    /// not a missing one.
    /// </summary>
    public uint Option; // from 0
}

[Message(9703)]
public partial class CSJiangHuQuizAnswerRes
{
    public ProtoResult Result;
    public byte IsCorrect;
    public CSBootyAwardList BootyAwardList;
}
