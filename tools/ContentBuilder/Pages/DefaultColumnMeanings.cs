/*
 * Explains a column by its name when nothing better is known about it. Find first tries two rules
 * that also look at the table's name, then goes through the patterns from top to bottom, so their
 * order decides: "IsEffect" is "an effect", not "1 for yes". TableColumns puts these texts behind
 * its other sources, so they show only where those are empty.
 */
using System.Text.RegularExpressions;

namespace ContentBuilder;

/// <summary>Default explanations for columns without a comment, by their names.</summary>
internal static class DefaultColumnMeanings
{
    /// <summary>Patterns of names with their explanations. The first match counts.</summary>
    private static readonly (string Names, string Meaning)[] s_meanings =
    [
        ("^(ID|Id)$", "names the row, also in other tables"),
        ("(Name|Desc|Des|Text|Tips|Content|Dialogue)$", "what players read"),
        ("(Icon|Image|Img|Picture|Sprite)$", "a drawing"),
        ("Path$", "a template, by its path"),
        ("Colou?r$", "a colour as `rrggbb`"),
        ("(Currency|Money)Type$", "the `CurrencyType` of the sum beside it"),
        ("(Currency|Money)(Cnt|Num|Count)$", "how much of the money"),
        ("BootyID$", "the rewards: rows of `BootyConfig`"),
        ("ItemID$", "goods"),
        ("Item(Cnt|Num|Count)$", "how many of the goods"),
        ("ModelID$", "a figure"),
        ("LevelID$", "a level"),
        ("SkillID$", "a skill"),
        ("(EffectID|Effect)$", "an effect"),
        ("^AITaskID$", "how it behaves: a row of `AITaskConfig`"),
        ("^Dummy$", "where on the figure it is"),
        ("Quality$", "`ColorQuality`"),
        ("^(MinPlayerLv|MinRole(Lv|Level)|Need(Role|Player)Level|OpenLevel)$", "the hero's level that it takes"),
        ("^(Skill)?(Lv|Level|Star|StarLv|StarLevel|QualityLevel|Stage)$", "the level, stars or stage that the row is for"),
        ("^(RankMin|RankMax|MinRank|MaxRank)$", "the places that the row is for"),
        ("^(Min|Max)(Lv|Level|Score)$", "where the range that the row is for begins or ends"),
        ("(Sort|SortID|SortNO|SortIndex|Order)$", "its place among its like"),
        ("(Pos|Off[Ss]et)_?[XYxy]$", "where it stands"),
        ("Scale$", "its size, 1 as drawn"),
        ("Weight$", "how often it is drawn among its like"),
        ("^Atk$", "its attack"),
        ("^Hp$", "its health"),
        ("^Is[A-Z]", "1 for yes"),
    ];

    public static string Find(string table, string column)
    {
        // These tables have a row with a number for each value of an enumeration.
        if (Regex.IsMatch(table, "Param|Func") && Regex.IsMatch(column, "^(Func)?(Param|Val|ParamValue)$"))
            return "the value of what the row's id names";

        // The length check keeps a plain "ID" out, because the empty rest of it would be found in
        // any table's name. "SkillID" tells "which one the row is for" in a table "SkillLevel",
        // but is "a skill" in a table "Shop".
        var isOwnId = column.Length > 2 && column.EndsWith("ID", StringComparison.Ordinal) && table.Contains(column[..^2], StringComparison.Ordinal);
        // Without a match, FirstOrDefault gives a tuple whose Meaning is null, hence the empty
        // string at the end.
        return isOwnId ? "which one the row is for" : s_meanings.FirstOrDefault(usual => Regex.IsMatch(column, usual.Names)).Meaning ?? "";
    }
}
