in vec2 vPlace;
uniform vec4 uColor;
uniform sampler2D uTexture;
out vec4 oColor;

void main()
{
#ifdef TEXTURED
    oColor = vec4(texture(uTexture, vPlace).rgb, 1.0);
#else
    oColor = uColor;
#endif
}
