using net;
using ResDef;

namespace PracticeServer;

/// <summary>Languages (Shared/Config/Language). Offers the languages that the game has texts in.</summary>
public sealed class LanguageRules : Feature
{
    /// <summary>
    /// Sets the language. The client keeps its texts until the next start, and so does the server: see <see cref="Account.IsChinese"/>.
    /// </summary>
    public LanguageRules() => On<CSSetLangReq, CSSetLangRes>(static (_, req, res) =>
        res.Lang = (int)Tables<LanguageConfig>.Get(language => language.LanguageID == req.Lang && language.IsSupport == 1).LanguageID);

    public override void OnRoleLogin(Player player) => player.Push<CSLanguageConfigNotify>(static push =>
    {
        foreach (var language in Tables<LanguageConfig>.Rows.Where(language => language.IsSupport == 1))
            push.LanguageCfgList.Add(new() { LanguageID = language.LanguageID });
    });
}
