#ifdef CASTING
void main() {}
#else
uniform sampler2D uTexture;
uniform sampler2D uShadow;
uniform vec4 uFalloff;                // x: distance at which the surface has faded out, 0 = never; y: share of the haze that doesn't reach it

#ifdef SKINNED
uniform vec4 uCut;                    // a plane; what lies beyond it is not drawn
#endif

centroid in vec3 vNormal;
in vec2 vUv;
in vec4 vTint;
centroid in vec2 vOpenGlow;
centroid in vec3 vToEye;
in vec3 vShadow;
in vec3 vWorld;
out vec4 oColor;

// 1 = in the sun. Nine reads, weighted like a box two texels wide, give an edge that is soft and does not step.
float sunlight()
{
#ifdef SHADOWED
    vec2 at = vShadow.xy / SHADOW_TEXEL, f = fract(at), uv = (floor(at) + 0.5) * SHADOW_TEXEL;
    float lit = 0.0;
    for (int y = -1; y <= 1; y++)
        for (int x = -1; x <= 1; x++)
        {
            vec2 weight = vec2(x < 0 ? 1.0 - f.x : x > 0 ? f.x : 1.0, y < 0 ? 1.0 - f.y : y > 0 ? f.y : 1.0);
            lit += weight.x * weight.y * step(vShadow.z, texture(uShadow, uv + vec2(x, y) * SHADOW_TEXEL).r);
        }
    vec2 edge = abs(vShadow.xy - 0.5) * 2.0;
    return mix(1.0, lit * 0.25, SHADOW_STRENGTH * (1.0 - smoothstep(0.85, 1.0, max(edge.x, edge.y))));
#else
    return 1.0;
#endif
}

#ifdef DAPPLED
// Sun through leaves: soft pools of light on flat ground, where two rows of waves cross. Every step here is paid for by every pixel.
float pools()
{
    vec2 turns = fract(vec2(vWorld.x * 0.061 + vWorld.z * 0.023, vWorld.z * 0.047 - vWorld.x * 0.034));
    turns *= 1.0 - turns;
    return clamp(turns.x * turns.y * 40.0 - 0.35, 0.52, 1.2);
}
#endif

vec3 lit(vec3 albedo, vec3 n, vec3 v)
{
    float open = vOpenGlow.x, face = dot(n, SUN), shade = sunlight();
    float sun = smoothstep(-0.05, 0.60, face) * shade;                             // the soft two-tone ramp
#ifdef DAPPLED
    sun *= pools();
#endif
    vec3 sky = mix(GROUND_LIGHT, SKY_LIGHT, n.y * 0.5 + 0.5) * open;
    vec3 color = albedo * (sky + SUN_COLOR * sun * (0.65 + 0.35 * open));
    float spot = dot(n, normalize(v + SUN));
#ifdef METAL
    vec3 r = reflect(-v, n);
    float mirror = smoothstep(-0.35, 0.25, r.y) * 0.75 + smoothstep(0.35, 0.75, r.y) * 0.9 - smoothstep(0.02, 0.20, r.y) * (1.0 - smoothstep(0.20, 0.38, r.y)) * 0.45;
    color = mix(color, albedo * (0.45 + 1.15 * mirror), 0.62);
    color += (SUN_COLOR + 0.3) * (smoothstep(0.86, 0.99, spot) * 0.75) * shade;
    color += smoothstep(0.955, 1.0, sin(vWorld.x * 0.16 + vWorld.y * 0.30 + vWorld.z * 0.09 - TIME * 2.6)) * 0.55;     // a gleam runs over row after row
#elif defined(WATER)
    float ripple = sin(vWorld.x * 0.45 + TIME * 1.3 + sin(vWorld.z * 0.21)) * sin(vWorld.z * 0.38 - TIME * 1.1 + sin(vWorld.x * 0.17));
    float flat_ = 1.0 - clamp(v.y, 0.0, 1.0);
    color = mix(color, SKY_MIDDLE * SKY_MIDDLE, 0.35 * flat_ * flat_);
    color += SUN_COLOR * smoothstep(0.93, 1.0, ripple) * 0.55 * shade;
#else
    color += SUN_COLOR * SHINE * smoothstep(0.92, 0.995, spot) * sun;               // soft plastic
#endif
    float edge = smoothstep(0.55, 0.95, 1.0 - dot(n, v)) * (n.y * 0.35 + 0.65) * open;
#ifdef SKINNED
    color += SKY_LIGHT * RIM * edge;
    color += albedo * SKY_LIGHT * 0.55 * max(dot(n, v), 0.0) * open;               // who looks at us has a bright face
#else
    color += albedo * SKY_LIGHT * edge * 0.5;
#endif
    return mix(color, albedo * 1.25, vOpenGlow.y);                                 // lamps, runes, fire
}

// From light to the screen: highlights roll off softly instead of burning out, colours stay strong and a little warm.
vec3 finish(vec3 c)
{
    c = max(c, 0.0);
    c = c * (1.0 + c * 0.12) / (1.0 + c * 0.22);
    c = sqrt(c);
    c = clamp(mix(vec3(dot(c, vec3(0.30, 0.59, 0.11))), c, 1.14), 0.0, 1.0);     // the curve below turns back above 1
    return mix(c, c * c * (3.0 - 2.0 * c), 0.18);
}

void main()
{
#ifdef SKINNED
    if (dot(vWorld, uCut.xyz) > uCut.w) discard;
#endif
    float far = length(vToEye);
    vec3 v = vToEye / far;
    vec4 base = texture(uTexture, vUv);
    float keeps = step(1.5, vTint.a), alpha = vTint.a - 2.0 * keeps;
    if (uFalloff.x > 0.0) alpha *= 1.0 - smoothstep(uFalloff.x * 0.5, uFalloff.x, far);
    float haze = smoothstep(HAZE_NEAR, HAZE_FAR, far) * (1.0 - uFalloff.y);
#ifdef LIGHT
    // Shafts and cones have no visible edge: strongest where the surface looks at the eye. Pools lie flat on the ground and are as painted.
    vec3 n = normalize(vNormal);
    float facing = abs(dot(n, v)), soft = mix(smoothstep(0.0, 0.9, facing) * facing * 0.45, 0.6, step(0.99999, abs(n.y)));
    oColor = vec4(base.rgb * vTint.rgb * alpha * soft * (1.0 - 0.8 * haze) * smoothstep(10.0, 60.0, far) * FACTOR, 0.0);
#elif defined(PLAIN)
    oColor = vec4(mix(base.rgb * vTint.rgb, sky(-vToEye) * base.a, haze * 0.95) * FACTOR, base.a) * alpha;      // the picture is premultiplied
#else
    vec3 albedo = base.rgb * vTint.rgb;
    vec3 color = lit(albedo * albedo, normalize(vNormal), v);                      // light adds up in linear space; a square is close enough
    color = finish(color);
    color = grey(color, GREY * (1.0 - keeps));
    color = mix(color, sky(-vToEye), haze * 0.95) * FACTOR;
#ifdef GLASS
    oColor = vec4(color * alpha, alpha);
#else
    oColor = vec4(color, 1.0);
#endif
#endif
}
#endif
