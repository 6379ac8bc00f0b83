// What every shader knows of the view. The order is that of FrameValues.cs.
uniform vec4 uFrame[20];
#define VIEW_PROJECTION mat4(uFrame[0], uFrame[1], uFrame[2], uFrame[3])
#define SHADOW_MATRIX   mat4(uFrame[4], uFrame[5], uFrame[6], uFrame[7])
#define EYE             uFrame[8].xyz
#define TIME            uFrame[8].w
#define DISTORT         uFrame[9]
#define SUN             uFrame[10].xyz
#define GREY            uFrame[10].w
#define SUN_COLOR       uFrame[11].rgb
#define RIM             uFrame[11].w
#define SKY_MIDDLE      uFrame[12].rgb
#define SHADOW_STRENGTH uFrame[12].w
#define SKY_LIGHT       uFrame[13].rgb
#define HAZE_NEAR       uFrame[13].w
#define GROUND_LIGHT    uFrame[14].rgb
#define HAZE_FAR        uFrame[14].w
#define SKY_TOP         uFrame[15].rgb
#define SHADOW_TEXEL    uFrame[15].w
#define HAZE            uFrame[16].rgb
#define SHINE           uFrame[16].w
#define CAMERA_RIGHT    uFrame[17].xyz
#define CLOUDS          uFrame[17].w
#define CAMERA_UP       uFrame[18].xyz
#define SKY_OFFSET      uFrame[18].w
#define CAMERA_FORWARD  uFrame[19].xyz
#define FACTOR          uFrame[19].w

// The world bend: points sink and shift with the square of their distance ahead of the camera.
// DISTORT = (sideways, up, distance where it starts, place on the road from which z counts)
vec3 bend(vec3 p)
{
    float d = max(p.z - EYE.z - DISTORT.z, 0.0);
    p.xy += DISTORT.xy * d * d;
    return p;
}

vec3 grey(vec3 c, float amount)
{
    float l = dot(c, vec3(0.30, 0.59, 0.11));
    return mix(c, vec3(l * 0.8 + 0.13) * vec3(0.9, 0.97, 1.14), amount * 0.86);
}

// One sky for the background and for the haze, so that far things melt into what is behind them.
vec3 sky(vec3 direction)
{
    float t = clamp(direction.y / length(direction) * 2.3 + SKY_OFFSET, 0.0, 1.0);
    vec3 c = mix(mix(HAZE, SKY_MIDDLE, smoothstep(0.0, 0.35, t)), SKY_TOP, max(t - 0.35, 0.0) / 0.65);
    return grey(c, GREY * 0.6);
}
