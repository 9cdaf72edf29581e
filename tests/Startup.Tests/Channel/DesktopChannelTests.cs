/*
 * Tests the desktop's replacement for a platform's login and exit. Results don't come back from
 * the calls but through the static actions of SDKCallback, while EngineLoop.Step runs frames. The
 * constructor therefore prepares the listener and JSON, and Dispose clears the actions so that
 * they don't reach later tests.
 */
using System.Text.Json;
using Engine;
using PracticeServer;
using Q9Game;

namespace Startup.Tests.Channel;

public sealed class DesktopChannelTests : IDisposable
{
    private readonly DesktopChannel m_channel = new();

    public DesktopChannelTests()
    {
        // A new folder per test keeps accounts stored by earlier runs out.
        Preferences.Folder = Path.Combine(Path.GetTempPath(), $"preferences {Guid.NewGuid()}");
        DJson.RegistImp(new JsonImp());
        ZorSdkListener.Init();
    }

    public void Dispose()
    {
        EngineLoop.Reset();
        SDKCallback.LoginSuccessAction = null;
        SDKCallback.ExitAction = null;
    }

    [Fact]
    public async Task The_local_account_can_log_in()
    {
        using var practice = new Practice(Path.Combine(Path.GetTempPath(), $"{Guid.NewGuid()}", "save.json"));
        Dictionary<string, string>? account = null;
        SDKCallback.LoginSuccessAction = json => account = JsonSerializer.Deserialize<Dictionary<string, string>>(json);
        Assert.True(m_channel.Login());
        // Login returns before the account is known, so frames must run until the callback has
        // delivered it.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            EngineLoop.Step(0.1f);
            return account is not null;
        }, Timeouts.Default));

        using var http = new HttpClient();
        var answer = await http.GetStringAsync($"{practice.Address}/account?uuid={account!["uuid"]}&passwd={account["passwd"]}");
        // Logging in to the practice server with the delivered account proves that it exists
        // there; ret 0 means accepted.
        Assert.Equal(0, JsonDocument.Parse(answer).RootElement.GetProperty("ret").GetInt32());
    }

    [Theory]
    [InlineData("""{"showGameExit":1}""", true)]
    [InlineData("""{"showGameExit":0}""", false)]
    [InlineData("1", null)] // malformed: ignored
    public void The_channels_exit_request_is_handled(string message, bool? asksPlayer)
    {
        // Null means that the action wasn't called, which differs from being called with false.
        bool? heard = null;
        SDKCallback.ExitAction = showGameExit => heard = showGameExit;
        Messages.Send(ZorSdkListener.ObjectName, "OnPlatformExit", message);
        EngineLoop.Step(0.1f);
        Assert.Equal(asksPlayer, heard);
    }
}
