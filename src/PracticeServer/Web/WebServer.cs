using System.Net;
using System.Security.Cryptography;
using System.Threading.RateLimiting;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace PracticeServer;

/// <summary>
/// The web pages that the client requests before it connects. The addresses contain passwords, so the server only listens on this machine and doesn't
/// log them.
/// </summary>
public sealed class WebServer : IDisposable
{
    /// <summary>An error code for which the client has no text of its own.</summary>
    private const int c_wrongPassword = 1;

    /// <summary>How many connections may be open that haven't named the secret path. One more closes the oldest.</summary>
    private const int c_maxConnections = 1000;

    /// <summary>Length of the secret path, in hexadecimal digits.</summary>
    private const int c_pathSize = 32;

    /// <summary>Slows guesses.</summary>
    private static readonly TimeSpan s_afterWrongPassword = TimeSpan.FromSeconds(1);

    /// <summary>One password is checked for an account at a time, so that guesses can't run in parallel.</summary>
    private readonly PartitionedRateLimiter<string> m_accounts = LimitEach(running: 1, waiting: 9);

    /// <summary>At most two password hashes are computed for one IP address at a time, because each is costly.</summary>
    private readonly PartitionedRateLimiter<string> m_addresses = LimitEach(running: 2, waiting: int.MaxValue);

    /// <summary>Accounts whose password was checked since the start.</summary>
    private readonly HashSet<uint> m_authenticated = [];

    /// <summary>The open connections that anybody may have made, the oldest first.</summary>
    private readonly List<ConnectionContext> m_connections = [];

    private readonly GameServer m_game;
    private readonly Photos m_photos;
    private readonly TrialVersion m_trial;
    private readonly WebApplication m_app;

    /// <param name="port">0 for a free port.</param>
    /// <param name="isApart">
    /// Whether clients run in processes of their own. Only then is the client configuration served, which holds the encryption key. Otherwise only this process
    /// knows the addresses of most pages, so that other users of this machine can't request them.
    /// </param>
    public WebServer(GameServer game, int port, bool isApart)
    {
        m_game = game;
        m_photos = new(Photos.FolderOf(game.Save));
        var updates = new Updates(Path.Combine(game.Save.Folder, "update"));
        m_trial = new(updates);
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel => kestrel.Listen(IPAddress.Loopback, port, listen => listen.Use(LimitConnections)));
        builder.Services.AddRoutingCore();
        builder.Services.ConfigureHttpJsonOptions(json => json.SerializerOptions.PropertyNamingPolicy = null);
        builder.Services.AddSingleton<IHostLifetime, OwnersLifetime>();
        m_app = builder.Build();
        var path = isApart ? "" : "/" + RandomNumberGenerator.GetHexString(c_pathSize);
        m_app.Use((http, next) => LogFaults(http, next, path));
        if (!isApart)
            m_app.Use((http, next) => KeepOwnConnection(http, next, path));

        m_app.Use(CrossSiteFilter.Check);
        m_app.UseRouting();
        var pages = m_app.MapGroup(path);
        if (isApart)
            pages.MapGet("/platform", (string? name) => Platform(name ?? ""));

        pages.MapGet("/account", Authenticate);
        pages.MapGet("/directory/{region?}", ListWorlds);
        pages.MapGet($"{TrialVersion.Page}/{{files}}/{Updates.Root}", (string files) => m_trial.Serve(files, isTrial: true));
        pages.MapGet($"{TrialVersion.Back}/{{files}}/{Updates.Root}", (string files) => m_trial.Serve(files, isTrial: false));
        pages.MapGet("/regions", (HttpRequest request) => Regions.List(Address!, request));
        pages.MapGet("/version", (string? ver) => updates.Offer(Address!, ver));
        pages.MapGet(Updates.Page + "/{**path}", updates.Serve);
        pages.MapGet(WebBuild.Page + "/{name}", WebBuild.Serve);
        pages.MapGet("/notices", Notices.News);
        pages.MapGet("/privacy", (HttpRequest request, string? openType) => openType == "yinsi" ? Notices.Privacy(request) : Notices.Terms(request));
        pages.MapGet("/stopreason", (HttpRequest request) => new { stop_reason = request.Localize(Notices.Maintenance) });
        pages.MapPost("/upload", Upload);
        pages.MapGet("/image/{first}/{second}/{name}", m_photos.Serve);
        pages.MapGet("/upload{language}/LocalizationSpriteCfg.bytes", TranslatedPictures.List);
        pages.MapGet("/upload{language}/{name}.png", TranslatedPictures.Serve);
        pages.MapGet("/order", CreateOrder);
        pages.MapGet("/pay", Pay);

        // A browser's command line is visible to other users, so what it opens has no secret address. These pages show nothing or check a key of their own.
        m_app.MapGet("/picture/{name}", Pictures.Serve);
        m_app.MapGet("/friends", Notices.Friends);
        m_app.MapGet("/phone/{key}", BindPhone);
        m_app.MapGet("/survey/{key}", Survey);
        new ChannelPages(game).Map(m_app);
        m_app.Start();
        PublicAddress = m_app.Urls.First();
        Address = PublicAddress + path;
    }

    /// <summary>The answer to a request whose changes can't be saved.</summary>
    public static IResult DiskFull { get; } = Results.StatusCode(StatusCodes.Status507InsufficientStorage);

    /// <summary>Base address of the pages for clients. It is a secret unless the server runs apart.</summary>
    public string Address { get; }

    /// <summary>Base address of the pages that browsers open, and of the channel's, which check a signature.</summary>
    public string PublicAddress { get; }

    public void Dispose()
    {
        m_app.DisposeAsync().AsTask().Wait();
        m_accounts.Dispose();
        m_addresses.Dispose();
    }

    /// <summary>The client configuration with this server's addresses.</summary>
    public object Platform(string name) => new
    {
        EncKey = m_game.Save.Accounts.EncryptKey,
        BattleVersion = m_game.AcceptsAnyVersion ? 0 : BattleVerifier.Version,
        Platform = new[]
        {
            new
            {
                Name = name,
                DirChannelName = "practice",
                AuthPath = Address + "/account",
                DirPath = Address + "/directory",
                NoticePath = Address + "/notices",
                UserPrivacyPath = Address + "/privacy",
                StopReasonPath = Address + "/stopreason",
                CreateOrderPath = Address + "/order",
                PayPath = Address + "/pay",
                UploadImageUrlPath = Address + "/upload",
                WXUploadImageUrlPath = Address + "/upload",
                WXUploadGameClubDataPath = PublicAddress + ChannelPages.Path + "/circle",
                ChannelPath = PublicAddress + ChannelPages.Path,
                GlobalPath = name == Regions.Channel ? Address + "/regions" : "",
            },
        },
    };

    /// <summary>
    /// Logs a page's fault and answers with status 500. Only the path is logged, because addresses hold passwords. A request that is too long or too slow is no
    /// fault; the web server refuses it.
    /// </summary>
    /// <param name="secret">The beginning of the path that isn't logged either.</param>
    private static async Task LogFaults(HttpContext context, RequestDelegate next, string secret)
    {
        try
        {
            await next(context);
        }
        catch (Exception e) when (e is not BadHttpRequestException && !context.RequestAborted.IsCancellationRequested)
        {
            Engine.Log.Error(e, context.Request.Path.StartsWithSegments(secret, out var page) ? page : context.Request.Path);
            if (!context.Response.HasStarted)
                context.Response.StatusCode = StatusCodes.Status500InternalServerError;
        }
    }

    /// <summary>
    /// Closes the oldest connection when there are too many. Each takes one of the files that a process may open, so another user of the machine could
    /// otherwise keep the game from reading and saving its own.
    /// </summary>
    private ConnectionDelegate LimitConnections(ConnectionDelegate next) => async connection =>
    {
        lock (m_connections)
        {
            m_connections.Add(connection);
            if (m_connections.Count > c_maxConnections)
            {
                m_connections[0].Abort();
                m_connections.RemoveAt(0);
            }
        }

        try
        {
            await next(connection);
        }
        finally
        {
            lock (m_connections)
                m_connections.Remove(connection);
        }
    };

    /// <summary>Lets a connection stay open whatever others do, once it has named the secret path. A login may take some seconds.</summary>
    private Task KeepOwnConnection(HttpContext http, RequestDelegate next, string secret)
    {
        if (http.Request.Path.StartsWithSegments(secret))
        {
            lock (m_connections)
                m_connections.RemoveAll(connection => connection.ConnectionId == http.Connection.Id);
        }

        return next(http);
    }

    /// <summary>Limits how many requests with the same key run at a time, and how many of them wait. Further ones are rejected.</summary>
    private static PartitionedRateLimiter<string> LimitEach(int running, int waiting) => PartitionedRateLimiter.Create<string, string>(key =>
        RateLimitPartition.GetConcurrencyLimiter(key, _ => new() { PermitLimit = running, QueueLimit = waiting }));

    private async Task<object> Authenticate(HttpContext http, string uuid, string passwd, CancellationToken cancel)
    {
        using var turn = await m_accounts.AcquireAsync(AccountBook.Simplify(uuid), 1, cancel);
        if (!turn.IsAcquired)
            return Results.StatusCode(StatusCodes.Status429TooManyRequests);

        if (Admit(uuid, await Hash(http, uuid, passwd, cancel), http.Request.IsChinese()) is { } answer)
            return answer;

        await Task.Delay(s_afterWrongPassword, CancellationToken.None);
        return new { ret = c_wrongPassword, info = "" };
    }

    private async Task<(byte[] Salt, byte[] Password)> Hash(HttpContext http, string name, string password, CancellationToken cancel)
    {
        byte[] salt = [];
        m_game.RunLocked(() => salt = m_game.Save.Accounts.SaltOf(name));
        using var turn = await m_addresses.AcquireAsync($"{http.Connection.RemoteIpAddress}", 1, cancel);
        return (salt, await Task.Run(() => AccountBook.Hash(password, salt), CancellationToken.None));
    }

    /// <returns>The reply to the login; null for a wrong password.</returns>
    private object? Admit(string name, (byte[] Salt, byte[] Password) hash, bool? isChinese)
    {
        object? answer = null;
        m_game.RunLocked(() =>
        {
            if (name.Length == 0 || m_game.Save.Accounts.LogInOrRegister(name, hash.Salt, hash.Password) is not { } account)
                return;

            m_authenticated.Add(account.Uin);
            account.IsChinese = isChinese;
            m_game.Save.Save();
            var time = (int)GameServer.Now;
            answer = new
            {
                ret = 0,
                info = "",
                uin = account.Uin,
                authtime = time,
                loginkey = m_game.Save.Accounts.MakeLoginKey(account.Uin, time),
                channelname = "practice",
                channeltype = 0,
            };
        });
        return answer;
    }

    /// <summary>Accepts an uploaded photo. The request has no account, so it is only checked that some hero is online.</summary>
    private async Task<IResult> Upload(HttpRequest request)
    {
        HashSet<string> owned = [];
        var isPlayed = false;
        m_game.RunLocked(() =>
        {
            isPlayed = m_game.Playing.Any();
            var heroes = m_game.Save.Accounts.Accounts.SelectMany(static account => account.Roles.Values);
            owned = [.. heroes.SelectMany(static hero => hero.Get<Looks>().Photos).Select(static photo => Path.GetFileName(photo.Url))];
        });
        return isPlayed ? await m_photos.Upload(request, owned) : Results.StatusCode(StatusCodes.Status403Forbidden);
    }

    private IResult BindPhone(string key, ulong role_id)
    {
        var isBound = false;
        if (!m_game.TryRunAndSave(() => isBound = MobileBindRules.Bind(m_game, role_id, key)))
            return DiskFull;

        return isBound ? Results.Ok() : Results.NotFound();
    }

    private IResult Survey(HttpRequest request, string key, int? stars)
    {
        var isKnown = true;
        if (stars is { } answer && !m_game.TryRunAndSave(() => isKnown = CommunitySurveyRules.RecordAnswer(m_game, key, answer)))
            return DiskFull;

        if (!isKnown)
            return Results.NotFound();

        return stars is null ? Notices.Survey(request) : Notices.Thanks(request);
    }

    private object CreateOrder(uint uin, ulong roleid, uint goodid)
    {
        string? order = null;
        m_game.RunLocked(() => order = ChargeRules.CreateOrder(m_game, uin, roleid, goodid));
        return new { ret = order is null ? 1 : 0, OrderID = order ?? "", goodid };
    }

    private IResult Pay(string app_order_id, float amount)
    {
        var isPaid = false;
        m_game.RunLocked(() => isPaid = ChargeRules.CompleteOrder(m_game, app_order_id, amount));
        return isPaid ? Results.Ok() : Results.NotFound();
    }

    /// <summary>The server list. The request has no login key, so heroes are only listed for an account whose password was checked.</summary>
    private object ListWorlds(HttpRequest request, uint? uin, int? region, string? ver)
    {
        object answer = "";
        var hasTrial = m_trial.IsOffered(ver);
        m_game.RunLocked(() =>
        {
            var account = m_game.Save.Accounts.Accounts.Find(account => account.Uin == uin && m_authenticated.Contains(account.Uin));
            answer = new
            {
                world_list = (region == Regions.West ? Regions.WestWorlds : Worlds.All).Select(world => new
                {
                    world_id = world.Id,
                    world_name = $"{request.Localize($"{world.Id}服|S{world.Id}")} {request.Localize(world.Name)}",
                    conn_ip = "127.0.0.1",
                    conn_port = m_game.Port,
                    state = world.State,
                    uin_open_time = world.Id == Regions.ClosedWorld ? Worlds.OpenTime : 0,
                    ispingshen = world.Id == Regions.ReviewWorld ? 1 : 0,
                    enter_svr_notice = request.Localize(Notices.Full),
                }),
                gray_world = hasTrial ? new[] { Regions.TrialWorld } : [],
                gray_update = TrialVersion.Offer(Address, ver),
                ban_enter_other = hasTrial && TrialVersion.IsTrial(ver) ? 1 : 0,
                role_world_ids = account?.Roles.Select(role => new
                {
                    world_id = $"{role.Key}",
                    level = $"{role.Value.Base.Level}",
                    role_name = role.Value.Base.RoleName,
                }) ?? [],
                last_vist_worlds = account?.Roles.ContainsKey(account.LastServer) == true ? new[] { $"{account.LastServer}" } : [],
            };
        });
        return answer;
    }

    /// <summary>Replaces the default host lifetime, which would handle Ctrl+C and SIGTERM itself. The owner disposes the server.</summary>
    private sealed class OwnersLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancel) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancel) => Task.CompletedTask;
    }
}
