namespace ResDef;

[Record]
public partial class CommonEffectConfig
{
    public uint ID; // id used in other tables and in code
    [Text(1024)] public string EffectDes; // for developers; nothing reads it
    [Text(256)] public string EffectPath; // template in content/Effect
    public float DurTime; // duration in seconds
    public float Scale;
    public float DelayDestroyTime; // seconds until it is removed after its end
    public byte SortlayerType; // `SkillEffectSortlayer`
}

[Record]
public partial class ActorEffectConfig
{
    public uint ID;
    [Text(256)] public string Path;
    [Text(64)] public string Dummy;
    public float EffectGapTime; // seconds between two plays
    public float EffectPlayTime; // duration in seconds
    [Text(128)] public string IOSVestBag; // nothing reads it
    public int EffectSortLayer; // `SkillEffectSortlayer`: in front of or behind the model
}

[Record]
public partial class FaBaoEffectConfig
{
    public uint ID;
    [Text(256)] public string Path;
    [Text(64)] public string Dummy;
    public float Scale;
}
