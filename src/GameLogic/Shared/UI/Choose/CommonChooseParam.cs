namespace Q9Game;

public enum CommonChooseType
{
    NoneType = 0,
    ChoosePet = 1,
    ChooseQiYuan = 2,
    ChooseFaBaoHunLing = 3,
}

/// <summary>Parameters of the window where the player chooses quality levels.</summary>
public sealed class CommonChooseParam
{
    public string m_textName = "", m_textTip = "";
    public CommonChooseType m_ChooseType;

    /// <summary>Receives the chosen levels.</summary>
    public Action<List<int>>? OkBtnCb;

    /// <summary>Message if nothing is chosen.</summary>
    public TextDefine m_notChooseTips;
}
