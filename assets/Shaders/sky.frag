in vec3 vDirection;
out vec4 oColor;

float wild(float n) { return fract(sin(n * 127.1) * 4375.85); }

// Toy clouds: heaps of balls on a flat foot, drifting slowly round the horizon. x = how much cloud, y = how far up in the heap.
vec2 clouds(vec3 d)
{
    float around = atan(d.x, d.z) * 3.0, up = d.y / length(d.xz);
    vec2 found = vec2(0.0);
    for (int row = 0; row < 2; row++)
    {
        float u = around * (1.0 + 0.5 * float(row)) + TIME * 0.006 * (1.0 + float(row)) + float(row) * 4.7, cell = floor(u);
        for (int side = 0; side < 2; side++)
        {
            float id = cell + (fract(u) > 0.5 ? float(side) : -float(side));
            float r = wild(mod(id, 19.0) + float(row) * 31.0);
            if (r < 0.25) continue;
            float size = 0.16 + 0.14 * r;
            vec2 p = (vec2(u - id - 0.5, (up - 0.10 - 0.16 * float(row) - 0.05 * r) * 3.0)) / size;
            float foot = smoothstep(-0.30, -0.12, p.y);
            float ball = max(max(1.0 - length(p - vec2(0.0, 0.25)) / 0.85, 1.0 - length(p - vec2(-0.8, 0.0)) / 0.60),
                             max(1.0 - length(p - vec2(0.75, 0.05)) / 0.68, 1.0 - length(p - vec2(1.35, -0.08)) / 0.38));
            float cloud = smoothstep(0.0, 0.09, ball) * foot;
            if (cloud > found.x) found = vec2(cloud, clamp(p.y * 0.7 + 0.35, 0.0, 1.0));
        }
    }
    return found;
}

void main()
{
    vec3 c = sky(vDirection);
    if (CLOUDS > 0.0 && vDirection.y > 0.0)
    {
        vec2 cloud = clouds(vDirection);
        vec3 white = mix(mix(SKY_MIDDLE, vec3(1.0), 0.62), vec3(1.0), cloud.y);
        c = mix(c, grey(white, GREY * 0.6), cloud.x * 0.85 * CLOUDS);
    }
    oColor = vec4(c * FACTOR, 1.0);
}
