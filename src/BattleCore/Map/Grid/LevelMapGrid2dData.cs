/*
 * Maps cell keys to cells and box ids to boxes, and keeps neighbour lists that mirror each other.
 * A new box goes through AddPhyObj and then UpdateNeighborByActorID. A move calls RmvFromGrid,
 * sets the new Range, then calls AddToGrid and UpdateNeighborByActorID, because these methods find
 * their cells from the Range held at that moment. A cell is stored only while it holds boxes, so
 * lookups treat a missing one as empty. Searches pass the contents to a result object, which does
 * the filtering.
 */
using System.Diagnostics.CodeAnalysis;

namespace BattleCore;

/// <summary>
/// The objects in each cell, and the neighbours of each actor: those whose boxes shared a cell when one of them last changed
/// cells. The order of all lists is part of the simulation.
/// </summary>
internal sealed class LevelMapGrid2dData
{
    private readonly Dictionary<ulong, Cell> m_cells = [];
    /// <summary>
    /// Clear keeps these, since a cell arrives here only once it holds no boxes.
    /// </summary>
    private readonly Stack<Cell> m_freeCells = []; // empty cells for reuse
    private readonly Dictionary<ulong, LevelMapGrid2dObj> m_phyObjDic = [];
    private readonly Dictionary<uint, List<ActorEntity>> m_actorNeighborList = [];
    private readonly HashSet<uint> m_alreadyInsertFlag = [];

    public void Clear()
    {
        m_cells.Clear();
        m_phyObjDic.Clear();
        m_actorNeighborList.Clear();
    }

    public bool TryGetObjById(ulong id, [MaybeNullWhen(false)] out LevelMapGrid2dObj obj) =>
        m_phyObjDic.TryGetValue(id, out obj);

    public void AddPhyObj(LevelMapGrid2dObj obj)
    {
        // Throws on a Uid that is already stored, before the cells are touched.
        m_phyObjDic.Add(obj.Uid, obj);
        AddToGrid(obj);
    }

    public void RmvPhyObj(ulong id)
    {
        if (!m_phyObjDic.Remove(id, out var obj))
            return;

        RmvFromGrid(obj);
        if (obj.BindEntity is { } actor)
            ClearNeighborInfo(actor, NeighborsOf(actor));
    }

    public void AddToGrid(LevelMapGrid2dObj obj)
    {
        for (var x = obj.Range.MinX; x <= obj.Range.MaxX; x++)
        {
            for (var y = obj.Range.MinY; y <= obj.Range.MaxY; y++)
            {
                var key = LevelMapGrid2dMgr.Make64Key(x, y);
                if (!m_cells.TryGetValue(key, out var cell))
                    m_cells.Add(key, cell = m_freeCells.TryPop(out var free) ? free : new Cell());

                cell.Add(obj);
            }
        }
    }

    /// <summary>
    /// Finds the cells from obj.Range, so call it before Range changes; otherwise the box stays
    /// behind in its old cells.
    /// </summary>
    public void RmvFromGrid(LevelMapGrid2dObj obj)
    {
        for (var x = obj.Range.MinX; x <= obj.Range.MaxX; x++)
        {
            for (var y = obj.Range.MinY; y <= obj.Range.MaxY; y++)
            {
                if (Find(x, y) is not { } cell)
                    continue;

                cell.Remove(obj);
                if (cell.Objs.Count > 0)
                    continue;

                m_cells.Remove(LevelMapGrid2dMgr.Make64Key(x, y));
                m_freeCells.Push(cell);
            }
        }
    }

    /// <summary>Updates the neighbours of an actor after it has changed cells.</summary>
    public void UpdateNeighborByActorID(LevelMapGrid2dObj obj)
    {
        if (obj.BindEntity is not { } actor)
            return;

        var neighbors = NeighborsOf(actor);
        // Old links go first, on both sides; otherwise an actor that stays near would be listed
        // twice.
        ClearNeighborInfo(actor, neighbors);
        m_alreadyInsertFlag.Clear();
        // Its own id counts as seen, so the actor does not become its own neighbour.
        m_alreadyInsertFlag.Add(actor.ActorID);
        for (var x = obj.Range.MinX; x <= obj.Range.MaxX; x++)
        {
            for (var y = obj.Range.MinY; y <= obj.Range.MaxY; y++)
            {
                if (Find(x, y) is not { } cell)
                    continue;

                foreach (var other in cell.Actors)
                {
                    // Two actors can share several cells; only the first one adds the link.
                    if (!m_alreadyInsertFlag.Add(other.ActorID))
                        continue;

                    neighbors.Add(other);
                    NeighborsOf(other).Add(actor);
                }
            }
        }
    }

    /// <summary>
    /// Passes on the neighbours as stored, in list order; an unknown actor adds nothing.
    /// </summary>
    public void GetNeighborActorByActorID(uint actorId, FlockListActorResult result)
    {
        if (!m_actorNeighborList.TryGetValue(actorId, out var neighbors))
            return;

        foreach (var neighbor in neighbors)
            result.AddResult(neighbor);
    }

    /// <param name="mask">Bit mask of layers; 0: all.</param>
    public bool IsBlock(int gx, int gy, int mask)
    {
        if (Find(gx, gy) is not { } cell)
            return false;

        foreach (var obj in cell.Objs)
        {
            if (mask == 0 || obj.IsMatchLayer(mask))
                return true;
        }

        return false;
    }

    public void GetGridObjs(int gx, int gy, GridListCollectObjResult result)
    {
        if (Find(gx, gy) is not { } cell)
            return;

        foreach (var obj in cell.Objs)
            result.AddResult(obj);
    }

    public void GetActorGridObjs(int gx, int gy, GridListCollectActorResult result)
    {
        if (Find(gx, gy) is not { } cell)
            return;

        foreach (var actor in cell.Actors)
            result.AddResult(actor);
    }

    private Cell? Find(int gx, int gy) => m_cells.GetValueOrDefault(LevelMapGrid2dMgr.Make64Key(gx, gy));

    /// <summary>
    /// Returns the stored list itself, created on first use, so changes to it change the neighbour
    /// data.
    /// </summary>
    private List<ActorEntity> NeighborsOf(ActorEntity actor)
    {
        if (!m_actorNeighborList.TryGetValue(actor.ActorID, out var neighbors))
            m_actorNeighborList.Add(actor.ActorID, neighbors = []);

        return neighbors;
    }

    private void ClearNeighborInfo(ActorEntity actor, List<ActorEntity> neighbors)
    {
        // The loop changes only the other actors' lists; an actor is not in its own, so the list
        // being walked stays intact.
        foreach (var neighbor in neighbors)
            NeighborsOf(neighbor).Remove(actor);

        neighbors.Clear();
    }

    private sealed class Cell
    {
        /// <summary>Grouped by layer, in the order in which the layers first appeared.</summary>
        public readonly List<LevelMapGrid2dObj> Objs = [];
        public readonly List<ActorEntity> Actors = [];

        public void Add(LevelMapGrid2dObj obj)
        {
            // Looks backwards for the last box of the same layer and inserts after it. Example:
            // layers 1, 2 plus a 1 become 1, 1, 2; a layer not yet present leaves last at -1 and
            // goes to the end.
            var last = Objs.Count - 1;
            while (last >= 0 && Objs[last].Layer != obj.Layer)
                last--;

            Objs.Insert(last < 0 ? Objs.Count : last + 1, obj);
            if (obj.BindEntity is { } actor && !Actors.Contains(actor))
                Actors.Add(actor);
        }

        public void Remove(LevelMapGrid2dObj obj)
        {
            Objs.Remove(obj);
            if (obj.BindEntity is { } actor)
                Actors.Remove(actor);
        }
    }
}
