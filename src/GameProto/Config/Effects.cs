namespace ResDef;

[Record]
public partial class CommonEffectConfig
{
    public uint ID;
    [Text(1024)] public string EffectDes;
    [Text(256)] public string EffectPath;
    public float DurTime; // seconds
    public float Scale;
    public float DelayDestroyTime; // seconds after its end
    public byte SortlayerType; // SkillEffectSortlayer
}

[Record]
public partial class ActorEffectConfig
{
    public uint ID;
    [Text(256)] public string Path;
    [Text(64)] public string Dummy;
    public float EffectGapTime, EffectPlayTime;
    [Text(128)] public string IOSVestBag;
    public int EffectSortLayer;
}

[Record]
public partial class FaBaoEffectConfig
{
    public uint ID;
    [Text(256)] public string Path;
    [Text(64)] public string Dummy;
    public float Scale;
}
