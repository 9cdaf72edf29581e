namespace Q9Game;

/// <summary>Base of the pages about the formation that their window shows.</summary>
public abstract class ZhenFaPage : GrowthPage
{
    protected ZhenFaInfo? Info => ZhenFaDataMgr.Instance.GetZhenFaData(ShareData1 as uint? ?? 0);

    protected override int[] Events => [IZhenFaUI_Event.ZhenFaDataChange];
}
