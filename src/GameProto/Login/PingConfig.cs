namespace ResDef;

/// <summary>How a time to the server and back looks, in milliseconds from one to the other.</summary>
[Record]
public partial class PingConfig
{
    public int ID;
    public int PingRangeMin; // from so many milliseconds on
    public int PingRangeMax; // up to so many milliseconds
    [Text(128)] public string wifiIcon, noWifiIcon, bkgIcon;
    [Text(1024)] public string Color; // rrggbb
    [Text(128)] public string IOSVestBag;
}
