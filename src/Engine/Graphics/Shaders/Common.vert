#version 330 core
layout(location = 0) in vec3 a_position;
layout(location = 1) in vec4 a_color;
layout(location = 2) in vec2 a_uv;
layout(location = 3) in vec2 a_uv2;
layout(location = 4) in vec2 a_uv3;
uniform mat4 u_viewProjection;

// The part of the main texture that is shown: its size and offset, as fractions.
uniform vec4 _MainTexArea = vec4(1, 1, 0, 0);
out vec4 v_color;
out vec2 v_uv, v_uv2, v_uv3;

void main()
{
    v_color = vec4(a_color.rgb * a_color.a, a_color.a);
    v_uv = a_uv * _MainTexArea.xy + _MainTexArea.zw;
    v_uv2 = a_uv2;
    v_uv3 = a_uv3;
    gl_Position = u_viewProjection * vec4(a_position, 1);
}
