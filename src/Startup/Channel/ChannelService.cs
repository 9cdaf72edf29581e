using System.Security.Cryptography;
using System.Text;
using Engine;

namespace Q9Game;

/// <summary>The pages behind the game's own stand-ins. What is asked of them is signed with the login key, which so stays out of the address.</summary>
public static class ChannelService
{
    /// <summary>Empty where the game's server has no such pages.</summary>
    public static string Address => PlatformConfigMgr.Instance.ChannelPath;

    private static AuthAccountObject Account => DataCenterSys.Instance.AuthMgr.CurrAuthAccount ?? new();

    /// <returns>When the key was made, and the signature.</returns>
    public static (string Time, string Signature) Sign(byte[] data) =>
        ($"{Account.authtime}", Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(Account.loginkey), data)));

    /// <param name="then">Runs on the main thread, and takes null when there was no good answer.</param>
    public static void Ask(string page, byte[] data, Action<byte[]?> then) =>
        CoroutineMgr.Instance.StartGlobalCoroutine($"{Guid.NewGuid()}", Await(page, data, then));

    public static void ShowCustomerService() => App.OpenUrl(Address + "/service");

    public static void ShowCommunity() => App.OpenUrl(Address + "/friends");

    private static System.Collections.IEnumerator Await(string page, byte[] data, Action<byte[]?> then)
    {
        var (time, signature) = Sign(data);
        var url = new HttpRequestUrl($"{Address}/{page}").AddParam("uin", $"{Account.uin}").AddParam("iv", time).AddParam("signature", signature);
        using var request = WebRequest.Post(url.UrlFullPath, data);
        while (!request.IsDone) yield return null;
        then(request.Error.Length == 0 ? request.Bytes : null);
    }
}
