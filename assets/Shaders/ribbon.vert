layout(location = 0) in vec3 aPosition;
layout(location = 1) in vec4 aColor;
layout(location = 2) in float aAcross;

out vec4 vColor;
out float vAcross;

void main()
{
    vColor = aColor;
    vAcross = aAcross;
    gl_Position = VIEW_PROJECTION * vec4(bend(aPosition), 1.0);
}
