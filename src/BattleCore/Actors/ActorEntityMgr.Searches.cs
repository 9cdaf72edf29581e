using ZorGame;

namespace BattleCore;

/// <summary>Who is where, and on whose side.</summary>
public sealed partial class ActorEntityMgr
{
    /// <summary>The distance that stands for any.</summary>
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
        foreach (ActorEntity actor in m_listPlayer)
        {
            if (actor is PlayerEntity player && player.m_roleId == roleID)
                return player;
        }

        BLogger.Warning("FindPlayerEntityByRoleId failed: {0}, current player count:{1}", roleID, m_listPlayer.Count);
        return null;
    }

    /// <summary>The list itself; it changes as actors come and go.</summary>
    public List<ActorEntity> GetAllActorsBySide(ActorEntitySide side) => m_listSide[(int)side];

    public void GetAllActorsBySide(ActorEntitySideFilter filter, List<ActorEntity> listResult)
    {
        listResult.Clear();
        for (int side = 0; side < m_listSide.Length; side++)
        {
            if (filter.IsMatch((ActorEntitySide)side))
                listResult.AddRange(m_listSide[side]);
        }
    }

    public void GetAllActorsBySide(ActorEntitySideFilter filter, FMultiList<ActorEntity> listResult)
    {
        listResult.Clear();
        for (int side = 0; side < m_listSide.Length; side++)
        {
            if (m_listSide[side].Count > 0 && filter.IsMatch((ActorEntitySide)side))
                listResult.AddList(m_listSide[side]);
        }
    }

    public ActorEntity? GetClosePlayer(ActorEntity ownActor, ActorEntity? ignorePlayer = null)
    {
        ActorEntity? best = null;
        FP bestDistance = FP.Zero;
        foreach (ActorEntity player in m_listPlayer)
        {
            if (ActorEntityHelper.IsDied(player) || player.ActorID == ignorePlayer?.ActorID)
                continue;
            FP distance = TSVector.DistanceSquare(player.Position, ownActor.Position);
            if (bestDistance != FP.Zero && distance >= bestDistance)
                continue;
            best = player;
            bestDistance = distance;
        }

        return best;
    }

    /// <summary>
    /// Finds up to so many actors, the nearest first. Cells decide how far away they may be, not their exact distance.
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
        if (ActorEntityHelper.IsAlive(ignoreActor))
            m_listActorResult.Ignore(ignoreActor);
        List<ActorEntity> found = m_listActorResult.ListActor;
        var center = new TSVector2(centerPos.x, centerPos.z);
        int steps = (distance / LevelMapGrid2dMgr.gridSize.x).AsInt();
        for (int i = 1; i <= steps && found.Count < targetNum; i++)
            Context.levelMapGridLinkMgr.GetNeighbourActor(center, LevelMapGrid2dMgr.gridSize * i, m_listActorResult);

        listResult.Clear();
        listResult.AddRange(found);
        KeepNearest(listResult, centerPos, targetNum);
    }

    /// <summary>Finds up to so many actors within the exact distance, the nearest first; 0 or less means any distance.</summary>
    public void FindNearActorBySide(
        in TSVector centerPos, ActorEntitySideFilter side, FP distance, int targetNum, ActorEntity? ignoreActor,
        bool forSkillTarget, List<ActorEntity> listResult)
    {
        listResult.Clear();
        GetAllActorsBySide(side, m_listResult);
        FP reach = distance >= FP.Zero ? distance * distance : distance;
        while (m_listResult.MoveNext())
        {
            ActorEntity actor = m_listResult.Current;
            // With nobody to ignore, this leaves out whoever is destroyed.
            if (actor == ignoreActor || (forSkillTarget && !ActorEntityHelper.CanBeSelectAsTarget(actor)))
                continue;
            if (reach <= FP.Zero || TSVector.DistanceSquare(actor.Position, centerPos) < reach)
                listResult.Add(actor);
        }

        KeepNearest(listResult, centerPos, targetNum);
    }

    /// <summary>Finds up to so many possible targets that the caster's player sees; false when nobody looks.</summary>
    public bool FindNearActorByScreen(ActorEntity? castActor, ActorEntitySideFilter side, int targetNum, List<ActorEntity> listResult)
    {
        listResult.Clear();
        if (!ActorEntityHelper.IsAlive(castActor))
            return false;
        if (Context.IsSkillEditor)
        {
            FindNearActorBySide(castActor.Position, side, AnyDistance, targetNum, null, true, listResult);
            return true;
        }

        if (m_ownBattle.CameraMgr.GetBattleCameraEntity(castActor.ActorID) is not { } camera)
            return false;
        GetAllActorsBySide(side, m_listResult);
        while (listResult.Count < targetNum && m_listResult.MoveNext())
        {
            ActorEntity actor = m_listResult.Current;
            if (ActorEntityHelper.CanBeSelectAsTarget(actor) && camera.CheckPosInBox(actor.Position, false))
                listResult.Add(actor);
        }

        return true;
    }

    public void SortActorEntityByFindNearest(List<ActorEntity> sortList, in TSVector centerPos)
    {
        m_tempPos = centerPos;
        sortList.Sort(m_nearestFirst);
    }

    /// <summary>Puts every player back to where it was created, then calls <paramref name="callback"/>.</summary>
    public void ResetPlayerPos(Action callback)
    {
        foreach (ActorEntity player in m_listPlayer)
        {
            if (!player.IsDestroyed)
                player.Position = player.CreateData.m_bornPos;
        }

        callback();
    }

    /// <summary>Puts every pet back beside its owner.</summary>
    public void ResetPetPos()
    {
        foreach (ActorEntity player in m_listPlayer)
        {
            if (!player.IsDestroyed)
                player.GetCmpt<PetMgrCmpt>()?.ResetPetPos();
        }
    }

    private void KeepNearest(List<ActorEntity> actors, in TSVector centerPos, int targetNum)
    {
        SortActorEntityByFindNearest(actors, centerPos);
        if (actors.Count > targetNum)
            actors.RemoveRange(targetNum, actors.Count - targetNum);
    }

    /// <summary>Ids decide between equal distances, so the order doesn't depend on how lists are sorted.</summary>
    private int CompareDistance(ActorEntity a, ActorEntity b)
    {
        int order = TSVector.DistanceSquare(a.Position, m_tempPos).CompareTo(TSVector.DistanceSquare(b.Position, m_tempPos));
        return order != 0 ? order : (int)(a.ActorID - b.ActorID);
    }
}
