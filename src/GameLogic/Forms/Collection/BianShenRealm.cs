namespace Q9Game;

/// <summary>Name and look of a collection.</summary>
/// <param name="Land">Sprite of the background.</param>
/// <param name="Mist">Background colour at the bottom.</param>
public sealed record BianShenRealm(TextDefine NameId, TextDefine LockedTip, string Land, string Mist)
{
    private static readonly BianShenRealm[] s_all =
    [
        new(TextDefine.ID_LABEL_BIANSHEN_COLLECT_PRIMARY, TextDefine.ID_LABEL_BIANSHEN_COLLECT_FIRST, "hs_sj_bg_01", "b2c9d0"),
        new(TextDefine.ID_LABEL_BIANSHEN_COLLECT_MEDIUM, TextDefine.ID_LABEL_BIANSHEN_COLLECT_SEC, "hs_sj_bg_02", "b4d6c9"),
        new(TextDefine.ID_LABEL_BIANSHEN_COLLECT_HIGH, TextDefine.ID_LABEL_BIANSHEN_COLLECT_THIRD, "hs_sj_bg_03", "d0cb8d"),
    ];

    public string Name => G.R(NameId);

    public static BianShenRealm Of(uint collectType) => s_all.ElementAtOrDefault((int)collectType - 1) ?? s_all[0];
}
