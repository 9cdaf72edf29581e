namespace BattleCore;

/// <summary>The things that a level's monsters and its clock drop for the players.</summary>
public sealed class LevelCollectItemMgr(BattleLevelLogic logic)
{
    private readonly BattleLevelLogic m_logic = logic;

    public void Init(uint levelID)
    {
    }

    public void BeginTimer()
    {
    }

    public void StopTimer()
    {
    }

    public void OnUpdate()
    {
    }

    public void OnActorDie(ActorEntity monster)
    {
    }

    public void CreateCollectItem(uint itemId, in TSVector pos, ActorEntity target, uint bornId)
    {
    }

    /// <summary>Pulls in what lies there of these types.</summary>
    public void CollectItem(ActorEntity actor, int num, uint[] types)
    {
    }

    public void MergeAllItemByType(uint type, uint bornId, ActorEntity fromTag)
    {
    }

    public void LevelEndAllItemFlyVisuall()
    {
    }

    public void DestroyAll()
    {
    }
}
