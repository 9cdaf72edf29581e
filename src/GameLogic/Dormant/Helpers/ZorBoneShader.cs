/*
 * Looks its shader up once, on first access, and keeps the result for every later ApplyShader.
 */
using Engine;

namespace Q9Game;

/// <summary>A shader for models, which is loaded on first use.</summary>
public sealed class ZorBoneShader(string shaderPath)
{
    private bool m_loaded;
    private Shader? m_shader;

    public Shader? Shader
    {
        get
        {
            if (m_loaded)
                return m_shader;

            // Set before the lookup, so a failed path is neither searched nor logged again.
            m_loaded = true;
            m_shader = DResources.FindShader(shaderPath);
            if (m_shader is null)
                DLogger.EditorFatal("invalid shader path: {0}", shaderPath);

            return m_shader;
        }
    }

    /// <summary>
    /// A missing or destroyed material is ignored, and a failed lookup leaves the material's
    /// present shader.
    /// </summary>
    public void ApplyShader(Material? material)
    {
        if (material.OrNull() is { } live && Shader is { } shader)
            live.Shader = shader;
    }
}
