using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace PracticeServer;

/// <summary>Endpoints for the client's simulated voice, channel and host services.</summary>
public sealed class ChannelPages(GameServer game)
{
    public const string Path = "/channel";

    /// <summary>Maximum size of a voice message in bytes. Half a minute of speech takes less than 100,000.</summary>
    private const int c_largest = 200_000;

    private readonly Voices m_voices = new(System.IO.Path.Combine(game.Save.Folder, "voices"));

    public void Map(WebApplication app)
    {
        MapSigned(app, "voice", (_, clip) => Results.Text($"{m_voices.Store(clip)}"));
        MapSigned(app, "hear", (_, number) => ulong.TryParse(number, out var id) && m_voices.Find(id) is { } clip ? Results.Bytes(clip) : Results.NotFound());
        MapSigned(app, "video", static (player, report) => AdVideoRules.Reward(player, report) ? Results.Ok() : Results.BadRequest());
        MapSaved(app, "circle", static (player, report) => GameClubRules.SaveVisits(player, report) ? Results.Ok() : Results.BadRequest());
        MapSaved(app, "guild", static (player, _) => SeeGuild(player));
        MapSaved(app, "delete", static (player, word) =>
            player.Edition.HasChannel && word.AsSpan().SequenceEqual("delete"u8) ? DeleteAccount(player) : Results.BadRequest());
        app.MapGet(Path + "/service", Notices.Service);
        app.MapGet(Path + "/friends", Notices.Friends);
        app.MapGet(Path + "/subscribeMessage/subscribeMessage.php", static () => new { ret = 0 }); // It has no messages to send.
    }

    private static IResult SeeGuild(Player player)
    {
        player.CountDeed(Deed.SeeGuild);
        return Results.Ok();
    }

    /// <summary>Deletes an account. Its number is kept, without a login, so that no later account gets it.</summary>
    private static IResult DeleteAccount(Player player)
    {
        var account = player.Account;
        var name = account.Name;
        var password = account.Password;
        var roles = account.Roles;
        var lastServer = account.LastServer;
        Rollback.Add(() => (account.Name, account.Password, account.Roles, account.LastServer) = (name, password, roles, lastServer));
        player.LogOut();
        foreach (var role in roles.Values)
            player.Server.RemoveRole(role.Base.RoleID);

        account.Name = "";
        account.Password = [];
        account.Roles = [];
        account.LastServer = 0;
        return Results.Ok();
    }

    /// <summary>Like <see cref="MapSigned"/>, for a page that changes the account or its hero.</summary>
    private void MapSaved(WebApplication app, string page, Func<Player, byte[], IResult> answer) => MapSigned(app, page, (player, data) =>
    {
        var result = Results.Ok();
        return game.TryRunAndSave(() => result = answer(player, data)) ? result : WebServer.DiskFull;
    });

    /// <summary>Maps a page that only accepts requests signed with the login key of an account whose hero is online.</summary>
    private void MapSigned(WebApplication app, string page, Func<Player, byte[], IResult> answer) =>
        app.MapPost($"{Path}/{page}", async (HttpRequest request, uint uin, int iv, string signature) =>
        {
            if (request.ContentLength is not (> 0 and <= c_largest and var length))
                return Results.BadRequest();

            var data = new byte[length];
            await request.Body.ReadExactlyAsync(data);
            var result = Results.StatusCode(StatusCodes.Status403Forbidden);
            game.RunLocked(() =>
            {
                var account = game.Save.Accounts.FindSigner(uin, iv, data, signature);
                if (game.Playing.FirstOrDefault(player => player.Account == account) is { } player)
                    result = answer(player, data);
            });
            return result;
        });
}
