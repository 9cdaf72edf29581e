namespace BattleCore;

/// <summary>An item on the map. Items that affect actors derive from it.</summary>
public class LevelItemEntity(BattleContext context) : Entity(context)
{
    // Set by Init.
    public MapItemCfg m_itemCfg { get; private set; } = null!;

    public ObstacleData m_data { get; private set; } = null!;

    public uint Uid { get; internal set; }

    public uint ItemID => m_itemCfg.ItemID;

    /// <summary>The position relative to its tile.</summary>
    public TSVector2 GridPos => m_data.m_Position;

    public override string name => "";

    protected virtual TSVector centerOffset => TSVector.zero;

    public override EntityTypeDefine GetTypeId() => EntityTypeDefine.EntityMapItem;

    public TSVector GetCenterPos() => transform.position + centerOffset;

    public void Init(MapItemCfg cfg, ObstacleData data)
    {
        m_itemCfg = cfg;
        m_data = data;
        OnBeforeVisual();
        CreateVisual();
        OnInit();
    }

    public void Destroy()
    {
        DestoryVisual();
        OnDestroy();
    }

    // Called when players begin to occupy a point, leave it, return to it and have occupied it. Other items have no occupation.
    public virtual void StartbOccupy()
    {
    }

    public virtual void StopbOccupy()
    {
    }

    public virtual void RestartbOccupy()
    {
    }

    public virtual void FinishedOccupy()
    {
    }

    protected bool IsPlayerNear(FP range) =>
        Context.actorMgr.GetPlayerEntityList().Exists(player => ActorEntityHelper.IsLivingNear(player, transform.position2d, range));

    protected virtual void OnBeforeVisual()
    {
    }

    protected virtual void OnInit()
    {
    }

    protected virtual void OnDestroy()
    {
    }
}
