namespace ResDef;

[Record]
public partial class TextConfig
{
    public uint ID; // `TextDefine`
    public short ArgNum; // number of placeholders; set by the content builder
    [Text(5120)] public string Content; // the text, with {0} and {1} for its values
}

[Record]
public partial class LanguageConfig
{
    public uint LanguageID;
    [Text(256)] public string SignName;
    public byte IsSupport; // 1: offered before the server has sent its list
    [Text(256)] public string Text;
}

/// <summary>The translation of a sprite that shows writing.</summary>
[Record]
public partial class UIAtlasConvConfig
{
    [Text(128)] public string KeyAtlas; // nothing reads it
    [Text(128)] public string SpriteName;
    [Text(128)] public string LocaleAtlas; // nothing reads it
    [Text(128)] public string LocaleSprite; // sprite that replaces it
}

/// <summary>A text of the launcher, which runs before <see cref="TextConfig"/> can be read.</summary>
[Record]
public partial class TarvTextConfig
{
    public uint ID;
    public short ArgNum; // number of placeholders; set by the content builder
    [Text(1536)] public string Content;
}

[Record]
public partial class TarvColorConfig { public uint ID; [Text(32)] public string Color; }
