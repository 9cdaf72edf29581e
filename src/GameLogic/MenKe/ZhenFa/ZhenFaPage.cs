namespace Q9Game;

/// <summary>A page about the formation that its window shows.</summary>
public abstract class ZhenFaPage : GrowthPage
{
    protected ZhenFaInfo? Info => ZhenFaDataMgr.Instance.GetZhenFaData(ShareData1 as uint? ?? 0);

    protected override int[] Changes => [IZhenFaUI_Event.ZhenFaDataChange];
}
