using ZorGame;

namespace BattleCore;

/// <summary>Searches for actors by distance and side.</summary>
public sealed partial class ActorEntityMgr
{
    /// <summary>Stands for an unlimited distance in all searches.</summary>
    public static readonly FP AnyDistance = -FP.One;

    private readonly GridListCollectActorResult m_listActorResult = new();
    private readonly FMultiList<ActorEntity> m_listResult = new();
    private readonly Comparison<ActorEntity> m_nearestFirst;
    private TSVector m_tempPos;

    public ActorEntity? GetActorById(uint actorId) => m_actorPool.GetValueOrDefault(actorId);

    /// <summary>Every actor that isn't destroyed, in the order of creation.</summary>
    public List<ActorEntity> GetAllActors() => m_listActor;

    public List<ActorEntity> GetPlayerEntityList() => m_listPlayer;

    public bool IsMultiPlayer() => m_listPlayer.Count > 1;

    public PlayerEntity? FindPlayerEntityByRoleId(ulong roleID)
    {
        foreach (var actor in m_listPlayer)
        {
            if (actor is PlayerEntity player && player.m_roleId == roleID)
                return player;
        }

        BLogger.Warning("FindPlayerEntityByRoleId failed: {0}, current player count:{1}", roleID, m_listPlayer.Count);
        return null;
    }

    /// <summary>Returns the list itself, not a copy: it changes as actors are created and destroyed.</summary>
    public List<ActorEntity> GetAllActorsBySide(ActorEntitySide side) => m_listSide[(int)side];

    public void GetAllActorsBySide(ActorEntitySideFilter filter, List<ActorEntity> listResult)
    {
        listResult.Clear();
        for (var side = 0; side < m_listSide.Length; side++)
        {
            if (filter.IsMatch((ActorEntitySide)side))
                listResult.AddRange(m_listSide[side]);
        }
    }

    public void GetAllActorsBySide(ActorEntitySideFilter filter, FMultiList<ActorEntity> listResult)
    {
        listResult.Clear();
        for (var side = 0; side < m_listSide.Length; side++)
        {
            if (m_listSide[side].Count > 0 && filter.IsMatch((ActorEntitySide)side))
                listResult.AddList(m_listSide[side]);
        }
    }

    public ActorEntity? GetClosePlayer(ActorEntity ownActor, ActorEntity? ignorePlayer = null)
    {
        ActorEntity? best = null;
        var bestDistance = FP.Zero;
        foreach (var player in m_listPlayer)
        {
            if (ActorEntityHelper.IsDied(player) || player.ActorID == ignorePlayer?.ActorID)
                continue;

            var distance = TSVector.DistanceSquare(player.Position, ownActor.Position);
            // 0 stands for no distance yet, so a player at the very same place loses to the next one.
            if (bestDistance != FP.Zero && distance >= bestDistance)
                continue;

            best = player;
            bestDistance = distance;
        }

        return best;
    }

    /// <summary>
    /// Finds up to targetNum actors, the nearest first. Limited by map cells, not by exact distance, except in the skill editor,
    /// which has no cells. A distance below a cell's width finds nobody.
    /// </summary>
    public void FindNearActor(
        in TSVector centerPos, ActorEntitySideFilter side, FP distance, int targetNum, ActorEntity? ignoreActor,
        bool forSkillTarget, List<ActorEntity> listResult)
    {
        if (Context.IsSkillEditor || distance == AnyDistance)
        {
            FindNearActorBySide(centerPos, side, distance, targetNum, ignoreActor, forSkillTarget, listResult);
            return;
        }

        m_listActorResult.Clear(side);
        m_listActorResult.ForSkillTarget = forSkillTarget;
        if (ActorEntityHelper.Exists(ignoreActor))
            m_listActorResult.Ignore(ignoreActor);

        var found = m_listActorResult.ListActor;
        var center = new TSVector2(centerPos.x, centerPos.z);
        var steps = (distance / LevelMapGrid2dMgr.gridSize.x).AsInt();
        for (var i = 1; i <= steps && found.Count < targetNum; i++)
            Context.levelMapGridLinkMgr.GetNeighbourActor(center, LevelMapGrid2dMgr.gridSize * i, m_listActorResult);

        listResult.Clear();
        listResult.AddRange(found);
        KeepNearest(listResult, centerPos, targetNum);
    }

    /// <summary>Finds up to targetNum actors within the exact distance, the nearest first. 0 or less means any distance.</summary>
    public void FindNearActorBySide(
        in TSVector centerPos, ActorEntitySideFilter side, FP distance, int targetNum, ActorEntity? ignoreActor,
        bool forSkillTarget, List<ActorEntity> listResult)
    {
        listResult.Clear();
        GetAllActorsBySide(side, m_listResult);
        var maxDistanceSqr = distance >= FP.Zero ? distance * distance : distance;
        while (m_listResult.MoveNext())
        {
            var actor = m_listResult.Current;
            // A destroyed actor equals null, so without an actor to ignore this leaves out destroyed ones.
            if (actor == ignoreActor || (forSkillTarget && !ActorEntityHelper.CanBeSelectAsTarget(actor)))
                continue;

            if (maxDistanceSqr <= FP.Zero || TSVector.DistanceSquare(actor.Position, centerPos) < maxDistanceSqr)
                listResult.Add(actor);
        }

        KeepNearest(listResult, centerPos, targetNum);
    }

    /// <summary>Finds up to targetNum possible targets in the view of the caster's player. False when there is no such view.</summary>
    public bool FindNearActorByScreen(ActorEntity? castActor, ActorEntitySideFilter side, int targetNum, List<ActorEntity> listResult)
    {
        listResult.Clear();
        if (!ActorEntityHelper.Exists(castActor))
            return false;

        if (Context.IsSkillEditor)
        {
            FindNearActorBySide(castActor.Position, side, AnyDistance, targetNum, ignoreActor: null, forSkillTarget: true, listResult);
            return true;
        }

        if (m_ownBattle.CameraMgr.GetBattleCameraEntity(castActor.ActorID) is not { } camera)
            return false;

        GetAllActorsBySide(side, m_listResult);
        while (listResult.Count < targetNum && m_listResult.MoveNext())
        {
            var actor = m_listResult.Current;
            if (ActorEntityHelper.CanBeSelectAsTarget(actor) && camera.CheckPosInBox(actor.Position, containBoundary: false))
                listResult.Add(actor);
        }

        return true;
    }

    public void SortActorEntityByFindNearest(List<ActorEntity> sortList, in TSVector centerPos)
    {
        m_tempPos = centerPos;
        sortList.Sort(m_nearestFirst);
    }

    private void KeepNearest(List<ActorEntity> actors, in TSVector centerPos, int targetNum)
    {
        SortActorEntityByFindNearest(actors, centerPos);
        if (actors.Count > targetNum)
            actors.RemoveRange(targetNum, actors.Count - targetNum);
    }

    /// <summary>Ties are broken by id, so that the result doesn't depend on the sorting algorithm.</summary>
    private int CompareDistance(ActorEntity a, ActorEntity b)
    {
        var order = TSVector.DistanceSquare(a.Position, m_tempPos).CompareTo(TSVector.DistanceSquare(b.Position, m_tempPos));
        return order != 0 ? order : (int)(a.ActorID - b.ActorID);
    }
}
