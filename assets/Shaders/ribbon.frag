in vec4 vColor;
in float vAcross;
out vec4 oColor;

void main()
{
    float a = vColor.a * (1.0 - smoothstep(0.6, 1.0, abs(vAcross)));
    oColor = vec4(vColor.rgb * a * FACTOR, a);
}
