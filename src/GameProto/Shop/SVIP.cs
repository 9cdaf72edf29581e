namespace net;

/// <summary>The page of the personal service for the best customers.</summary>
[Message(11600)]
public partial class CSSpuerVIPConfigNotify
{
    [Text(512)] public string ServiceTitleIntroduction, ServiceIntroduction;
    [Text(256)] public string ContactDescription, ContactInformation, FollowDescription;
    [Text(256)] public string ServiceHeadResource, QRCodeResource; // addresses of pictures
}

[Message(11601)]
public partial class CSSpuerVIPDataNotify { public byte IsOpen; }
