/*
 * Compares the drop chances in a chest's BootyConfig rows with the percentages written in the
 * matching player text, in both languages read here.
 */
using System.Text.RegularExpressions;
using Q9Game;
using ResDef;

namespace ContentBuilder.Tests;

public sealed partial class OddsTests
{
    /// <summary>The odds are in the chest's table and, once more, in a text for players.</summary>
    [Theory]
    [InlineData(33001, TextDefine.ID_LABEL_SHOP_CHANCE_CONTENT1)]
    [InlineData(33002, TextDefine.ID_LABEL_SHOP_CHANCE_CONTENT2)]
    public void The_odds_shown_to_players_match_the_chests_table(uint chest, TextDefine words)
    {
        var odds = NamesInCodeTests.Rows<BootyConfig>().Where(row => row.BootyID == chest).Select(static row => row.RandParam).ToArray();
        Assert.Equal(100, odds.Sum());
        foreach (var language in (string[])["ResBin", "ResBin_en"])
        {
            var text = BuiltContentTests.Read<TextConfig>(NamesInCodeTests.Content, $"{language}/TextConfig").Find(row => row.ID == (uint)words)!.Content;
            // Count and order matter too: the text must list its percentages in the order of the
            // chest's rows, and any further number before a "%" fails the test.
            Assert.Equal(odds, Percentage.Matches(text).Select(static match => int.Parse(match.Groups[1].Value)));
        }
    }

    [GeneratedRegex(@"(\d+)%")]
    private static partial Regex Percentage { get; }
}
