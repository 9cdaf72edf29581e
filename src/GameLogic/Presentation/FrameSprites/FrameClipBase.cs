using Engine;

namespace Q9Game;

/// <summary>Pictures that follow each other. One that doesn't start over stays on the last.</summary>
public sealed class FrameClipBase
{
    private IReadOnlyList<Sprite> m_sprites = [];
    private int m_index;
    private bool m_isLoop = true;

    public void InitClip(IReadOnlyList<Sprite> list, bool loop) => (m_sprites, m_index, m_isLoop) = (list, 0, loop);

    /// <returns>None for a clip without pictures.</returns>
    public Sprite? GetNext()
    {
        if (m_sprites.Count == 0) return null;
        if (m_index >= m_sprites.Count) m_index = m_isLoop ? 0 : m_sprites.Count - 1;
        return m_sprites[m_index++];
    }

    public bool IsStop() => !m_isLoop && m_index >= m_sprites.Count;

    /// <summary>Begins with the first picture next time.</summary>
    public void Leave() => m_index = 0;

    public void OnDestory() => InitClip([], true);
}
