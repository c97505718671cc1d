using Tallowen.Engine.Art;

namespace Tallowen.Art.Books;

/// <summary>The colours of a volume: what is painted on its pages, and the light on what stands there.</summary>
internal sealed record BookLook(string Ground, string Light, string Dark, string Edge, string Road, string Dashes, string Cover, string Shadow, Light Sun)
{
    public const string Paper = "#FFF4DE";

    public static readonly BookLook[] All =
    [
        new("#C9D6F6", "#F2F7FF", "#A9BAEA", "#5E689E", "#8C97CE", "#FFE9C0", "#2A3A8E", "#5A60B0", Of("#8A7A70", "#C4C8F0", "#C89AA0", "#FFD0A0")),
        new("#8FD05A", "#B8E67A", "#62AE4A", "#A8703F", "#EBBF80", "#FFF5E0", "#2F6A3E", "#2F6A5A", Of("#86703C", "#BCC6CE", "#94A070", "#D8E8A8")),
        new("#EFA06A", "#F9C490", "#D07A4E", "#A8563A", "#FAD8A4", "#FFF8E4", "#A8402E", "#7A3A5A", Of("#846A44", "#C6B2C6", "#C48E78", "#F6CFA0")),
    ];

    private static Light Of(string ground, string sky, string sun, string rim) => Engine.Art.Light.Of(ground, sky, sun, rim, new(-0.5f, 0.8f, -0.42f));
}
