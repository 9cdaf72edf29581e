using net;
using ResDef;

namespace Q9Game;

/// <summary>How the windows of treasures say what one does.</summary>
public static class FaBaoTexts
{
    public static string None => G.R(TextDefine.ID_LABEL_FABAO_NONE);

    /// <summary>Its own power at a star and that of its resonance, a line each.</summary>
    public static string Effects(uint faBaoId, uint star, string? resonance)
    {
        var lines = new List<string>();
        if (FaBaoNewConfigMgr.Instance.GetEffectDesc(faBaoId, star) is { } own) lines.Add(G.R(TextDefine.ID_LABEL_FABAO_POWER_LINE, own));
        if (resonance is not null) lines.Add(G.R(TextDefine.ID_LABEL_FABAO_RESONANCE_LINE, resonance));
        return lines.Count == 0 ? G.R(TextDefine.ID_LABEL_FABAO_POWER_LINE, None) : string.Join('\n', lines);
    }

    /// <summary>As the player has it, or would get it.</summary>
    public static string Effects(uint faBaoId)
    {
        var data = FaBaoNewDataMgr.Instance;
        var promise = FaBaoNewConfigMgr.Instance.GetFaBaoBaseConfig(faBaoId) is { IsCiTiao: 1 } ? G.R(TextDefine.ID_LABEL_FABAO_GAINS_POWER) : null;
        return Effects(faBaoId, data.GetShownStar(faBaoId), data.GetActiveGongMingDescribe(data.GetEntryOrBlank(faBaoId).ResonanceID) ?? promise);
    }

    public static string StarBonus(FaBaoNewUpStarConfig? star) =>
        star is null ? None : G.R(TextDefine.ID_LABEL_FABAO_BASE_ATTRIBUTES, Percent(star.UpStarBaseRatio));

    /// <summary>What the next star adds to that bonus.</summary>
    public static string StarGain(FaBaoNewUpStarConfig? star, FaBaoNewUpStarConfig next) =>
        G.R(TextDefine.ID_LABEL_FABAO_STAR_GAIN, Percent(next.UpStarBaseRatio - (star?.UpStarBaseRatio ?? 0)));

    public static float Percent(float ratio) => MathF.Round(ratio * 100, 2);

    public static string Kind(FaBaoNewBaseConfig cfg)
    {
        var isPassive = cfg.FaBaoType == (int)FABAONEW_TYPE.FABAONEW_TYPE_PASSIVE;
        return G.R(isPassive ? TextDefine.ID_LABEL_FABAO_KIND_PASSIVE : TextDefine.ID_LABEL_FABAO_KIND_ACTIVE);
    }

    public static string Level(CSFaBaoNewEntry entry) => entry.Quality == 0 ? "" : G.R(TextDefine.ID_LABEL_FABAO_LEVEL, entry.Quality);
}
