namespace ResDef;

/// <summary>How a time to the server and back looks, in milliseconds from one to the other.</summary>
[Record]
public partial class PingConfig
{
    public int ID, PingRangeMin, PingRangeMax;
    [Text(128)] public string wifiIcon, noWifiIcon, bkgIcon;
    [Text(1024)] public string Color; // rrggbb
    [Text(128)] public string IOSVestBag;
}
