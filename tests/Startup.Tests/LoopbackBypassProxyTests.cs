/*
 * Checks that loopback addresses skip the proxy, and that GetProxy and IsBypassed agree.
 */
using System.Net;
using Q9Game;

namespace Startup.Tests;

public sealed class LoopbackBypassProxyTests
{
    [Theory]
    [InlineData("http://127.0.0.1:8600/version", null)]
    [InlineData("http://localhost:8600/", null)]
    [InlineData("http://[::1]/", null)]
    [InlineData("http://intranet.test/", null)]
    [InlineData("https://games.test/version", "http://proxy.test:3128/")]
    public void Local_addresses_bypass_the_proxy(string address, string? proxy)
    {
        // The false turns off the inner proxy's own rule for local addresses. Its bypass pattern
        // "intranet" must still count, as for intranet.test.
        var bypass = new LoopbackBypassProxy(new WebProxy("http://proxy.test:3128", false, ["intranet"]));
        Assert.Equal(proxy, bypass.GetProxy(new(address))?.AbsoluteUri);
        Assert.Equal(proxy is null, bypass.IsBypassed(new(address)));
    }
}
