layout(location = 0) in vec2 position;
layout(location = 1) in vec2 texcoord;
layout(location = 2) in vec4 color;
layout(location = 3) in vec4 clip;      // left, top, right, bottom in pixels
layout(location = 4) in vec4 info;      // page, corner radius and softness of the clip, greyness
layout(location = 5) in vec4 pie;       // place in the quad from -1 to 1, share of the circle
uniform vec4 uTarget;                   // the picture's upper left corner in it, and its size
out vec2 at;
out vec2 uv;
out vec4 tint;
out vec2 local;
flat out vec4 cut;
flat out vec4 kind;
flat out float share;

void main()
{
    at = position;
    uv = texcoord;
    tint = color;
    cut = clip;
    kind = info;
    local = pie.xy;
    share = pie.z;
    vec2 place = (position + uTarget.xy) / uTarget.zw;
    gl_Position = vec4(place.x * 2.0 - 1.0, 1.0 - place.y * 2.0, 0.0, 1.0);
}
