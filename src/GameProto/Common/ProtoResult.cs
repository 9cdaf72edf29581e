namespace net;

/// <summary>The result of a request: success, or the text that explains the failure.</summary>
[Record]
public partial class ProtoResult
{
    /// <summary>0 for success, else the id of the text that explains the failure.</summary>
    public int Ret;

    /// <summary>The arguments for the text's placeholders.</summary>
    [Count<byte>("ParamCnt", 8), Text(64)] public List<string> Params;
}
