/*
 * Checks which requests the web server answers, which files it hands out and what it keeps on
 * disk. Each test gets its own Practice in a temporary folder, and m_web sends requests to that
 * server's address. Many tests compare the answer with the state behind it, reached through
 * m_practice.Game, or put files into the same folder while the server runs. The photo tests call
 * Photos directly through IsKept instead of going over HTTP.
 */
using System.Net;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Engine;
using Microsoft.AspNetCore.Http;
using net;
using PracticeServer.Tests.Requests;

namespace PracticeServer.Tests;

public sealed class WebServerTests : IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;
    private readonly Practice m_practice;
    private readonly HttpClient m_web;

    public WebServerTests()
    {
        m_practice = new(new SaveFile(Path.Combine(m_folder, "save.json")), isApart: true);
        // The address is known only once the practice has been built, so the client comes second.
        m_web = new() { BaseAddress = new(m_practice.Address) };
    }

    /// <summary>
    /// The practice holds on to its save file, so it must be disposed of before the folder is
    /// deleted.
    /// </summary>
    public void Dispose()
    {
        m_web.Dispose();
        m_practice.Dispose();
        Directory.Delete(m_folder, recursive: true);
    }

    [Theory]
    [InlineData("Host", "other.example", false)]
    [InlineData("Origin", "http://other.example", false)]
    [InlineData("Origin", "null", false)]
    [InlineData("Sec-Fetch-Site", "cross-site", false)]
    [InlineData("Sec-Fetch-Site", "none", true)]
    public async Task Requests_from_other_sites_are_refused(string header, string value, bool isServed)
    {
        // A changed Host affects only the header; the connection still goes to BaseAddress.
        m_web.DefaultRequestHeaders.Add(header, value);
        using var answer = await m_web.GetAsync("/account?uuid=me&passwd=");
        // Asking for an account also registers it, so a refused request must both fail and leave
        // no account behind.
        Assert.Equal((isServed, isServed), (answer.IsSuccessStatusCode, m_practice.Game.Save.Accounts.Accounts.Count > 0));
    }

    [Fact]
    public async Task Account_names_have_a_maximum_length()
    {
        // GetStringAsync throws on an error status, so the refusal has to arrive as a normal
        // answer, only without a login key.
        Assert.DoesNotContain("loginkey", await m_web.GetStringAsync($"/account?uuid={new string('x', 5000)}&passwd="));
        Assert.Empty(m_practice.Game.Save.Accounts.Accounts);
    }

    [Fact]
    public async Task Only_outdated_clients_are_offered_an_update_and_only_its_files_are_served()
    {
        // The update appears while the server is already running, so it has to be looked up when a
        // request comes in.
        Directory.CreateDirectory(Path.Combine(m_folder, "update"));
        File.WriteAllText(Path.Combine(m_folder, "update", "root.bytes"), """{"ver":"abc"}""");
        File.WriteAllText(Path.Combine(m_folder, "secret"), "");
        // The last part of the version decides: 012 differs from abc and is offered the update,
        // while abct counts as up to date despite its trailing t.
        Assert.Contains("\"update\":1", await m_web.GetStringAsync("/version?ver=0.1.012"));
        Assert.Contains("\"update\":0", await m_web.GetStringAsync("/version?ver=0.1.abct"));
        Assert.Contains("abc", await m_web.GetStringAsync("/update/root.bytes"));
        // These paths all lead to the existing file beside the update folder, so NotFound can't
        // mean that it is missing. The separators are encoded because Uri would collapse a plain
        // ../ before sending. The full path is tried because Path.Combine drops its first part
        // when the second is rooted.
        foreach (var path in new[] { "..%2Fsecret", "..%5Csecret", Path.Combine(m_folder, "secret") })
            Assert.Equal(HttpStatusCode.NotFound, (await m_web.GetAsync("/update/" + path)).StatusCode);

        // The JSON now breaks off in the middle, as in a half-written file. The client that was
        // offered the update before must get none, and still a valid answer.
        File.WriteAllText(Path.Combine(m_folder, "update", "root.bytes"), """{"ver":"ab""");
        Assert.Contains("\"update\":0", await m_web.GetStringAsync("/version?ver=0.1.012"));
        Assert.Contains("\"gray_world\":[]", await m_web.GetStringAsync("/directory?ver=0.1.012"));
    }

    [Theory]
    [InlineData("0.1.abc", "abct", "abc")]
    [InlineData("0.1.abct", "abct", "abc")]
    [InlineData("0.1.012", null, null)]
    public async Task The_trial_version_is_offered_only_to_clients_that_have_its_files(string version, string? trial, string? release)
    {
        Directory.CreateDirectory(Path.Combine(m_folder, "update"));
        File.WriteAllText(Path.Combine(m_folder, "update", "root.bytes"), """{"ver":"abc"}""");
        Assert.Equal(trial is null, (await m_web.GetStringAsync($"/directory?ver={version}")).Contains("\"gray_world\":[]"));
        // The file on disk says abc in all cases, so the t in the trial's abct is added by the
        // server.
        Assert.Equal((trial, release), (await VersionAt("trial"), await VersionAt("release")));

        async Task<string?> VersionAt(string page)
        {
            // Both 0.1.abc and 0.1.abct ask for the folder abc, since the trailing t is cut off;
            // 0.1.012 asks for 012, which must not be found and gives null.
            using var answer = await m_web.GetAsync($"/{page}/{version.Split('.')[^1].TrimEnd('t')}/root.bytes");
            return answer.IsSuccessStatusCode ? (string?)JsonNode.Parse(await answer.Content.ReadAsStringAsync())!["ver"] : null;
        }
    }

    [Fact]
    public async Task Translated_pictures_match_their_listed_checksums()
    {
        // A language without pictures gets an empty list, not an error.
        Assert.Equal("[]", await m_web.GetStringAsync("/uploadth/LocalizationSpriteCfg.bytes"));
        var pictures = JsonNode.Parse(await m_web.GetStringAsync("/uploaden/LocalizationSpriteCfg.bytes"))!.AsArray();
        Assert.Equal(4, pictures.Count);
        foreach (var picture in pictures)
        {
            var file = await m_web.GetByteArrayAsync($"/uploaden/{picture!["filename"]}.png");
            // The hash is taken from the bytes as served. It must be in lower case, because the
            // strings are compared exactly.
            Assert.Equal(Convert.ToHexStringLower(MD5.HashData(file)), (string?)picture["md5"]);
        }
    }

    [Fact]
    public async Task Photos_have_a_total_size_limit()
    {
        const int room = 128 << 20;
        var photos = new Photos(m_folder);
        Assert.Equal((true, true), (await Keep(1), await Keep(2)));
        // SetLength gives the file its 128 MiB without writing them. It is closed before the next
        // photos are tried.
        using (var others = File.Create(Path.Combine(m_folder, "others.png")))
            others.SetLength(room);

        // Photo 1 is already stored and needs no more room, so it is still accepted, while the new
        // photo 3 is refused.
        Assert.Equal((true, false), (await Keep(1), await Keep(3)));

        // Another red makes another file: 80, 160 and 240 fit into a byte, but a 4 would wrap
        // around to 64.
        Task<bool> Keep(int red) => IsKept(photos, PictureCodec.EncodePng(1, 1, [new((byte)(red * 80), 0, 0, 255)]));
    }

    [Theory]
    [InlineData(PictureCodec.LargestSide, true)]
    [InlineData(PictureCodec.LargestSide + 1, false)]
    public async Task Photos_that_are_too_large_to_decode_are_refused(int width, bool isKept) =>
        Assert.Equal(isKept, await IsKept(new Photos(m_folder), PictureCodec.EncodePng(width, 16, new Color32[width * 16])));

    [Fact]
    public void A_server_whose_port_is_taken_releases_the_save_file()
    {
        var save = Path.Combine(m_folder, "other", "save.json");
        Assert.ThrowsAny<Exception>(() => new Practice(save, gamePort: m_practice.Game.Port));
        Assert.ThrowsAny<Exception>(() => new Practice(save, webPort: new Uri(m_practice.Address).Port));
        // The attempts above accept any exception, so it is this start on the same path that
        // proves the save file is free again.
        new Practice(save).Dispose();
    }

    [Fact]
    public async Task Without_a_login_the_web_server_reveals_nothing_and_takes_no_upload()
    {
        // The account is registered directly in the save, so the web server hasn't seen a login
        // yet.
        var account = m_practice.Game.Save.Accounts.LogInOrRegister("me", "secret")!;
        account.Roles[1] = new() { Base = { RoleName = "Linghu" } };
        Assert.DoesNotContain("Linghu", await m_web.GetStringAsync($"/directory?uin={account.Uin}"));
        Assert.Equal(HttpStatusCode.Forbidden, (await m_web.PostAsync("/upload", new MultipartFormDataContent())).StatusCode);

        await m_web.GetStringAsync("/account?uuid=me&passwd=secret");
        Assert.Contains("Linghu", await m_web.GetStringAsync($"/directory?uin={account.Uin}"));
    }

    /// <summary>Other users of the machine find the port, but not the path.</summary>
    [Theory]
    [InlineData("/account?uuid=me&passwd=", true)]
    [InlineData("/directory", true)]
    [InlineData("/version", true)]
    [InlineData("/platform", false)]
    public async Task Within_a_game_the_pages_for_clients_have_a_secret_path(string page, bool isServed)
    {
        using var own = new Practice(Path.Combine(m_folder, "own", "save.json"));
        using HttpResponseMessage found = await m_web.GetAsync(own.Address + page), guessed = await m_web.GetAsync(own.Game.WebAddress + page);
        Assert.Equal((isServed, HttpStatusCode.NotFound), (found.IsSuccessStatusCode, guessed.StatusCode));
    }

    /// <summary>A client whose player has chosen another language still shows the old texts, but names the new language at its next role login.</summary>
    [Fact]
    public async Task The_server_speaks_the_language_of_the_clients_texts()
    {
        m_web.DefaultRequestHeaders.Add("Accept-Language", "zh");
        // The language comes with this web login, so it must precede the entry and use the same
        // account name.
        await m_web.GetStringAsync("/account?uuid=hero&passwd=");
        using var hero = new TestConnection(m_practice.Game).Enter("hero");
        m_practice.Game.RunLocked(() => Assert.Equal("好", m_practice.Game.FindPlayer(hero.RoleId)!.Localize("好|Good")));
    }

    /// <summary>A folder in place of the next file stands for a full disk.</summary>
    [Fact]
    public async Task An_account_is_deleted_only_for_a_channel_and_if_that_can_be_saved_and_its_hero_leaves_the_lists_of_others()
    {
        var server = m_practice.Game;
        using TestConnection hero = new TestConnection(server).Enter("hero"), friend = new TestConnection(server).Enter("friend");
        server.RunLocked(() =>
        {
            // The bot must survive the deletion in the friend list, which shows that only the hero
            // is removed: friends go from 2 to 1 and blocked from 1 to 0.
            var circle = server.GetRole(friend.RoleId).Get<Circle>();
            (circle.Friends, circle.Blocked) = ([Bots.FirstId, hero.RoleId], [hero.RoleId]);
        });
        Assert.Equal(HttpStatusCode.BadRequest, await Delete());
        server.RunLocked(() => server.FindPlayer(hero.RoleId)!.Edition = new("", ChannelId: 1, 0, 0));
        var obstacle = Directory.CreateDirectory(Path.Combine(m_folder, $"save.json.{Environment.ProcessId}.new"));
        Assert.Equal(HttpStatusCode.InsufficientStorage, await Delete());
        obstacle.Delete();
        // After the failed save, nothing may have changed in the lists of others.
        Assert.Equal((2, 1), (CountFriends(), CountBlocked()));
        Assert.Equal(HttpStatusCode.OK, await Delete());
        Assert.Equal((1, 0), (CountFriends(), CountBlocked()));

        int CountFriends() => friend.Call<CSFriendDataReq, CSFriendDataRes>().FriendCnt;

        int CountBlocked() => (int)friend.Call<CSQueryBlackListDataReq, CSQueryBlackListDataRes>().BlackListCnt;

        async Task<HttpStatusCode> Delete()
        {
            var (accounts, time, word) = (server.Save.Accounts, (int)server.Clock.Now, "delete"u8.ToArray());
            var uin = accounts.LogInOrRegister("hero", "")!.Uin;
            // The signature is an HMAC-SHA256 of the body, keyed with the login key for this uin
            // and time. The time travels along as iv, so that the server can make the same key.
            var signature = Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(accounts.MakeLoginKey(uin, time)), word));
            using var answer = await m_web.PostAsync($"/channel/delete?uin={uin}&iv={time}&signature={signature}", new ByteArrayContent(word));
            return answer.StatusCode;
        }
    }

    /// <summary>
    /// Uploads the photo through a request built in memory. An answer counts as accepted if its
    /// JSON contains "file".
    /// </summary>
    private static async Task<bool> IsKept(Photos photos, byte[] photo)
    {
        var files = new FormFileCollection { new FormFile(new MemoryStream(photo), 0, photo.Length, "upload_img", "me.png") };
        var request = new DefaultHttpContext { Request = { ContentType = "multipart/form-data", Form = new FormCollection(null, files) } }.Request;
        return JsonSerializer.Serialize(((IValueHttpResult)await photos.Upload(request, [])).Value).Contains("file", StringComparison.Ordinal);
    }
}
