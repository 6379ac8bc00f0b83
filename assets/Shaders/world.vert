// Rigid meshes are drawn as instances; SKINNED = one character; CASTING = seen from the sun, for the shadow map.
layout(location = 0) in vec3 aPosition;
layout(location = 1) in vec4 aNormal;
layout(location = 2) in vec2 aUv;
layout(location = 3) in vec4 aColor;

#ifdef SKINNED
layout(location = 4) in vec4 aJoints;
layout(location = 5) in vec4 aWeights;
uniform vec4 uJoints[3 * 64];         // 3 rows of a 3x4 matrix for each joint, from the rest pose to the world
uniform vec4 uTint;
#else
layout(location = 4) in vec4 iRow0;   // the same 3 rows, per instance
layout(location = 5) in vec4 iRow1;
layout(location = 6) in vec4 iRow2;
layout(location = 7) in vec4 iTint;
#define uTint iTint
#endif
uniform vec4 uPlace;                  // offset and scale of the texture

centroid out vec3 vNormal;
out vec2 vUv;
out vec4 vTint;                       // a: opacity, and 2 more for what keeps its colour in a grey world
centroid out vec2 vOpenGlow;          // baked openness to the sky, and how much the surface shines by itself
centroid out vec3 vToEye;
out vec3 vShadow;
out vec3 vWorld;

void main()
{
#ifdef SKINNED
    ivec4 j = ivec4(aJoints) * 3;
    vec4 row0 = uJoints[j.x] * aWeights.x + uJoints[j.y] * aWeights.y + uJoints[j.z] * aWeights.z + uJoints[j.w] * aWeights.w;
    vec4 row1 = uJoints[j.x + 1] * aWeights.x + uJoints[j.y + 1] * aWeights.y + uJoints[j.z + 1] * aWeights.z + uJoints[j.w + 1] * aWeights.w;
    vec4 row2 = uJoints[j.x + 2] * aWeights.x + uJoints[j.y + 2] * aWeights.y + uJoints[j.z + 2] * aWeights.z + uJoints[j.w + 2] * aWeights.w;
#else
    vec4 row0 = iRow0, row1 = iRow1, row2 = iRow2;
#endif
    vec4 p = vec4(aPosition, 1.0);
    vec3 world = vec3(dot(row0, p), dot(row1, p), dot(row2, p));
#ifdef CASTING
    gl_Position = SHADOW_MATRIX * vec4(world, 1.0);
#else
    vNormal = vec3(dot(row0.xyz, aNormal.xyz), dot(row1.xyz, aNormal.xyz), dot(row2.xyz, aNormal.xyz));
#ifdef WATER
    // the net of light on the water sways; its outer edges hardly show it
    float along = world.z + DISTORT.w;
    world.xz += vec2(sin(TIME * 1.1 + along * 0.13), cos(TIME * 0.9 + world.x * 0.17)) * 0.9;
    world.y += sin(TIME * 1.6 + world.x * 0.11 + along * 0.07) * 0.35;
#endif
    vWorld = world + vec3(0.0, 0.0, DISTORT.w);
    vUv = aUv * uPlace.zw + uPlace.xy;
    vTint = uTint;
    vOpenGlow = vec2(aColor.r, 1.0 - aColor.a);
#ifdef SHADOWED
    vShadow = (SHADOW_MATRIX * vec4(world + normalize(vNormal) * 0.3, 1.0)).xyz * 0.5 + 0.5;
#else
    vShadow = vec3(0.0);
#endif
    vec3 bent = bend(world);
    vToEye = EYE - bent;
    gl_Position = VIEW_PROJECTION * vec4(bent, 1.0);
#endif
}
