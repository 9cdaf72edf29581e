namespace Q9Game;

/// <summary>A page of a <see cref="SwitchPageMgr"/>. It is created when the player first opens it.</summary>
public abstract class ChildPageBase : UIWindowWidget
{
    protected ChildPageSharData m_shareObjData = new();

    /// <summary>Data that the pages of a window share. Not set yet while the page is being created.</summary>
    public object? ShareData1 => m_shareObjData.Param1;

    /// <inheritdoc cref="ShareData1"/>
    public object? ShareData2
    {
        get => m_shareObjData.Param2;
        set => m_shareObjData.SetParam(1, value);
    }

    public void InitData(ChildPageSharData shareObjData) => m_shareObjData = shareObjData;

    /// <param name="oldShowType">Id of the previous page; <see cref="SwitchPageMgr.NoPage"/> at first.</param>
    public virtual void OnPageShowed(int oldShowType, int newShowType)
    {
    }

    public virtual void RefreshCurrentChildPage()
    {
    }
}
