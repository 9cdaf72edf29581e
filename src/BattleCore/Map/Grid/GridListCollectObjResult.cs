/*
 * Gathers boxes whose layer is in the mask, each Uid once because a box lies in every cell it
 * covers; with a mask of 0 nothing matches.
 */
namespace BattleCore;

/// <summary>Collects the boxes on certain layers without duplicates.</summary>
internal sealed class GridListCollectObjResult
{
    private readonly HashSet<ulong> HashObjId = [];
    private int LayerMask;

    public List<LevelMapGrid2dObj> ListObj { get; } = new(100);

    public void Clear(int layerMask)
    {
        ListObj.Clear();
        HashObjId.Clear();
        LayerMask = layerMask;
    }

    public void AddResult(LevelMapGrid2dObj obj)
    {
        if (obj.IsMatchLayer(LayerMask) && HashObjId.Add(obj.Uid))
            ListObj.Add(obj);
    }
}
