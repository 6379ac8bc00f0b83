// Particles and blob shadows: squares drawn as instances. Corners come from gl_VertexID.
layout(location = 0) in vec4 iPosition;   // xyz, w = half its size
layout(location = 1) in vec4 iColor;
layout(location = 2) in vec4 iShape;      // x = turn, y = shape (see ParticleShape), z = share that is added like light, 2 = lies on the ground, w = stretch

out vec2 vCorner;
out vec4 vColor;
flat out vec2 vShape;

void main()
{
    vec2 corner = vec2((gl_VertexID == 1 || gl_VertexID == 2 || gl_VertexID == 4) ? 1.0 : -1.0, (gl_VertexID == 2 || gl_VertexID >= 4) ? 1.0 : -1.0);
    bool lies = iShape.z > 1.5;
    float s = sin(iShape.x), c = cos(iShape.x);
    vec2 p = mat2(c, s, -s, c) * (corner * vec2(iShape.w, 1.0)) * iPosition.w;
    vec3 offset = lies ? vec3(p.x, 0.0, p.y) : normalize(CAMERA_RIGHT) * p.x + normalize(CAMERA_UP) * p.y;
    vCorner = corner;
    vColor = iColor;
    vShape = vec2(iShape.y, lies ? 0.0 : iShape.z);
    vec3 at = bend(iPosition.xyz + offset);
    gl_Position = VIEW_PROJECTION * vec4(at, 1.0);
    bool wave = iShape.z > 0.0 && iShape.y == 3.0;
    if (iShape.z > 0.0 && !wave) return;
    // The feet of what doesn't shine stand a little nearer than they look: otherwise the ground cuts dust in half. Rings of light pass
    // before whoever they surround, for the same reason.
    float nearby = min(wave ? 1.5 * iPosition.w : min(iPosition.w - 1.5 * offset.y, 6.0), 0.5 * dot(at - EYE, CAMERA_FORWARD));
    vec4 nearer = VIEW_PROJECTION * vec4(at - CAMERA_FORWARD * nearby, 1.0);
    gl_Position.z = nearer.z / nearer.w * gl_Position.w;
}
