/*
 * Extends a caller's path with query parameters read from the current account, platform and
 * configuration; WorldDirMgr requests the server list from the result.
 */
namespace Q9Game;

/// <summary>Builds the addresses of the region and server lists, with parameters that describe this build.</summary>
public static class DirectoryUrl
{
    public static string Build(string path)
    {
        var url = new HttpRequestUrl(path).AddParam("channelname", PlatformConfigMgr.Instance.DirChannelName);
        // Read anew at each call, so an address built before there is an account has no uin at
        // all.
        if (DataCenterSys.Instance.AuthMgr.CurrAuthAccount is { } account)
            url.AddParam("uin", $"{account.uin}");

        if (DZorLib.IsSDKVersion())
            url.AddParam("pid", $"{DZorLib.GetPackageID()}").AddParam("statics_name", DZorLib.GetStatisticsName());

        url.AddParam("IOS", Flag(DPlatform.IsIosPlatform())).AddParam("isSmallPkg", Flag(DPlatform.IsSmallPkg()));
        // Without asset bundles both keys are absent, which differs from sending haveHotNative as
        // 0.
        if (DPlatform.IsUseAssetBundle())
            url.AddParam("ver", BaseConfigInfo.Version).AddParam("haveHotNative", Flag(DZorLib.HaveHotNativeLib()));

        if (BaseConfigInfo.LocalAreaType == LocalAreaType.TW)
            url.AddParam("isZiAn", Flag(BaseConfigInfo.IsZiAn));

        return url.UrlFullPath;
    }

    private static string Flag(bool isSet) => isSet ? "1" : "0";
}
