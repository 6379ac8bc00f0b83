in vec2 at;
in vec2 uv;
in vec4 tint;
in vec2 local;
flat in vec4 cut;
flat in vec4 kind;
flat in float share;
uniform sampler2D page0;
uniform sampler2D page1;
uniform sampler2D page2;
uniform sampler2D page3;
uniform sampler2D page4;
uniform sampler2D page5;
uniform sampler2D page6;
uniform sampler2D page7;
out vec4 result;

// Software rendering executes both sides of every branch, so there are variants without the parts that a picture does not use.
void main()
{
    vec4 c = textureLod(page0, uv, 0.0);
#if PAGES > 1
    if (kind.x > 0.5) c = textureLod(page1, uv, 0.0);
#endif
#if PAGES > 2
    if (kind.x > 1.5) c = kind.x < 2.5 ? textureLod(page2, uv, 0.0) : textureLod(page3, uv, 0.0);
    if (kind.x > 3.5) c = kind.x < 4.5 ? textureLod(page4, uv, 0.0) : textureLod(page5, uv, 0.0);
    if (kind.x > 5.5) c = kind.x < 6.5 ? textureLod(page6, uv, 0.0) : textureLod(page7, uv, 0.0);
#endif
    vec2 q = abs(at - (cut.xy + cut.zw) * 0.5) - (cut.zw - cut.xy) * 0.5 + kind.y;
    float outside = length(max(q, 0.0)) + min(max(q.x, q.y), 0.0) - kind.y;
    c *= tint * clamp(0.5 - outside / kind.z, 0.0, 1.0);
    c.rgb = mix(c.rgb, vec3(dot(c.rgb, vec3(0.3, 0.59, 0.11))) * 0.92, kind.w / 255.0);
#if PIES
    if (share < 1.0)
    {
        float turn = fract(atan(local.x, -local.y) / 6.2831853);
        float pixels = length(local) * 6.2831853 / max(length(dFdx(local)), 1e-5);
        c *= clamp(min((share - turn) * pixels, turn * pixels) + 0.5, 0.0, 1.0);
    }
#endif
    result = c;
}
