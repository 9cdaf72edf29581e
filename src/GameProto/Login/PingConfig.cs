namespace ResDef;

/// <summary>Colour of the displayed round-trip time for a range in milliseconds.</summary>
[Record]
public partial class PingConfig
{
    public int ID;
    public int PingRangeMin; // minimum in milliseconds
    public int PingRangeMax; // maximum in milliseconds
    [Text(128)] public string wifiIcon, noWifiIcon;
    [Text(128)] public string bkgIcon; // nothing reads it
    [Text(1024)] public string Color; // rrggbb
    [Text(128)] public string IOSVestBag; // nothing reads it
}
