/*
 * Describes up to 16 community pages with name, logo, link and visibility, each identified by a
 * value of `CommunityName`.
 */
namespace net;

[Message(10600)]
public partial class CSConmunityConfigData
{
    [Count<int>("CfgCount", 16)] public List<CSCommunityConfig> ConmunityConfigList;
}

[Record]
public partial class CSCommunityConfig
{
    public int ID; // `CommunityName`
    [Text(256)] public string Name;
    [Text(128)] public string LogoIcon;
    [Text(512)] public string URL;
    public byte Visible;
}

public enum CommunityName
{
    None = 0,
    FaceBook = 1,
    Discord = 2,
}
