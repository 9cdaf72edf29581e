using net;

namespace Q9Game;

/// <summary>Beads selected to be consumed for the experience of another one.</summary>
public sealed class ConsumedBeads
{
    private const int c_maxBeads = 60;

    private readonly List<int> m_gids = [];

    public int[] Gids => [.. m_gids];

    public int Exp => m_gids.Sum(static gid => StarMapDataMgr.Instance.GetBeadDataFromAllData(gid)?.GetConsumedExp() ?? 0);

    public bool Contains(int gid) => m_gids.Contains(gid);

    public void Clear() => m_gids.Clear();

    /// <summary>Selects or deselects a bead. Inlaid beads are ignored.</summary>
    /// <returns>The reason why it can't be selected, or null.</returns>
    public TextDefine? Toggle(CSStarMapBeadEntry target, int gid)
    {
        if (m_gids.Remove(gid) || StarMapDataMgr.Instance.BeadHasInlay(gid))
            return null;

        if (m_gids.Count >= c_maxBeads)
            return TextDefine.ID_LABEL_STAR_MAP_REACH_MAX;

        if (target.IsTopLevel(Exp))
            return TextDefine.ID_TIPS_STARMAP_CHOSEN_ENOUGH;

        m_gids.Add(gid);
        return null;
    }
}
