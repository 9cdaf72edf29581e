using System.Security.Cryptography;
using System.Text;
using Engine;

namespace Q9Game;

/// <summary>Sends requests to the channel's web pages on the game's server. They are signed with the login key, so that the key itself isn't sent.</summary>
public static class ChannelService
{
    /// <summary>Base URL of the pages. Empty if the game's server has none.</summary>
    public static string Address => PlatformConfigMgr.Instance.ChannelPath;

    private static AuthAccountObject Account => DataCenterSys.Instance.AuthMgr.CurrAuthAccount ?? new();

    /// <returns>The creation time of the login key, and the signature of the data.</returns>
    public static (string Time, string Signature) Sign(byte[] data) =>
        ($"{Account.authtime}", Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(Account.loginkey), data)));

    /// <param name="then">Called on the main thread with the answer; null if the request failed.</param>
    public static void Post(string page, byte[] data, Action<byte[]?> then) =>
        CoroutineMgr.Instance.StartGlobalCoroutine($"{Guid.NewGuid()}", SendRequest(page, data, then));

    public static void ShowCustomerService() => App.OpenUrl(Address + "/service");

    public static void ShowCommunity() => App.OpenUrl(Address + "/friends");

    private static System.Collections.IEnumerator SendRequest(string page, byte[] data, Action<byte[]?> then)
    {
        var (time, signature) = Sign(data);
        var url = new HttpRequestUrl($"{Address}/{page}").AddParam("uin", $"{Account.uin}").AddParam("iv", time).AddParam("signature", signature);
        using var request = WebRequest.Post(url.UrlFullPath, data);
        while (!request.IsDone)
            yield return null;

        then(request.Error.Length == 0 ? request.Bytes : null);
    }
}
