namespace Q9Game;

/// <summary>Base of the sect's windows: blurs the background, and gives short access to the sect's data.</summary>
public abstract class MenPaiWindow : UIWindow
{
    protected static MenPaiDataMgr Data => MenPaiDataMgr.Instance;

    protected static MenPaiCfgMgr Cfg => MenPaiCfgMgr.Instance;

    protected static MenPaiNetMsgMgr Net => MenPaiNetMsgMgr.Instance;

    public override bool NeedBlur() => true;
}
