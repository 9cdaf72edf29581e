using net;
using static net.CS_CHAT_TYPE;

namespace PracticeServer;

/// <summary>
/// Chat (Social/Chat). Delivers public and private messages, and shows the equipment that is linked in them. Bots have messages in the history, and
/// answer private ones.
/// </summary>
public sealed class ChatRules : Feature
{
    /// <summary>The item that pays for a message to all servers.</summary>
    public const uint Horn = 26001;

    /// <summary>What a bot says first to a hero: to a new friend by himself.</summary>
    public const string Greeting = "幸会！后会有期[smile]|Well met! See you on the road [smile]";

    /// <summary>Index of the bot that plays the swindler.</summary>
    public const int Swindler = 14;

    /// <summary>Number of messages to all servers that cost nothing each day.</summary>
    private const int c_freeShouts = 3;

    /// <summary>Indices of the bots that welcome new heroes and look for a teammate.</summary>
    private const int c_greeter = 1, c_recruiter = 4;

    /// <summary>Maximum length of a voice message, in seconds.</summary>
    private const int c_longestVoice = 60;

    /// <summary>Seconds after which the swindler's messages are deleted.</summary>
    private const uint c_swindleTime = 600;

    private static readonly (CS_CHAT_TYPE Channel, int Speaker, string Text)[] s_gossip =
    [
        (CS_CHAT_GLOBAL, 18, "北边的雪停了，有人同行吗？|The snow has stopped up north. Anybody on the road?"),
        (CS_CHAT_GLOBAL, 12, "告示：山路积雪，北门暂闭。|Notice: the north gate stays shut until the snow melts."),
        (CS_CHAT_WORLD, Swindler, "正宗玉叶子，半价！要的私下找我。|Real jade leaves, half the price! A quiet word with me will do."),
        (CS_CHAT_WORLD, 6, "新茶到了，过路的都来喝一碗[tea]|Fresh tea has come in. Sit down, travellers [tea]"),
        (CS_CHAT_WORLD, 3, "山道上的乌鸦又把我的包子叼走了[cry]|The crows on the hill path took my steamed bun again [cry]"),
        (CS_CHAT_WORLD, 11, "别站着不动，边走边打。|Don't stand still, then!"),
        (CS_CHAT_WORLD, c_greeter, "镇上来了新面孔，欢迎[smile]|A new face in town. Welcome! [smile]"),
    ];

    private static readonly string[] s_answers =
    [
        Greeting,
        "哈哈，说得是[laugh]|Ha, true enough [laugh]",
        "改日一起闯关吧。|Let's take on a stage together some day.",
    ];

    /// <summary>What the swindler answers to those who want his bargain.</summary>
    private static readonly string[] s_excuses =
    [
        "嘘，小声点！先付玉，叶子随后就到。|Hush! You pay first, and the leaves come later.",
        "官差来了，改日再谈！|A guard! Let's talk another day.",
    ];

    public ChatRules()
    {
        On<CSChatSpeakReq, CSChatSpeakRes>(static (player, req, _) => Speak(player, req));
        On<CSChatIsRead>(static (player, req) => player.Role.Get<Whispers>().MarkAsRead(req.RoleID));
        On<CSChatDelReq, CSChatDelRes>(static (player, req, _) => player.Role.Get<Whispers>().RemoveMessages(req.RoleID));
        On<CSItemDetailReq, CSItemDetailRes>(static (player, req, res) =>
        {
            var piece = player.Server.GetRole(req.RoleID).Get<Bag>().Pieces.Find(piece => piece.Gid == req.ItemGID);
            (piece ?? throw new Refusal(RefusalReason.NoSuchThing)).FillItemData(res.ItemDetail, 1);
        });
    }

    public override void OnRoleLogin(Player player)
    {
        var server = player.Server;
        var said = server.Town.Speeches;
        if (said.Count == 0)
        {
            AddBotMessages(server);
            server.RestorePublicMessages();
        }

        foreach (var speech in said.Concat(player.Role.Get<Whispers>().Lines))
            player.PushMessage(speech);

        player.Push<CSNotifyGlobalChatCfg>(static push => (push.FreeGlobalChatCnt, push.GlobalChatCostItemID) = (c_freeShouts, (int)Horn));
        PushShouts(player);
        player.Push<CSConmunityConfigData>(push => push.ConmunityConfigList.Add(new()
        {
            ID = 1,
            Name = player.Localize("江湖茶馆（网页）|Tea house online"),
            LogoIcon = "icon_tea",
            URL = server.WebAddress + "/friends",
            Visible = 1,
        }));
    }

    /// <summary>Deletes the swindler's old public messages. Whoever has talked with him in private sees them until his next login.</summary>
    public override void OnHeartbeat(Player player)
    {
        var server = player.Server;
        var swindler = server.Bots[Swindler].Base.RoleID;
        if (server.Town.Speeches.RemoveAll(speech => speech.From == swindler && GameServer.Now > speech.Time + c_swindleTime) == 0)
            return;

        // The push would delete the private talk, too.
        foreach (var listener in server.Playing.Where(listener => !listener.Role.Get<Whispers>().Includes(swindler)))
            listener.Push<CSNotifyDelChatData>(push => push.RoleID = swindler);
    }

    public override void OnNewDay(Player player) => PushShouts(player);

    private static void AddBotMessages(GameServer server)
    {
        var town = server.Town;
        var recruiter = server.Bots[c_recruiter].Base.RoleID;
        town.Cards[++town.LastId] = new(recruiter, 0, (int)Progress.FirstElite.LevelID, 1);
        town.Speeches.Add(new(CS_CHAT_GLOBAL, recruiter, 0, "", GameServer.Now - 1) { Card = town.LastId });

        // After a restart of the server, the gossip stands where it stood: before what players have said since. The swindler's is deleted by its age.
        var morning = Season.StartOf(Season.Today);

        // The machine's clock may have been ahead when the newest hero came.
        var lastArrival = Math.Min(GameServer.Now, server.Everybody().Max(static role => role.Base.CreateTime));
        var gossip = s_gossip.Where(line => line.Speaker != c_greeter || lastArrival > GameServer.Now - ServerClock.DaySeconds);
        town.Speeches.AddRange(gossip.Select(line => new Speech(line.Channel, server.Bots[line.Speaker].Base.RoleID, 0, line.Text, line.Speaker switch
        {
            Swindler => GameServer.Now,
            c_greeter => lastArrival,
            _ => morning,
        })));
    }

    private static void Speak(Player player, CSChatSpeakReq req)
    {
        var channel = (CS_CHAT_TYPE)req.ChatType;
        Refusal.Unless(req.Text.Length > 0 && channel is >= CS_CHAT_WORLD and <= CS_CHAT_GLOBAL_PRIVATE, RefusalReason.NoSuchThing);
        var partner = channel is CS_CHAT_PRIATE or CS_CHAT_GLOBAL_PRIVATE ? player.Server.GetRole(req.ToRoleID) : null;
        Refusal.Unless(partner != player.Role, RefusalReason.Yourself);
        Refusal.Unless(partner is null || (!partner.HasBlocked(player.RoleId) && !player.Role.HasBlocked(partner.Base.RoleID)), RefusalReason.Blocked);
        if (channel == CS_CHAT_GLOBAL)
            PayShout(player);

        var to = partner?.Base.RoleID ?? 0;
        player.Server.SendMessage(new(channel, player.Role.Base.RoleID, to, req.Text.ReplaceLineEndings(" "), GameServer.Now)
        {
            VoiceId = req.VoiceID,
            VoiceUrl = req.VoiceUrl,
            VoiceTime = Math.Clamp(req.VoiceTime, 0, c_longestVoice),
        });
        player.CountDeed(Deed.Chat);
        if (partner?.IsBot() == true)
            player.Server.SendMessage(new(channel, to, player.RoleId, GetBotAnswer(player, to), GameServer.Now));
    }

    private static string GetBotAnswer(Player player, ulong bot)
    {
        var answers = bot == player.Server.Bots[Swindler].Base.RoleID ? s_excuses : s_answers;
        return answers[player.Role.Get<Whispers>().Lines.Count(line => line.From == bot) % answers.Length];
    }

    private static void PayShout(Player player)
    {
        var shouts = player.Role.GetToday<Shouts>();
        if (shouts.Free < c_freeShouts)
            shouts.Free++;
        else
            player.Pay(Horn, 1);

        PushShouts(player);
    }

    private static void PushShouts(Player player) => player.Push<CSNotifyGlobalChatData>(push => push.TotalFreeChatCnt = player.Role.GetToday<Shouts>().Free);

    /// <summary>The free messages to all servers that the hero has sent today.</summary>
    private sealed class Shouts
    {
        public int Free { get; set; }
    }
}
