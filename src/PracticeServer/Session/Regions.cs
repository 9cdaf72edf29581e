using Microsoft.AspNetCore.Http;

namespace PracticeServer;

/// <summary>
/// The regions of the server list, for clients of one channel. The second has a closed server, one with a trial version, and one for app store
/// reviewers.
/// </summary>
public static class Regions
{
    public const string Channel = "abroad";
    public const int West = 2, ClosedWorld = 21, TrialWorld = 22, ReviewWorld = 24;

    public static readonly (int Id, string Name, string State)[] WestWorlds =
        [(ClosedWorld, "昆仑|Kunlun", "open|run|hot"), (TrialWorld, "天山|Tianshan", "open|run"), (23, "楼兰|Loulan", "open|run|new"),
         (ReviewWorld, "敦煌|Dunhuang", "open|run")];

    /// <summary>The regions with the addresses of their server lists. Those without one of their own share the default list.</summary>
    public static object List(string address, HttpRequest request) => new
    {
        recommend_region = 1,
        region_list = new[]
        {
            new { RegionID = 1, Name = request.Localize("中原|Central Plain"), State = "open", DirPath = "" },
            new { RegionID = West, Name = request.Localize("西域|Far West"), State = "open", DirPath = $"{address}/directory/{West}" },
            new { RegionID = 3, Name = request.Localize("南海|South Sea"), State = "close", DirPath = "" },
        },
    };
}
