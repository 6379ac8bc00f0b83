in vec3 vDirection;
out vec4 oColor;

float wild(float n) { return fract(sin(n * 127.1) * 4375.85); }

float ball(vec2 p, vec2 at, float r) { return 1.0 - length(p - at) / r; }

// Toy clouds: heaps of balls on a flat foot, drifting slowly round the horizon. x = how much cloud, y = how far up in the heap.
vec2 clouds(vec3 d)
{
    float around = atan(d.x, d.z), up = d.y / length(d.xz);
    vec2 found = vec2(0.0);
    for (int row = 0; row < 3; row++)
    {
        float far = float(row), many = 14.0 - 3.0 * far, u = around / 6.2831853 * many + TIME * 0.0016 * (1.0 + far), cell = floor(u);
        for (int side = 0; side < 2; side++)
        {
            float id = cell + (fract(u) > 0.5 ? float(side) : -float(side)), r = wild(mod(id, many) + far * 31.0);
            if (r < 0.3) continue;
            float size = (0.05 + 0.06 * r) * (1.0 + 0.35 * far);
            vec2 p = vec2((u - id - 0.5) * 6.2831853 / many, up - 0.07 - 0.15 * far - 0.05 * wild(r * 91.0)) / size;
            if (r > 0.6) p.x = -p.x;
            float heap = max(max(max(ball(p, vec2(-0.2, 0.42), 0.66), ball(p, vec2(0.55, 0.28), 0.52)), max(ball(p, vec2(-0.95, 0.12), 0.46), ball(p, vec2(1.15, 0.06), 0.36))), max(ball(p, vec2(-1.5, -0.02), 0.26), 1.0 - length((p + vec2(0.15, 0.02)) / vec2(1.55, 0.32))));
            float cloud = smoothstep(0.0, 0.07, heap) * smoothstep(-0.16, -0.08, p.y);
            if (cloud > found.x) found = vec2(cloud, clamp(0.35 + p.y * 0.75 + heap * 0.35, 0.0, 1.0));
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
        vec3 white = mix(mix(SKY_MIDDLE, vec3(1.0), 0.55), vec3(1.0, 1.0, 0.985), cloud.y);
        c = mix(c, grey(white, GREY * 0.6), cloud.x * 0.92 * CLOUDS);
    }
    oColor = vec4(c * FACTOR, 1.0);
}
