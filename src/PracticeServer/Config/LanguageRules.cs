using net;
using ResDef;

namespace PracticeServer;

/// <summary>Languages (Config/Language). Offers the languages that the game has texts in.</summary>
public sealed class LanguageRules : Feature
{
    public LanguageRules() => On<CSSetLangReq, CSSetLangRes>(static (player, req, res) =>
    {
        player.Language = res.Lang = req.Lang;
        Townsfolk.Greet(player);
    });

    public override void OnRoleLogin(Player player) => player.Push<CSLanguageConfigNotify>(static push =>
    {
        foreach (var language in Tables<LanguageConfig>.Rows.Where(language => language.IsSupport == 1))
            push.LanguageCfgList[push.LanguageCfgLen++].LanguageID = language.LanguageID;
    });
}
