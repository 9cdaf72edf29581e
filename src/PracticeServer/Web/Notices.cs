/*
 * Builds the notices as plain objects and the small web pages as HTML results, all from constant
 * texts. Most texts hold a Chinese and an English half, parted by a bar, and go through
 * request.Localize when a reply is built, so one constant serves both languages. News, Terms and
 * Privacy return titles and contents as data, while the other public methods pass their texts to
 * Page, which puts them into one HTML frame. Nothing is stored between requests.
 */
using Microsoft.AspNetCore.Http;

namespace PracticeServer;

/// <summary>The notices on the login screen and on the server's web pages.</summary>
public static class Notices
{
    /// <summary>
    /// This text is handed out with both languages still in it, so whoever shows it has to localize
    /// it.
    /// </summary>
    public const string Maintenance = "峨眉正在修缮山门，请另选服务器。|Emei is repairing its gate. Choose another server for now.";

    public const string Full = "此服已满，不再接待新人。|This server takes no more newcomers.";

    private const string c_welcome = "这是你自己的江湖。"
        + "你在这里遇见的，大多是本地乡亲：游戏在本机上启动了自己的服务器。你的角色、家当和进度都保存在这台电脑上，随时可以离开，随时可以回来。"
        + "|This Jianghu is your own, wanderer. Most people you meet are this world's own folk: the game runs a server of its own on this machine. "
        + "Your hero, belongings and progress are kept here. Leave and return whenever you like.";

    /// <summary>
    /// The blank lines survive because this text goes out as data. In Page, HTML would collapse
    /// them into single spaces.
    /// </summary>
    private const string c_help = "账号：名字随你取，第一次登录便归你所有。\n\n密码：只认键盘上的字符，不经过输入法。从前用中文设的密码，可以粘贴进来。"
        + "|Account: any name will do. It is yours once you have logged in with it.\n\n"
        + "Password: only plain keyboard characters can be typed. If yours has others, paste it in.";

    private const string c_gifts = "进入游戏后点左上角的头像，在“礼包码”中输入 JIANGHU 或 YUNSHAN，每个角色各领一次。"
        + "|In the game, tap your portrait and enter JIANGHU or YUNSHAN as a gift code. Each hero can use each of them once.";

    private const string c_terms = "本程序按原样提供，供你在本机上游玩。\n\n起名、聊天和留言时，请尊重他人。\n\n"
        + "知道你账号名和密码的人，就能用你的角色，请妥善保管密码。\n\n适度游戏，江湖会等你。"
        + "|The game comes as it is, for you to play on this machine.\n\nBe kind to others, in names, in the chat and in your hero's own words.\n\n"
        + "Whoever knows your account's name and password can play your hero. Keep the password to yourself.\n\nTake a rest now and then: the road will wait.";

    private const string c_privacy = "账号名、经过加密处理的密码和游戏进度只保存在这台电脑上，不会发送给任何人。\n\n你为个人资料选的照片也保存在这里。"
        + "|Your account's name, a scrambled form of its password and your progress are kept on this machine only, and sent to nobody.\n\n"
        + "Photos you choose for your profile are kept here, too.";

    public static object News(HttpRequest request)
    {
        // The property names here and in Notice become part of the reply, so renaming a local or a
        // parameter such as status changes its shape.
        return new { list = new[] { Notice("欢迎|Welcome", "", c_welcome), Notice("帮助|Help", "", c_help), Notice("礼包|Gifts", "", c_gifts) } };

        object Notice(string title, string status, string text) =>
            new { title = request.Localize(title), status, url = "", descTxt = request.Localize(text) };
    }

    public static object Terms(HttpRequest request) => Text(request, "用户协议|Terms", c_terms);

    public static object Privacy(HttpRequest request) => Text(request, "隐私政策|Privacy", c_privacy);

    public static IResult Friends(HttpRequest request) => Page(
        request, "江湖志|News from the road", "这一页由游戏自己的服务器提供，只在这台电脑上。|This page comes from the game's own server, on this machine only.");

    public static IResult Service(HttpRequest request) => Page(
        request, "客服|Customer service",
        "本机的服务器无人值守。常见问题请看登录页的公告。|Nobody is on duty at the game's own server. The notices on the title screen may help.");

    /// <summary>
    /// The text is markup without a bar, the same in both languages. Each link holds only a query,
    /// so a click on the second requests this same address with stars=2.
    /// </summary>
    public static IResult Survey(HttpRequest request) => Page(
        request, "江湖可好？|How do you like the road so far?",
        """<a href="?stars=1">★</a> &emsp; <a href="?stars=2">★★</a> &emsp; <a href="?stars=3">★★★</a>""");

    /// <summary>
    /// Only announces the letter; sending it is left to the caller.
    /// </summary>
    public static IResult Thanks(HttpRequest request) => Page(request, "多谢！|Thank you!", "游戏里有一封信等着你。|A letter waits for you in the game.");

    private static object Text(HttpRequest request, string title, string text) =>
        new { title = request.Localize(title), content = request.Localize(text), content_url = "" };

    /// <summary>
    /// The text is inserted without HTML encoding, which the links of Survey need. Callers here
    /// pass only constants; text typed by a player would have to be encoded first.
    /// </summary>
    private static IResult Page(HttpRequest request, string title, string text) => Results.Text(
        $"""
        <!doctype html><title>{request.Localize("剑客|Wandering Swordsmen")}</title>
        <body style="font: 1.3em serif; max-width: 32em; margin: 4em auto; color: #2b2622; background: #f4ecd8">
        <h1>{request.Localize(title)}</h1>
        <p>{request.Localize(text)}</p>
        """,
        "text/html; charset=utf-8");
}
