namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>The programs that the graphics card runs: one family, so that everything shares light, fog and bend.</summary>
/// <remarks>Places are relative to the eye, or a long run would begin to shake. Matrices come as columns for dot products.</remarks>
internal static class ShaderText
{
    /// <summary>How many bones a figure can have.</summary>
    public const int Bones = 32;

    private const string Corner = """
        #version 330
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 uv;
        layout(location = 2) in vec3 normal;
        layout(location = 3) in vec4 colour;
        layout(location = 4) in vec4 extra;
        uniform vec4 viewProj[4]; uniform vec3 view[3]; uniform vec2 paintShift; uniform vec4 bend; uniform vec3 pivot; uniform vec2 fogRange;

        vec4 place(vec3 w, out float fog) {
            vec2 d = max(vec2(w.z - pivot.z) - bend.zw, 0.0);
            fog = smoothstep(fogRange.x, fogRange.y, length(w.xz));
            vec4 p = vec4(w.xy + bend.xy * d * d, w.z, 1.0);
            return vec4(dot(viewProj[0], p), dot(viewProj[1], p), dot(viewProj[2], p), dot(viewProj[3], p));
        }

        """;

    /// <summary>Where a point of the mesh stands: by its bones, or by the place of this copy of the model.</summary>
    private const string Posed = """
        #ifdef BONES
        uniform vec4 bones[96]; uniform float shade;
        vec3 bone(int b, vec4 v) { return vec3(dot(bones[b * 3], v), dot(bones[b * 3 + 1], v), dot(bones[b * 3 + 2], v)); }
        vec3 stand(vec4 v) { return mix(bone(int(extra.x), v), bone(int(extra.y), v), extra.z); }
        #else
        layout(location = 5) in vec4 row0; layout(location = 6) in vec4 row1; layout(location = 7) in vec4 row2; layout(location = 8) in float shade;
        vec3 stand(vec4 v) { return vec3(dot(row0, v), dot(row1, v), dot(row2, v)); }
        #endif

        """;

    public const string FigureFragment = """
        #version 330
        in vec4 n; in vec4 tint; in vec3 uvFog; out vec4 final;
        uniform sampler2D texture0;
        uniform vec3 sunView; uniform vec3 upView; uniform vec3 sunColour; uniform vec3 skyLight; uniform vec3 bounce;
        uniform vec3 rimColour; uniform vec3 fogColour; uniform vec4 flash; uniform vec4 cover; uniform float hull;
        void main() {
            vec4 paint = texture(texture0, uvFog.xy);
            vec3 base = (tint.rgb * (1.0 - paint.a) + paint.rgb) * cover.rgb;
            if (hull > 0.0) {
                vec3 line = mix(base * vec3(0.42, 0.30, 0.45), flash.rgb, flash.a);
                final = vec4(mix(line, fogColour, uvFog.z), 1) * cover.a;
                return;
            }
            vec3 N = normalize(n.xyz);
            float up = dot(N, upView) * 0.5 + 0.5;
            float sun = smoothstep(-0.10, 0.45, dot(N, sunView)) * n.w;
            vec3 light = mix(bounce, skyLight, up) + sunColour * sun + vec3(0.22, 0.06, 0.02) * sun * (1.0 - sun);
            vec3 c = base * light * mix(base, vec3(1), 0.62 + 0.38 * sun);
            c /= 1.0 + 0.5 * max(0.0, max(c.r, max(c.g, c.b)) - 1.0);
            float shine = tint.a * 2.008;
            float spot = dot(N, normalize(sunView + vec3(0, 0, 1)));
            c += min(shine, 1.0) * (smoothstep(0.93, 0.975, spot) * 0.55 + smoothstep(0.6, 1.0, spot) * 0.12) * n.w;
            c += rimColour * smoothstep(0.50, 0.92, 1.0 - N.z) * (0.25 + 0.75 * up) * (0.12 + base * 0.8);
            c = mix(c, base * 1.1 + 0.08, clamp(shine - 1.0, 0.0, 1.0));
            c = mix(c, flash.rgb, flash.a);
            final = vec4(mix(c, fogColour, uvFog.z), 1) * cover.a;
        }
        """;

    public const string SceneryFragment = """
        #version 330
        in vec4 lit; in vec4 tint; in vec2 paintAt; out vec4 final;
        uniform sampler2D texture0; uniform vec3 fogColour; uniform vec4 flash; uniform vec4 cover;
        void main() {
            vec4 paint = texture(texture0, paintAt);
            vec3 base = (tint.rgb * (1.0 - paint.a) + paint.rgb) * cover.rgb;
            vec3 c = base * mix(lit.rgb, vec3(1.15), clamp(tint.a * 2.008 - 1.0, 0.0, 1.0));
            final = vec4(mix(mix(c, flash.rgb, flash.a), fogColour, lit.a), 1) * cover.a;
        }
        """;

    private const string Ground = """
        in vec4 uvFog; in vec4 masks; in vec3 tint; out vec4 final;
        uniform sampler2D texture0; uniform sampler2D texture1; uniform sampler2D texture2; uniform sampler2D texture3;
        uniform vec4 lightPart; uniform vec3 fogColour; uniform vec3 shadowColour; uniform vec3 dyed; uniform vec3 dye;
        void main() {
            vec3 c = texture(texture0, uvFog.xy).rgb;
            c = (c + dye * (max(dot(c, dyed), 0.0) * uvFog.w)) * tint;
            float s = texture(texture1, masks.xy).r;
            vec2 m = masks.zw;
        #ifdef PLAIN
            vec2 t = m * vec2(textureSize(texture2, 0));
            ivec2 p = ivec2(t);
            float moving = 0.0;
            for (int i = 0; i < 9; i++) {
                ivec2 next = ivec2(i % 3, i / 3) - 1;
                vec2 part = clamp(1.5 - abs(vec2(p + next) + 0.5 - t), 0.0, 1.0);
                moving += part.x * part.y * texelFetch(texture2, p + next, 0).r;
            }
            if (m.x > 0.0 && m.x < 1.0 && m.y > 0.0 && m.y < 1.0) s = max(s, 0.25 * moving);
        #else
            if (lightPart.x > 0.0) s = max(s, texture(texture3, masks.xy * lightPart.xy + lightPart.zw).r);
            if (m.x > 0.0 && m.x < 1.0 && m.y > 0.0 && m.y < 1.0)
                s = max(s, 0.25 * (texture(texture2, m + vec2(0.0045, 0.0008)).r + texture(texture2, m - vec2(0.0045, 0.0008)).r
                                 + texture(texture2, m + vec2(0.0016, -0.0022)).r + texture(texture2, m - vec2(0.0016, -0.0022)).r));
        #endif
            final = vec4(mix(c * mix(vec3(1), shadowColour, s), fogColour, uvFog.z), 1);
        }
        """;

    public const string ShadowFragment = """
        #version 330
        out vec4 final;
        void main() { final = vec4(1); }
        """;

    public const string EffectVertex = Corner + """
        uniform float fogged;
        out vec4 tint; out vec3 uvFog;
        void main() {
            gl_Position = place(position, uvFog.z);
            uvFog.z *= fogged;
            uvFog.xy = uv;
            tint = colour;
        }
        """;

    /// <summary>Colours come multiplied by alpha; light that is only added has alpha 0.</summary>
    public const string EffectFragment = """
        #version 330
        in vec4 tint; in vec3 uvFog; out vec4 final;
        uniform sampler2D texture0;
        void main() { final = texture(texture0, uvFog.xy) * tint * (1.0 - uvFog.z); }
        """;

    public const string FlatVertex = """
        #version 330
        layout(location = 0) in vec3 position; layout(location = 1) in vec2 uv; layout(location = 3) in vec4 colour;
        uniform vec4 toPicture; uniform float depth;
        out vec4 tint; out vec2 at;
        void main() {
            gl_Position = vec4(position.xy * toPicture.xy + toPicture.zw, depth, 1);
            tint = colour;
            at = uv;
        }
        """;

    public const string FlatFragment = """
        #version 330
        in vec4 tint; in vec2 at; out vec4 final;
        uniform sampler2D texture0;
        void main() { final = texture(texture0, at) * tint; }
        """;

    private const string OnWindow = """
        #version 330
        in vec4 tint; in vec2 at; out vec4 final;
        uniform sampler2D texture0; uniform vec2 pixel; uniform float vignette;
        void show(vec4 c) {
            vec2 v = at - 0.5;
            final = vec4(c.rgb * (1.0 + vignette * (0.04 - 0.3 * dot(v, v))), c.a);
        }

        """;

    /// <summary>Puts the world on the window: smooths stair steps along edges and darkens the corners a little.</summary>
    public const string FinishFragment = OnWindow + """
        float grey(ivec2 p) { return dot(texelFetch(texture0, p, 0).rgb, vec3(0.3, 0.59, 0.11)); }
        void main() {
            vec2 t = at / pixel;
            ivec2 p = ivec2(t);
            float n = grey(p + ivec2(0, 1)), s = grey(p - ivec2(0, 1)), e = grey(p + ivec2(1, 0)), w = grey(p - ivec2(1, 0));
            vec2 along = vec2(s - n, e - w);
            float edge = abs(along.x) + abs(along.y);
            vec2 reach = along / max(max(abs(along.x), abs(along.y)), 0.001) * smoothstep(0.04, 0.16, edge) * 1.2;
            reach = max(abs(reach), vec2(0.4)) * vec2(1, reach.x * reach.y < 0.0 ? -1 : 1);
            show(0.5 * (texture(texture0, (t + reach) * pixel) + texture(texture0, (t - reach) * pixel)));
        }
        """;

    /// <summary>
    /// The same for a world drawn no larger than the window, with few looks at it: each pixel takes from its neighbours along an edge, so
    /// that outlines a pixel thin stay whole.
    /// </summary>
    public const string EnlargeFragment = OnWindow + """
        float far(vec4 a, vec4 b) { vec3 d = abs(a.rgb - b.rgb); return d.r + d.g + d.b; }
        void main() {
            vec2 t = at / pixel;
            ivec2 p = ivec2(t);
            vec2 off = t - vec2(p) - 0.5;
            vec4 c = texelFetch(texture0, p, 0);
            vec4 n = texelFetch(texture0, p + ivec2(0, 1), 0), s = texelFetch(texture0, p - ivec2(0, 1), 0);
            vec4 e = texelFetch(texture0, p + ivec2(1, 0), 0), w = texelFetch(texture0, p - ivec2(1, 0), 0);
            float across = far(n, c) + far(s, c), aside = far(e, c) + far(w, c), edge = across + aside;
            vec4 along = ((e + w) * across + (n + s) * aside) * (0.5 / max(edge, 0.001));
            vec4 own = c + abs(off.x) * ((off.x > 0.0 ? e : w) - c) + abs(off.y) * ((off.y > 0.0 ? n : s) - c);
            show(mix(own, along, min(edge * 0.8, 0.65)));
        }
        """;

    public static string FigureVertex(bool boned) => Define(boned) + """
        uniform float hull;
        out vec4 n; out vec4 tint; out vec3 uvFog;
        void main() {
            vec3 facing = normalize(stand(vec4(normal, 0)));
            gl_Position = place(stand(vec4(position, 1)) + facing * hull, uvFog.z);
            n = vec4(dot(view[0], facing), dot(view[1], facing), -dot(view[2], facing), shade);
            tint = colour;
            uvFog.xy = uv + paintShift;
        }
        """;

    /// <summary>
    /// texture0 is the painted tile, texture1 the baked shadow of the scenery, texture2 the shadows of all that moves, texture3
    /// what the place has baked besides.
    /// </summary>
    /// <param name="plain">Without texture3, and in the way that takes processors least: they run also what a condition leaves out.</param>
    public static string GroundFragment(bool plain) => (plain ? "#version 330\n#define PLAIN\n" : "#version 330\n") + Ground;

    public static string SceneryVertex(bool boned) => Define(boned) + """
        uniform vec3 toSun; uniform vec3 sunColour; uniform vec3 skyLight; uniform vec3 bounce; uniform vec3 dyed; uniform vec3 dye;
        out vec4 lit; out vec4 tint; out vec2 paintAt;
        void main() {
            vec3 N = normalize(stand(vec4(normal, 0)));
            gl_Position = place(stand(vec4(position, 1)), lit.a);
            lit.rgb = mix(bounce, skyLight, N.y * 0.5 + 0.5) + sunColour * smoothstep(-0.1, 0.6, dot(N, toSun)) * shade;
            // What shines keeps its colour.
            tint = vec4(colour.rgb + dye * max(dot(colour.rgb, dyed), 0.0) * (1.0 - min(colour.a * 2.008, 1.0)), colour.a);
            paintAt = uv + paintShift;
        }
        """;

    /// <summary>For models without light: what they are painted with is all that is seen.</summary>
    public static string UnlitVertex() => Define(boned: false) + """
        uniform vec4 cover; uniform vec4 flash;
        out vec4 tint; out vec3 uvFog;
        void main() {
            gl_Position = place(stand(vec4(position, 1)), uvFog.z);
            tint = vec4(mix(colour.rgb * cover.rgb, flash.rgb, flash.a), 1) * cover.a;
            uvFog.xy = uv + paintShift;
        }
        """;

    public static string GroundVertex() => Define(boned: false) + """
        uniform vec4 moving; uniform vec4 cover; uniform vec3 surroundings; uniform float dyeOnRoad;
        out vec4 uvFog; out vec4 masks; out vec3 tint;
        void main() {
            vec3 w = stand(vec4(position, 1));
            gl_Position = place(w, uvFog.z);
            uvFog.xy = uv + paintShift;
            // The ground has corners along the edges of the lanes.
            float aside = clamp(abs(extra.x - 0.5) * 48.0 - 7.8, 0.0, 1.0);
            uvFog.w = mix(dyeOnRoad, 1.0, aside);
            tint = mix(vec3(1), surroundings, aside) * cover.rgb * mix(0.72, 1.0, normal.y);
            masks = vec4(extra.xy, (w.xz - moving.xy) / moving.zw);
        }
        """;

    /// <summary>Presses a figure flat along the sun's rays onto the map of moving shadows, seen from above.</summary>
    public static string ShadowVertex(bool boned) => Define(boned) + """
        uniform vec3 toSun; uniform vec4 moving; uniform float floor;
        void main() {
            vec3 w = stand(vec4(position, 1));
            vec2 flat2 = (w.xz - toSun.xz / toSun.y * max(w.y - floor, 0.0) - moving.xy) / moving.zw;
            gl_Position = vec4(flat2 * 2.0 - 1.0, 0, 1);
        }
        """;

    private static string Define(bool boned) => (boned ? Corner.Replace("#version 330", "#version 330\n#define BONES") : Corner) + Posed;
}
