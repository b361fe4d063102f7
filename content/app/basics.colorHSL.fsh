// Turns a picture's hue and changes its saturation and lightness.
#ifdef GL_ES
precision mediump float;
#endif

varying vec4 v_color;
varying vec2 v_uv;

uniform sampler2D u_texture;

uniform float u_dH; // degrees
uniform float u_dS; // added to the saturation, -1 to 1
uniform float u_dL; // added to the lightness, -1 to 1

vec3 toHsl(vec3 c)
{
    float high = max(c.r, max(c.g, c.b));
    float low = min(c.r, min(c.g, c.b));
    float range = high - low;
    float light = 0.5 * (high + low);
    if (range < 0.0001)
        return vec3(0.0, 0.0, light);
    float saturation = range / (1.0 - abs(2.0 * light - 1.0));
    float hue = high == c.r ? (c.g - c.b) / range : high == c.g ? 2.0 + (c.b - c.r) / range : 4.0 + (c.r - c.g) / range;
    return vec3(mod(hue * 60.0 + 360.0, 360.0), saturation, light);
}

vec3 toRgb(vec3 hsl)
{
    float range = (1.0 - abs(2.0 * hsl.z - 1.0)) * hsl.y;
    vec3 pure = clamp(abs(mod(hsl.x / 60.0 + vec3(0.0, 4.0, 2.0), 6.0) - 3.0) - 1.0, 0.0, 1.0);
    return hsl.z + range * (pure - 0.5);
}

void main()
{
    vec4 seen = texture2D(u_texture, v_uv);
    if (seen.a <= 0.0)
        discard;
    vec3 hsl = toHsl(seen.rgb / seen.a); // colours come multiplied by their alpha
    hsl = vec3(mod(hsl.x + u_dH + 360.0, 360.0), clamp(hsl.y + u_dS, 0.0, 1.0), clamp(hsl.z + u_dL, 0.0, 1.0));
    gl_FragColor = vec4(toRgb(hsl) * seen.a, seen.a) * v_color;
}
