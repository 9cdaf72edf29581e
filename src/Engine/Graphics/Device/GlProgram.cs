/*
 * Turns a shader's source into an OpenGL program and remembers the values last sent, so that
 * setting the same one again costs no call. Make compiles and links, and the constructor then
 * sorts the program's active uniforms into three groups. Samplers get a texture unit, names that
 * start with "u_" are set by SetCameraUniforms and SetAlphaCutoff, and the others by SetUniforms.
 * The setters write to the program in use, so the caller must first call UseProgram with this Id,
 * as GlDevice.Draw does.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A compiled shader. It sends only uniforms whose value has changed.</summary>
internal sealed class GlProgram
{
    /// <summary>Replaces shaders that don't compile: a pattern that catches the eye.</summary>
    private const string c_errorShader = "vec4 shade() { return vec4(1, 0, 1, 1) * step(0.5, fract((gl_FragCoord.x + gl_FragCoord.y) / 16)); }";

    private readonly GL m_gl;
    private readonly Uniform[] m_uniforms;
    private readonly string[] m_textures;
    private readonly int m_viewProjection, m_cutoff, m_time, m_pixels, m_pixelsPerUnit;
    /// <summary>
    /// Starts at 0, while GlDevice counts its passes from 1, so a new program gets the camera's
    /// values at its first batch.
    /// </summary>
    private int m_lastPass;
    /// <summary>
    /// Starts at 0, so a first cutoff of 0 isn't sent and the uniform keeps its initial value.
    /// </summary>
    private float m_sentCutoff;

    private GlProgram(GL gl, uint id)
    {
        m_gl = gl;
        Id = id;
        // Uniform1 below writes to the program in use, so this one must be in use before the
        // samplers get their units.
        gl.UseProgram(id);
        var uniforms = new List<Uniform>();
        var textures = new List<string>();
        gl.GetProgram(id, ProgramPropertyARB.ActiveUniforms, out var count);
        for (var i = 0u; i < count; i++)
        {
            var name = gl.GetActiveUniform(id, i, out _, out var type);
            var location = gl.GetUniformLocation(id, name);
            if (type == UniformType.Sampler2D)
            {
                // The unit equals the index in m_textures: the second sampler found reads unit 1.
                // GlDevice.BindTextures relies on this when it binds texture i to unit i.
                gl.Uniform1(location, textures.Count);
                textures.Add(name);
            }
            else if (!name.StartsWith("u_", StringComparison.Ordinal))
            {
                uniforms.Add(new Uniform(gl, id, name, location, type));
            }
        }

        m_uniforms = [.. uniforms];
        m_textures = [.. textures];
        // A uniform that the shader doesn't use has location -1, and OpenGL ignores values sent
        // there, so the setters needn't check.
        m_viewProjection = gl.GetUniformLocation(id, "u_viewProjection");
        m_cutoff = gl.GetUniformLocation(id, "u_cutoff");
        m_time = gl.GetUniformLocation(id, "u_time");
        m_pixels = gl.GetUniformLocation(id, "u_pixels");
        m_pixelsPerUnit = gl.GetUniformLocation(id, "u_pixelsPerUnit");
    }

    public uint Id { get; }

    /// <summary>Whether the shader samples the blurred image of what is drawn so far.</summary>
    public bool NeedsBackground => Array.IndexOf(m_textures, "_PictureTex") >= 0;

    public ReadOnlySpan<string> Textures => m_textures;

    public static GlProgram Make(GL gl, Shader shader)
    {
        // Compile returns 0 on failure, which is never the name of a program.
        if (Compile(gl, shader.Source, out var problem) is not 0 and var id)
            return new GlProgram(gl, id);

        Log.Error($"shader {shader.Name} doesn't compile: {problem}");
        return new GlProgram(gl, Compile(gl, c_errorShader, out _));
    }

    /// <summary>Sets the uniforms that all batches of a camera share; skipped when already done in this pass.</summary>
    public void SetCameraUniforms(int pass, in Matrix4x4 viewProjection, Vector2 pixels)
    {
        if (m_lastPass != pass)
        {
            m_lastPass = pass;
            // Sends 16 floats from M11 on, as they lie in memory. OpenGL takes each row for a
            // column, which turns the row-vector matrix of System.Numerics into one for column
            // vectors, so it needn't be transposed.
            m_gl.UniformMatrix4(m_viewProjection, 1, false, in viewProjection.M11);
            m_gl.Uniform1(m_time, Clock.Time);
            m_gl.Uniform2(m_pixels, pixels.X, pixels.Y);
            m_gl.Uniform1(m_pixelsPerUnit, TextLayout.PixelsPerUnit);
        }
    }

    /// <summary>Discards pixels with an alpha below this.</summary>
    public void SetAlphaCutoff(float alpha)
    {
        if (m_sentCutoff != alpha)
        {
            m_sentCutoff = alpha;
            m_gl.Uniform1(m_cutoff, alpha);
        }
    }

    /// <summary>Sets each uniform to the renderer's own value, else the material's, else the shader's default.</summary>
    public void SetUniforms(Material material, ShaderValues? block)
    {
        foreach (var uniform in m_uniforms)
        {
            var value = uniform.Default;
            // TryGet writes to value even when it finds nothing, so the fallback has to set it
            // again.
            if (block is null || !block.TryGet(uniform.Name, out value))
                value = material.Values.TryGet(uniform.Name, out Vector4 own) ? own : uniform.Default;

            // Defaults are sent too: materials with the same shader share this program, and the
            // value of an earlier batch would otherwise remain.
            uniform.Send(m_gl, value);
        }
    }

    /// <summary>
    /// Returns the linked program, or 0 with the compiler's messages joined into one line for the
    /// log. The source needs only its own uniforms and shade(), since the common fragment code is
    /// put before it.
    /// </summary>
    private static uint Compile(GL gl, string source, out string problem)
    {
        var program = gl.CreateProgram();
        var vertex = CompileStage(gl, ShaderType.VertexShader, Shader.ReadFile("Common.vert")!);
        var fragment = CompileStage(gl, ShaderType.FragmentShader, Shader.ReadFile("Common.frag") + source);
        gl.AttachShader(program, vertex);
        gl.AttachShader(program, fragment);
        gl.LinkProgram(program);
        // A stage that didn't compile can't be linked, so this one status covers compiling as
        // well.
        gl.GetProgram(program, ProgramPropertyARB.LinkStatus, out var isLinked);
        var messages = isLinked != 0 ? "" : $"{gl.GetShaderInfoLog(fragment)} {gl.GetProgramInfoLog(program)}";
        problem = string.Join(' ', messages.Split('\n', StringSplitOptions.TrimEntries));
        // The program keeps attached stages alive, so these are only marked here and go when the
        // program is deleted.
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);
        if (isLinked != 0)
            return program;

        gl.DeleteProgram(program);
        return 0;
    }

    private static uint CompileStage(GL gl, ShaderType type, string source)
    {
        var stage = gl.CreateShader(type);
        gl.ShaderSource(stage, source);
        gl.CompileShader(stage);
        return stage;
    }

    /// <summary>A uniform of one to four floats.</summary>
    private sealed class Uniform
    {
        private readonly int m_location, m_size;
        private Vector4 m_sent;

        public Uniform(GL gl, uint program, string name, int location, UniformType type)
        {
            Name = name;
            m_location = location;
            // Types not listed here are sent as four floats.
            m_size = type switch
            {
                UniformType.Float => 1,
                UniformType.FloatVec2 => 2,
                UniformType.FloatVec3 => 3,
                _ => 4,
            };
            Span<float> value = stackalloc float[4];
            // Nothing has been sent yet, so this reads the initial value from the shader. A
            // smaller uniform fills only the first floats.
            gl.GetUniform(program, location, out value[0]);
            Default = m_sent = new Vector4(value);
        }

        public string Name { get; }

        public Vector4 Default { get; }

        public void Send(GL gl, Vector4 value)
        {
            // Compares with what this program holds, which OpenGL keeps while other programs are
            // in use.
            if (value == m_sent)
                return;

            m_sent = value;
            switch (m_size)
            {
                case 1:
                    gl.Uniform1(m_location, value.X);
                    break;
                case 2:
                    gl.Uniform2(m_location, value.X, value.Y);
                    break;
                case 3:
                    gl.Uniform3(m_location, value.X, value.Y, value.Z);
                    break;
                default:
                    gl.Uniform4(m_location, value);
                    break;
            }
        }
    }
}
