using net;
using ResDef;

namespace Q9Game;

/// <summary>Formats the texts about treasures that several windows show.</summary>
public static class FaBaoTexts
{
    public static string None => G.R(TextDefine.ID_LABEL_FABAO_NONE);

    /// <summary>The treasure's own effect at a star level and that of its resonance, each in a line.</summary>
    public static string FormatEffects(uint faBaoId, uint star, string? resonance)
    {
        var lines = new List<string>();
        if (FaBaoNewConfigMgr.Instance.GetEffectDesc(faBaoId, star) is { } own)
            lines.Add(G.R(TextDefine.ID_LABEL_FABAO_POWER_LINE, own));

        if (resonance is not null)
            lines.Add(G.R(TextDefine.ID_LABEL_FABAO_RESONANCE_LINE, resonance));

        return lines.Count == 0 ? G.R(TextDefine.ID_LABEL_FABAO_POWER_LINE, None) : string.Join('\n', lines);
    }

    /// <summary>The effects at the player's star level, or at the first one if the treasure isn't active.</summary>
    public static string FormatEffects(uint faBaoId)
    {
        var data = FaBaoNewDataMgr.Instance;
        var futureResonance = FaBaoNewConfigMgr.Instance.GetFaBaoBaseConfig(faBaoId) is { IsCiTiao: 1 } ? G.R(TextDefine.ID_LABEL_FABAO_GAINS_POWER) : null;
        return FormatEffects(faBaoId, data.GetShownStar(faBaoId), data.GetActiveGongMingDescribe(data.GetEntryOrBlank(faBaoId).ResonanceID) ?? futureResonance);
    }

    public static string FormatStarBonus(FaBaoNewUpStarConfig? star) =>
        star is null ? None : G.R(TextDefine.ID_LABEL_FABAO_BASE_ATTRIBUTES, ToPercent(star.UpStarBaseRatio));

    /// <summary>Formats by how much the next star increases the bonus on the base attributes.</summary>
    public static string FormatStarGain(FaBaoNewUpStarConfig? star, FaBaoNewUpStarConfig next) =>
        G.R(TextDefine.ID_LABEL_FABAO_STAR_GAIN, ToPercent(next.UpStarBaseRatio - (star?.UpStarBaseRatio ?? 0)));

    public static float ToPercent(float ratio) => MathF.Round(ratio * 100, 2);

    public static string FormatKind(FaBaoNewBaseConfig cfg)
    {
        var isPassive = cfg.FaBaoType == (int)FABAONEW_TYPE.FABAONEW_TYPE_PASSIVE;
        return G.R(isPassive ? TextDefine.ID_LABEL_FABAO_KIND_PASSIVE : TextDefine.ID_LABEL_FABAO_KIND_ACTIVE);
    }

    /// <summary>Formats the treasure's level, which the server calls its quality.</summary>
    public static string FormatLevel(CSFaBaoNewEntry entry) => entry.Quality == 0 ? "" : G.R(TextDefine.ID_LABEL_FABAO_LEVEL, entry.Quality);
}
