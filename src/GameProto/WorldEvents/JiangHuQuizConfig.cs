namespace ResDef;

[Record]
public partial class JiangHuQuizQuestionConfig
{
    public uint QuestionLibID; // topic: row of `JiangHuQuizQuestionLibConfig`
    public uint QuestionID;
    public uint Weight; // nothing reads it
    [Text(256)] public string QuestionDesc;
    [Fixed(4), Text(32)] public string[] Option; // possible answers
    [Fixed(4)] public byte[] CorrectOption; // 1: correct
    public uint CorrectScore; // points for the right answer
    public uint WrongScore; // points for a wrong one
    [Fixed(3)] public uint[] CorrectExtraScore; // nothing reads it
    public uint CorrectBootyID, WrongBootyID;
}

[Record]
public partial class JiangHuQuizQuestionLibConfig { public uint QuestionLibID, Weight; [Text(256)] public string Name; }

[Record]
public partial class JiangHuQuizParamConfig
{
    public uint FuncID; // `JiangHuQuizParam`
    public float Param;
}

public enum JiangHuQuizParam
{
    JIANGHU_QUIZ_PARAM_QUESTION_NUM = 1,
    JIANGHU_QUIZ_PARAM_BROADCAST_TOP_X = 2,
    JIANGHU_QUIZ_PARAM_PREVIEW_TIME = 3, // seconds
    JIANGHU_QUIZ_PARAM_QUESTION_TIME_LIMIT = 4, // seconds
}
