namespace PracticeServer.Web;

/// <summary>What players read before they enter.</summary>
public static class Notices
{
    public const string Maintenance = "峨眉正在修缮山门。 Emei is repairing its gate.";

    public const string Full = "此服已满，不再接待新人。 This server takes no more newcomers.";

    public const string Friends = $"""
        {c_head}
        <h1>江湖志</h1>
        <p>这一页由游戏自己的服务器提供，只在这台电脑上。</p>
        <p>This page comes from the game's own server, on this machine only.</p>
        """;

    public const string Survey = $"""
        {c_head}
        <h1>江湖可好？</h1>
        <p>How do you like the road so far?</p>
        <p><a href="?stars=1">★</a> &emsp; <a href="?stars=2">★★</a> &emsp; <a href="?stars=3">★★★</a></p>
        """;

    public const string Service = $"""
        {c_head}
        <h1>客服 Customer service</h1>
        <p>练习场无人值守。常见问题请看登录页的公告。</p>
        <p>Nobody is on duty at the practice server. The notices on the title screen may help.</p>
        """;

    public const string Thanks = $"{c_head}<h1>多谢！</h1><p>Thank you. A letter waits for you in the game.</p>";

    private const string c_head = """
        <!doctype html><title>剑客 Wandering Swordsmen</title>
        <body style="font: 1.3em serif; max-width: 32em; margin: 4em auto; color: #2b2622; background: #f4ecd8">
        """;

    public static readonly object News = new
    {
        list = new[]
        {
            Notice("练习场 Practice", "new",
                "欢迎来到江湖！\n\n"
                + "这里只有你自己：游戏在本机上启动了自己的服务器。"
                + "你的角色、银两和进度都保存在这台电脑上，随时可以离开，随时可以回来。\n\n"
                + "Welcome, wanderer!\n\n"
                + "You have this world to yourself: the game runs a server of its own on this machine. "
                + "Your hero and all he earns are kept here. Leave and return whenever you like."),
            Notice("帮助 Help", "", """
                帐号：任取一名即可，第一次登录时自动创建。

                Account: any name will do. It is made when you first log in with it.
                """),
            Notice("礼包 Gifts", "", """
                在设置里的“礼包码”中输入 JIANGHU 或 YUNSHAN，每个角色各领一次。

                Enter JIANGHU or YUNSHAN as a gift code in the settings. Each hero can take either once.
                """),
        },
    };

    public static readonly object Agreement = Text("用户协议 Terms", """
        本程序按原样提供，供你在本机上游玩。请尊重他人，适度游戏。

        The game comes as it is, for you to play on this machine. Be kind to others, and rest in between.
        """);

    public static readonly object Privacy = Text("隐私政策 Privacy", """
        帐号名、经过加密处理的密码和游戏进度只保存在这台电脑上，不会发送给任何人。

        Your account's name, a scrambled form of its password and your progress are kept on this machine only, and sent to nobody.
        """);

    private static object Notice(string title, string status, string text) => new { title, status, url = "", descTxt = text };

    private static object Text(string title, string text) => new { title, content = text, content_url = "" };
}
