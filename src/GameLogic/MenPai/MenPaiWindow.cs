namespace Q9Game;

/// <summary>A window of the sect: a sheet that closes with its button or a touch beside it.</summary>
public abstract class MenPaiWindow : UIWindow
{
    protected static MenPaiDataMgr Data => MenPaiDataMgr.Instance;

    protected static MenPaiCfgMgr Cfg => MenPaiCfgMgr.Instance;

    protected static MenPaiNetMsgMgr Net => MenPaiNetMsgMgr.Instance;

    public override bool NeedBlur() => true;
}
