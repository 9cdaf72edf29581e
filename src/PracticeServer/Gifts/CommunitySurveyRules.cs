using System.Security.Cryptography;
using net;
using ResDef;
using static PracticeServer.Gifts;

namespace PracticeServer;

/// <summary>Survey (Gifts/PlayersGroup). A questionnaire on the server's own web page. The reward for answering it is mailed, once.</summary>
public sealed class CommunitySurveyRules() : Festival(FuncType.FUNC_TYPE_QUESTIONNAIRE)
{
    private const int c_keySize = 16;

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_QUESTIONNAIRE];

    public override string SavedAs => "SurveyRules";

    /// <param name="key">The key that was sent to the hero's client.</param>
    /// <returns>False when the key is wrong or its hero is offline.</returns>
    public static bool RecordAnswer(GameServer server, string key, int stars)
    {
        var player = server.Playing.FirstOrDefault(one => one.Role.Get<Survey>() is { Key.Length: > 0 } survey && survey.Key == key);
        if (player is null)
            return false;

        if (player.Role.Get<Survey>().Stars == 0)
            player.Mail("问卷奖励|Your answers", "感谢你的回答。|Thank you for telling us.", Jade(100));

        player.Role.Get<Survey>().Stars = Math.Clamp(stars, 1, 3);
        PushState(player);
        return true;
    }

    protected override void PushConfig(Player player)
    {
        var survey = player.Role.Get<Survey>();
        if (survey.Key.Length == 0)
            survey.Key = RandomNumberGenerator.GetHexString(c_keySize);

        var address = $"{player.Server.WebAddress}/survey/{survey.Key}?who=";
        player.Push<CSQuestionnaireCfg>(push => (push.Title, push.Url) = (player.Localize("问卷调查|A question"), address));
    }

    protected override void PushProgress(Player player) => PushState(player);

    private static void PushState(Player player) => player.Push<CSQuestionnaireData>(push => push.IsAward = Flag(player.Role.Get<Survey>().Stars > 0));

    private sealed class Survey
    {
        public string Key = "";
        public int Stars;
    }
}
