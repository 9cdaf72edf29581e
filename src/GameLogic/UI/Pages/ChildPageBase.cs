namespace Q9Game;

/// <summary>A page that a <see cref="SwitchPageMgr"/> shows. It is made when the player first turns to it.</summary>
public abstract class ChildPageBase : UIWindowWidget
{
    protected ChildPageSharData m_shareObjData = new();

    /// <summary>What the pages of a window tell each other. Not there yet while the page is being made.</summary>
    public object? ShareData1 => m_shareObjData.Param1;

    /// <inheritdoc cref="ShareData1"/>
    public object? ShareData2
    {
        get => m_shareObjData.Param2;
        set => m_shareObjData.SetParam(1, value);
    }

    public void InitData(ChildPageSharData shareObjData) => m_shareObjData = shareObjData;

    /// <param name="oldShowType">The page's id that the player comes from; <see cref="SwitchPageMgr.NoPage"/> at first.</param>
    public virtual void OnPageShowed(int oldShowType, int newShowType)
    {
    }

    public virtual void RefreshCurrentChildPage()
    {
    }
}
