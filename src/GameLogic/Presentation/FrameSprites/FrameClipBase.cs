using Engine;

namespace Q9Game;

/// <summary>Frames of an animation clip. A clip that doesn't loop stays on its last frame.</summary>
public sealed class FrameClipBase
{
    private IReadOnlyList<Sprite> m_sprites = [];
    private int m_index;
    private bool m_isLoop = true;

    public void InitClip(IReadOnlyList<Sprite> list, bool loop)
    {
        m_sprites = list;
        m_index = 0;
        m_isLoop = loop;
    }

    /// <returns>Null for a clip without frames.</returns>
    public Sprite? GetNext()
    {
        if (m_sprites.Count == 0)
            return null;

        if (m_index >= m_sprites.Count)
            m_index = m_isLoop ? 0 : m_sprites.Count - 1;

        return m_sprites[m_index++];
    }

    public bool IsStop() => !m_isLoop && m_index >= m_sprites.Count;

    /// <summary>Resets the clip to its first frame.</summary>
    public void Leave() => m_index = 0;

    public void OnDestory() => InitClip([], true);
}
