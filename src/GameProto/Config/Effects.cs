namespace ResDef;

[Record]
public partial class CommonEffectConfig
{
    public uint ID; // names the effect in other tables and in code
    [Text(1024)] public string EffectDes; // for people; nothing reads it
    [Text(256)] public string EffectPath; // the template of content/Effect
    public float DurTime; // seconds that it is shown
    public float Scale; // its size
    public float DelayDestroyTime; // seconds after its end
    public byte SortlayerType; // SkillEffectSortlayer
}

[Record]
public partial class ActorEffectConfig
{
    public uint ID;
    [Text(256)] public string Path;
    [Text(64)] public string Dummy;
    public float EffectGapTime; // seconds between two plays
    public float EffectPlayTime; // seconds that it is shown
    [Text(128)] public string IOSVestBag;
    public int EffectSortLayer; // before or behind the figure: `SkillEffectSortlayer`
}

[Record]
public partial class FaBaoEffectConfig
{
    public uint ID;
    [Text(256)] public string Path;
    [Text(64)] public string Dummy;
    public float Scale;
}
