namespace Q9Game;

public enum CommonChooseType
{
    NoneType = 0,
    ChoosePet = 1,
    ChooseQiYuan = 2,
    ChooseFaBaoHunLing = 3,
}

/// <summary>What the window for choosing levels of quality shows.</summary>
public sealed class CommonChooseParam
{
    public string m_textName = "", m_textTip = "";
    public CommonChooseType m_ChooseType;

    /// <summary>Takes the chosen levels.</summary>
    public Action<List<int>>? OkBtnCb;

    /// <summary>Told to who chose nothing.</summary>
    public TextDefine m_notChooseTips;
}
