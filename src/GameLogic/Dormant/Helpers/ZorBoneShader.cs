using Engine;

namespace Q9Game;

/// <summary>A shader for models, which is loaded on first use.</summary>
public sealed class ZorBoneShader(string shaderPath)
{
    private readonly string m_shaderPath = shaderPath;
    private bool m_loaded;
    private Shader? m_shader;

    public Shader? Shader
    {
        get
        {
            if (m_loaded) return m_shader;
            m_loaded = true;
            m_shader = DResources.FindShader(m_shaderPath);
            if (m_shader == null) DLogger.EditorFatal("invalid shader path: {0}", m_shaderPath);
            return m_shader;
        }
    }

    public void ApplyShader(Material? material)
    {
        if (material != null && Shader is { } shader) material.Shader = shader;
    }
}
