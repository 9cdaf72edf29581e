using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace ContentBuilder.Tests;

/// <summary>Checks that the game's folders that serve all features depend on none: a feature registers what they need, or listens to their events.</summary>
public sealed partial class NamesInCodeTests
{
    private const string c_shared = "Shared";

    /// <summary>Folders that aren't features: these, the hero, his model, the lists of all features, and what no player can reach.</summary>
    private static readonly string[] s_others = [c_shared, "Player", "Presentation", "Features", "Dormant"];

    /// <summary>Developers' tools look into everything.</summary>
    private static readonly string[] s_tools = ["Shared/Frame/Developer/", "Shared/Frame/Debugging/"];

    /// <summary>Classes that are named nevertheless, by the reason.</summary>
    private static readonly Dictionary<string, string[]> s_exceptions = new()
    {
        ["The game is at home or in a battle: windows pause it, a logout ends it"] = ["BattleSys"],
        ["The hero is shown with what he wears, rides and wields"] =
            ["PlayerEquipData", "PlayerFashionData", "FashionInfo", "HorseSys", "FaBaoNewDataMgr"],
        ["What the player lacks is sold on the spot, unless purchases are hidden"] =
            ["ShopDataMgr", "ShopNetMsgMgr", "QuickBuyItemData", "QuickBuyUI", "QuickBuyRewardUI", "WelfareDataMgr"],
        ["The login leads a new hero to his story, and learns which card has started the game"] = ["GuideSys", "DouYinDataMgr"],
    };

    [Fact]
    public void Shared_folders_name_no_feature()
    {
        var folders = All<BaseTypeDeclarationSyntax>(s_client).Where(static type => type is not InterfaceDeclarationSyntax)
            .ToLookup(static type => type.Identifier.Text, static type => PathOf(type).Split('/')[0]);
        var features = folders.Where(static type => !type.Any(s_others.Contains))
            .Select(static type => type.Key).ToHashSet();
        var files = s_client.Where(static file => PathOf(file).Split('/')[0] == c_shared && !s_tools.Any(PathOf(file).StartsWith));
        var named = All<SimpleNameSyntax>([.. files]).Where(name => features.Contains(name.Identifier.Text) && !IsMember(name)).ToArray();

        var known = s_exceptions.Values.SelectMany(static names => names).ToArray();
        AssertNone(named.Where(name => !known.Contains(name.Identifier.Text)).Select(Place));
        Assert.Empty(known.Except(named.Select(static name => name.Identifier.Text)));

        // Templates name components.
        var templates = Directory.EnumerateFiles(Path.Combine(Root, "src/GameLogic", c_shared), "*.xml", SearchOption.AllDirectories);
        AssertNone(templates.SelectMany(template => Regex.Matches(File.ReadAllText(template), @"\w+")
            .Where(word => features.Contains(word.Value)).Select(word => $"{Path.GetRelativePath(Root, template)}: {word.Value}")));
    }

    private static bool IsMember(SimpleNameSyntax name) => name.Parent is MemberAccessExpressionSyntax access && access.Name == name;

    private static string PathOf(SyntaxNode node) => node.SyntaxTree.FilePath.Replace('\\', '/')["src/GameLogic/".Length..];
}
