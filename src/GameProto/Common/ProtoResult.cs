namespace net;

/// <summary>The outcome that replies carry, as a text to show when it is none.</summary>
[Record]
public partial class ProtoResult
{
    /// <summary>0 for success, else the id of the text that explains the failure.</summary>
    public int Ret;

    /// <summary>The arguments for the text's placeholders.</summary>
    public byte ParamCnt;
    [Count(nameof(ParamCnt), 8), Text(64)] public string[] Params;
}
