in vec2 vCorner;
in vec4 vColor;
flat in vec2 vShape;
out vec4 oColor;

void main()
{
    int shape = int(vShape.x + 0.5);
    vec2 q = abs(vCorner);
    float r = length(vCorner), a, core = 0.0;
    if (shape == 0) a = (1.0 - r) * (1.0 - r) * (1.0 + 2.0 * r) * step(r, 1.0);
    else if (shape == 1) a = 1.0 - smoothstep(0.88, 1.0, r);
    else if (shape == 2)                                                            // a plump five-pointed star
    {
        float angle = atan(vCorner.x, vCorner.y), fifth = 1.2566371;
        angle = abs(mod(angle + fifth * 0.5, fifth) - fifth * 0.5);
        float rim = dot(r * vec2(cos(angle), sin(angle)), normalize(vec2(1.0, 1.15)));
        a = 1.0 - smoothstep(0.56, 0.63, rim);
        core = 0.35 * (1.0 - smoothstep(0.0, 0.5, rim));
    }
    else if (shape == 3) a = smoothstep(0.62, 0.70, r) * (1.0 - smoothstep(0.90, 1.0, r));
    else if (shape == 4)                                                            // a four-pointed sparkle with a glow
    {
        a = max(1.0 - smoothstep(0.50, 0.62, sqrt(q.x) + sqrt(q.y) - 0.42), 0.0);
        core = 0.55 * a * (1.0 - smoothstep(0.0, 0.5, r));
        a = max(a, 0.35 * max(1.0 - r * 1.6, 0.0));
    }
    else if (shape == 5)                                                            // a puff with a lighter top
    {
        a = 1.0 - smoothstep(0.78, 1.0, r);
        core = 0.25 * smoothstep(-0.4, 0.7, vCorner.y);
    }
    else a = (1.0 - smoothstep(0.0, 1.0, q.y)) * (1.0 - smoothstep(0.3, 1.0, q.x));
    a *= vColor.a;
    oColor = vec4(mix(vColor.rgb, vec3(1.0), core) * a * FACTOR, a * (1.0 - vShape.y));
}
