using Engine;

namespace Q9Game;

/// <summary>A list of skills. Template element: <c>SkillTiles</c> or <c>SkillColumn</c>.</summary>
public sealed class SkillTiles : UIWindowWidget
{
    private readonly List<SkillTile> m_tiles = [];
    [Child] private SceneObject? m_goTile;

    /// <param name="least">Least number of tiles; the rest are empty.</param>
    public void SetItems<T>(IEnumerable<T> entries, Action<SkillTile, T> fill, int least = 0)
    {
        T[] shown = [.. entries];
        AdjustIconNum(m_tiles, Math.Max(least, shown.Length), transform, m_goTile);
        for (var i = 0; i < m_tiles.Count; i++)
        {
            if (i < shown.Length)
                fill(m_tiles[i], shown[i]);
            else
                m_tiles[i].ShowSkill(null);
        }
    }

    public void ShowSkills(IEnumerable<ResDef.RandomSkillLibraryConfig?> skills, int least = 0) =>
        SetItems(skills, static (tile, skill) => tile.ShowSkill(skill), least);
}
