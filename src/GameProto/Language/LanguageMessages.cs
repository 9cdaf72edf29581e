namespace net;

/// <summary>Asks for the server's texts in another language.</summary>
[Message(2052)]
public partial class CSSetLangReq
{
    public int Lang;
}

[Message(2053)]
public partial class CSSetLangRes
{
    public ProtoResult Result;
    public int Lang;
}

[Record]
public partial class CSLanguageCfgEntry
{
    public uint LanguageID;
}

/// <summary>The languages that the server offers, in its order.</summary>
[Message(11807)]
public partial class CSLanguageConfigNotify
{
    [Count<int>("LanguageCfgLen", 20)] public List<CSLanguageCfgEntry> LanguageCfgList;
}
