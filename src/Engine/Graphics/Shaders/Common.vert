#version 330 core
layout(location = 0) in vec3 a_position;
layout(location = 1) in vec4 a_color;
layout(location = 2) in vec2 a_uv;
layout(location = 3) in vec2 a_uv2;
layout(location = 4) in vec2 a_uv3;
uniform mat4 u_viewProjection;

// The part of the main texture that is shown: its size and offset, as fractions.
uniform vec4 _MainTexArea = vec4(1, 1, 0, 0);

// Number of copies that are the rim of a figure. They are drawn before it, each shifted to another side.
uniform int u_rimCopies;
out vec4 v_color;
out vec2 v_uv, v_uv2, v_uv3;
flat out int v_isRim;

// Width of the rim, in units of the scene.
const float RimWidth = 0.04;

void main()
{
    v_color = vec4(a_color.rgb * a_color.a, a_color.a);
    v_uv = a_uv * _MainTexArea.xy + _MainTexArea.zw;
    v_uv2 = a_uv2;
    v_uv3 = a_uv3;
    gl_Position = u_viewProjection * vec4(a_position, 1);
    v_isRim = int(gl_InstanceID < u_rimCopies);
    if (v_isRim == 1)
    {
        float angle = radians(360) * (gl_InstanceID + 0.5) / u_rimCopies;
        mat3 rows = transpose(mat3(u_viewProjection));
        gl_Position.xy += RimWidth * vec2(cos(angle) * length(rows[0]), sin(angle) * length(rows[1]));
    }
}
