using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;
using static Tallowen.Art.Figures.Person;

namespace Tallowen.Art.Figures;

/// <summary>The eight pets. All have the bones of a small dog, so that every pet can take every pet's movement.</summary>
public static class Pets
{
    /// <summary>arm = front paw, wing or claw.</summary>
    public static readonly Rig Bones = new("""
        body   -      0    .25  -.02
        chest  body   0    .27  .08
        head   chest  0    .38  .14
        earR   head   .11  .60  .14
        armR   chest  .085 .17  .11
        legR   body   .085 .17  -.13
        tailA  body   0    .33  -.19
        """);

    /// <summary>A twisted steamed bun that barks.</summary>
    public static readonly Model Roll = new("PET_Roll", () =>
    {
        const string dough = "#E6CCA0", light = "#FFFBEE", green = "#6FB85A";
        var s = New().Add(
            Ball(0.135f, 0.125f, 0.20f, 2.2f, 6).Move(0, 0.26f, -0.02f).Colour(dough, light).On("body", "chest", Bones["chest"], Vector3.UnitZ, 0.08f),
            Ball(0.205f, 0.175f, 0.175f, 2.35f, 8).Move(0, 0.485f, 0.17f).Colour("#F2DDB8", light).Decal(Makeup.Roll, 0, 0.475f, 0.36f, 0.36f).On("head"),
            Bump(0.088f, 0.062f, 0.11f, 2.3f, 5).Move(0, 0.425f, 0.275f).Colour(light).On("head"),
            Bump(0.037f, 0.028f, 0.06f, 2.4f).Move(0, 0.46f, 0.335f).Colour("#8A4A3A").Gloss(1).On("head"),
            Ball(0.026f, 0.034f, 0.012f, 2.6f, 4).Turn(-25).Move(0, 0.372f, 0.365f).Colour("#FF7A86").On("head"));
        // Twisted dough around the body, and curls for a forelock. The outlines of more rings become a net when he stands with his face to us.
        for (var i = 0; i < 3; i++)
            s.Add(Tube([.. Pickups.Ring3(0.105f)], t => new(0.046f), 8, 16).Scale(1.12f, 1, 1).Turn(0, 24, 0).Move(0, 0.27f, 0.10f - (i * 0.144f))
                .Colour(dough, light).On("body"));
        s.Add(Tube([V(0, 0.27f, -0.18f), V(0, 0.27f, 0.09f)], _ => new(0.152f, 0.136f), 16, 1, dome: 0.1f).Map(p => p with { Z = p.Z - (0.45f * p.X) })
            .Colour(dough, light).On("body"));
        for (var i = 0; i < 3; i++)
            s.Add(Tube(Spiral(0.075f - (i * 0.008f), 1.3f), t => new(0.034f - (0.012f * t)), 8, 12).Turn(0, 90 + (i * 50))
                .Move((i - 1) * 0.09f, 0.655f - (0.02f * MathF.Abs(i - 1)), 0.13f).Colour(dough, light).On("head"));
        s.Both(Tube(Spiral(0.06f, 1.4f), t => new(0.045f - (0.015f * t)), 8, 12).Turn(0, 70, -30).Move(0.20f, 0.56f, 0.14f).Colour(dough, "#FFF3D2")
            .On("earR"));
        for (var i = 0; i < 12; i++)
            s.Add(Block(0.016f, 0.01f, 0.026f).Turn(0, i * 40)
                .Move(0.10f * MathF.Sin(i * 2.4f), 0.425f - (0.045f * MathF.Abs(MathF.Sin(i * 2.4f))), 0.06f - (0.022f * i)).Colour(green)
                .On("body"));
        return Legs(s, dough, light).Add(Tube([.. Spiral(0.08f, 1.25f).Select(p => p + V(0, 0.40f, -0.24f))], t => new(0.045f - (0.012f * t)), 8, 12)
            .Colour(dough, light).On("tailA")).Bake();
    });

    /// <summary>Keeps pace by running sideways, purse in one claw.</summary>
    public static readonly Model Crab = new("PET_Crab", () =>
    {
        const string red = "#C8202E", light = "#FF7A4E";
        var s = New().Add(
            Ball(0.27f, 0.15f, 0.20f, 2.4f, 8).Move(0, 0.30f, 0).Colour(red, light).Gloss(0.7f).On("body"),
            Ball(0.20f, 0.09f, 0.10f, 2.2f, 5).Move(0, 0.24f, 0.12f).Colour("#FFD9B0").Decal(Makeup.Crab, 0, 0.27f, 0.5f, 0.5f).On("body"));
        for (var i = 0; i < 5; i++)
            s.Add(Ball(0.03f, 0.016f, 0.03f, 2, 3).Move((i - 2) * 0.085f, 0.435f - (0.012f * MathF.Abs(i - 2)), -0.02f + (0.04f * (i % 2)))
                .Colour("#FFC28A").On("body"));
        s.Both(
            Limb(V(0.09f, 0.40f, 0.10f), V(0.105f, 0.56f, 0.13f), 0.024f, 0.022f, 7, 1).Sharp(75).Colour(light).On("head"),
            Ball(0.082f, 5).Move(0.105f, 0.62f, 0.13f).Colour("#FFFFFF").Gloss(0.8f).On("head"),
            Bump(0.053f, 0.059f, 0.06f).Move(0.095f, 0.62f, 0.16f).Colour("#2B1B2E").Gloss(1).On("head"),
            Bump(0.014f, 0.014f, 0.041f, 2, 3).Move(0.112f, 0.645f, 0.19f).Colour("#FFFFFF").Glow().On("head"));
        // claws
        s.Both(
            Limb(V(0.22f, 0.31f, 0.10f), V(0.35f, 0.38f, 0.17f), 0.038f, 0.034f, 7, 2).Sharp(75).Colour(red).On("armR"),
            Ball(0.105f, 0.115f, 0.075f, 2.3f, 6).Move(0.40f, 0.47f, 0.19f).Colour(red, light).Gloss(0.7f).On("armR"),
            Tuft(0.055f, 0.045f, V(0.44f, 0.52f, 0.19f), V(0.47f, 0.62f, 0.20f), V(0.40f, 0.70f, 0.20f)).Colour(red, light).Gloss(0.7f).On("armR"),
            Tuft(0.045f, 0.04f, V(0.35f, 0.52f, 0.19f), V(0.32f, 0.61f, 0.20f), V(0.37f, 0.67f, 0.20f)).Colour(red, light).Gloss(0.7f).On("armR"));
        for (var i = 0; i < 3; i++)
            s.Both(Tube(
                [V(0.20f, 0.26f, 0.08f - (i * 0.10f)), V(0.34f, 0.28f, 0.08f - (i * 0.12f)), V(0.38f, 0.02f, 0.08f - (i * 0.13f))],
                t => new(0.034f - (0.022f * t)), 6, 6).Sharp(75).Colour("#8E1224", light).On(i == 1 ? "armR" : "legR"));
        return s.Add(
            Ball(0.085f, 0.09f, 0.08f, 2.1f, 5).Move(0.40f, 0.34f, 0.27f).Colour("#B8742E", "#FFC85E").Gloss(0.4f).On("armR"),
            Lathe(9, (0.05f, 0.42f), (0.035f, 0.43f), (0.06f, 0.47f)).Move(0.40f, 0, 0.27f).Colour("#FFC85E").On("armR"),
            Puff(0.012f, 0.3f, Ring(12, _ => 0.042f)).Move(0.40f, 0.33f, 0.357f).Colour("#FFE27A").Gloss(1).On("armR")).Bake();
    });

    /// <summary>Pear-shaped, under a pot lid, always sorry.</summary>
    public static readonly Model Duck = new("PET_Duck", () =>
    {
        const string low = "#B8C83E", high = "#FFF08A", beak = "#FF9A2E";
        var s = New().Add(
            Lathe(
                18, (0.03f, 0.10f), (0.19f, 0.13f), (0.245f, 0.25f), (0.21f, 0.40f), (0.145f, 0.52f), (0.135f, 0.62f), (0.09f, 0.70f), (0.02f, 0.72f))
                .Scale(1, 1, 0.95f).Colour(low, high).Gloss(0.3f).Decal(Makeup.Duck, 0, 0.555f, 0.30f, 0.30f)
                .On("body", "head", V(0, 0.42f, 0), Vector3.UnitY, 0.12f),
            Bump(0.085f, 0.030f, 0.15f, 2.6f, 5).Move(0, 0.525f, 0.10f).Colour(beak, "#FFC85E").Gloss(0.6f).On("head"),
            Bump(0.07f, 0.02f, 0.13f, 2.6f).Move(0, 0.49f, 0.10f).Colour("#E07A1E").On("head"),
            // the borrowed lid
            Lathe(18, (0.05f, 0.675f), (0.20f, 0.665f), (0.225f, 0.68f), (0.215f, 0.70f), (0.13f, 0.745f), (0.02f, 0.765f)).Turn(0, 0, 7)
                .Move(0.07f, 0, 0).Colour("#7E8CB8", "#E8F0FF").Gloss(1).Sharp(50).On("head"),
            Ball(0.036f, 4).Move(-0.02f, 0.795f, 0).Colour("#8A4A2E", "#E0905A").Gloss(0.6f).On("head"));
        s.Both(
            Ball(0.045f, 0.12f, 0.10f, 2.3f, 5).Turn(16, 0, 14).Move(0.235f, 0.30f, -0.01f).Colour("#C8D04A", high).On("armR"),
            Limb(V(0.085f, 0.15f, 0), V(0.09f, 0.04f, 0), 0.022f, 0.02f, 6, 1).Sharp(75).Colour(beak).On("legR"),
            Ball(0.06f, 0.018f, 0.08f, 2.8f, 4).Move(0.09f, 0.02f, 0.04f).Colour(beak).On("legR"));
        return s.Add(
            Tuft(0.09f, 0.04f, V(0, 0.24f, -0.19f), V(0, 0.32f, -0.30f), V(0, 0.43f, -0.33f)).Colour(low, high).On("tailA"),
            Tuft(0.045f, 0.016f, V(0.11f, 0.765f, 0), V(0.18f, 0.82f, 0), V(0.26f, 0.80f, 0)).Colour("#4FA54A", "#A6E05A").On("head")).Bake();
    });

    /// <summary>Bags under the eyes, thermos under the wing.</summary>
    public static readonly Model Owl = new("PET_Owl", () =>
    {
        const string low = "#5A3A7A", high = "#A88AD0", cream = "#F2DFC8";
        var s = New().Add(
            Ball(0.215f, 0.245f, 0.19f, 2.3f, 8).Move(0, 0.33f, 0).Colour(low, "#8E6EBC").On("body"),
            Ball(0.155f, 0.17f, 0.08f, 2.2f, 6).Move(0, 0.29f, 0.135f).Colour("#D8BFA8", cream).On("body"),
            Ball(0.245f, 0.185f, 0.195f, 2.5f, 8).Move(0, 0.585f, 0.02f).Colour("#6E4E94", high).Decal(Makeup.Owl, 0, 0.575f, 0.42f, 0.42f)
                .On("head"),
            Lathe(10, (0.035f, 0), (0.004f, 0.075f)).Sharp(75).Turn(110).Move(0, 0.545f, 0.20f).Colour("#FFB52E").Gloss(0.6f).On("head"));
        for (var i = 0; i < 6; i++)
            s.Add(Puff(0.01f, 0.3f, [new(-0.032f, 0.02f), new(0, -0.03f), new(0.032f, 0.02f)]).Keep(p => p.Z > 0)
                .Move(((i % 3) - 1) * 0.07f, 0.33f - (i / 3 * 0.08f), 0.215f).Colour("#B08A94").On("body"));
        s.Both(
            Tuft(0.06f, 0.035f, V(0.13f, 0.70f, 0.03f), V(0.21f, 0.78f, 0.04f), V(0.27f, 0.88f, 0.02f)).Colour(low, high).On("earR"),
            Ball(0.04f, 0.15f, 0.12f, 2.3f, 5).Turn(8, 0, 12).Move(0.225f, 0.34f, -0.01f).Colour(low, "#8E6EBC").On("armR"),
            Ball(0.05f, 0.03f, 0.065f, 2.6f, 4).Move(0.09f, 0.07f, 0.05f).Colour("#FFB52E").On("legR"));
        return s.Add(
            Lathe(12, (0.05f, -0.11f), (0.055f, -0.10f), (0.055f, 0.08f), (0.045f, 0.10f)).Move(0.275f, 0.33f, 0.12f).Colour("#1F8A7A", "#5FD8B8")
                .Gloss(0.9f).On("armR"),
            Lathe(12, (0.048f, 0.09f), (0.048f, 0.15f), (0.03f, 0.165f), (0.01f, 0.165f)).Move(0.275f, 0.33f, 0.12f).Colour("#C8D4EC", "#FFFFFF")
                .Gloss(1).On("armR"),
            Ball(0.028f, 0.02f, 0.028f, 2, 3).Move(0.275f, 0.53f, 0.12f).Colour("#FFFFFF").Glow(0.4f).On("armR"),
            Tuft(0.10f, 0.03f, V(0, 0.22f, -0.16f), V(0, 0.14f, -0.25f), V(0, 0.05f, -0.28f)).Colour(low, "#8E6EBC").On("tailA")).Bake();
    });

    /// <summary>Stares until things stop existing. The quill is for the review.</summary>
    public static readonly Model Cat = new("PET_Cat", () =>
    {
        const string grey = "#6E7488", light = "#B8C0D4", white = "#F2F4FA";
        var s = New().Add(
            Tube([V(0, 0.25f, -0.15f), V(0, 0.26f, 0.12f)], t => new(0.11f + (0.015f * t), 0.105f + (0.015f * t)), 12, 5, 2.3f).Colour(grey, light)
                .On("body", "chest", Bones["chest"], Vector3.UnitZ, 0.08f),
            Ball(0.215f, 0.165f, 0.17f, 2.4f, 8).Map(p => p * V(1 + (0.12f * Smooth(0.02f, -0.1f, p.Y)), 1, 1)).Move(0, 0.485f, 0.16f)
                .Colour("#8088A0", light).Decal(Makeup.Cat, 0, 0.475f, 0.38f, 0.38f).On("head"),
            Bump(0.06f, 0.038f, 0.08f, 2.3f, 5).Move(0, 0.425f, 0.275f).Colour(white).On("head"),
            Bump(0.02f, 0.014f, 0.059f, 2.2f, 3).Move(0, 0.452f, 0.305f).Colour("#FF8A9A").Gloss(0.8f).On("head"),
            Tube([V(0, 0.32f, -0.19f), V(0, 0.46f, -0.31f), V(0.02f, 0.64f, -0.27f), V(0.08f, 0.70f, -0.20f)], t => new(0.042f - (0.008f * t)), 8, 9)
                .Colour(grey, light).On("tailA"),
            Lathe(12, (0.08f, -0.02f), (0.125f, -0.018f), (0.125f, 0.018f), (0.08f, 0.02f)).Turn(28).Move(0, 0.345f, 0.115f).Colour("#5A4AA0")
                .On("chest"),
            Ball(0.024f, 4).Move(0, 0.32f, 0.235f).Colour("#FFC23D").Gloss(1).On("chest"));
        s.Both(
            Puff(0.035f, 0.3f, [new(-0.07f, -0.03f), new(0.06f, -0.03f), new(0.035f, 0.12f)]).Turn(-8, 0, -10).Move(0.13f, 0.635f, 0.15f)
                .Colour(grey, light).On("earR"),
            Puff(0.02f, 0.3f, [new(-0.04f, -0.02f), new(0.035f, -0.02f), new(0.02f, 0.07f)]).Keep(p => p.Z > 0).Turn(-8, 0, -10).Move(0.13f, 0.645f, 0.178f)
                .Colour("#FFB8C4").On("earR"),
            Limb(V(0.10f, 0.43f, 0.29f), V(0.25f, 0.44f, 0.27f), 0.005f, 0.003f, 4, 1).Sharp(100).Colour(white).On("head"),
            Limb(V(0.10f, 0.415f, 0.29f), V(0.25f, 0.40f, 0.27f), 0.005f, 0.003f, 4, 1).Sharp(100).Colour(white).On("head"));
        for (var i = 0; i < 3; i++)
            s.Add(Ball(0.018f, 0.008f, 0.055f, 2.2f, 3).Move((i - 1) * 0.06f, 0.648f - (0.006f * MathF.Abs(i - 1)), 0.13f).Colour(grey).On("head"));
        return Legs(s, grey, light, white).Add(
            Tuft(0.055f, 0.014f, V(0.20f, 0.56f, 0.14f), V(0.28f, 0.74f, 0.04f), V(0.27f, 0.92f, -0.12f)).Sharp(150).Colour("#D8405E", "#FFD0DC").On("head"),
            Limb(V(0.17f, 0.47f, 0.20f), V(0.21f, 0.60f, 0.12f), 0.008f, 0.008f, 5, 1).Colour("#FFF3DC").On("head")).Bake();
    });

    /// <summary>Even fate has to sign in.</summary>
    public static readonly Model Goose = new("PET_Goose", () =>
    {
        const string shade = "#B8C8E8", white = "#FFFFFF", beak = "#FF8A2E", navy = "#2E3F72";
        var s = New().Add(
            Ball(0.20f, 0.185f, 0.27f, 2.2f, 8).Map(p => p + V(0, 0.25f * Smooth(-0.1f, -0.27f, p.Z) * 0.4f, 0)).Move(0, 0.30f, -0.05f)
                .Colour(shade, white).On("body"),
            Tube([V(0, 0.34f, 0.14f), V(0, 0.52f, 0.20f), V(0, 0.68f, 0.13f)], t => new(0.095f - (0.028f * t)), 11, 8).Colour(shade, white)
                .On("chest", "head", V(0, 0.48f, 0.16f), Vector3.UnitY, 0.10f),
            Ball(0.125f, 0.115f, 0.13f, 2.3f, 7).Move(0, 0.755f, 0.15f).Colour("#D8E4F8", white).Decal(Makeup.Goose, 0, 0.75f, 0.26f, 0.26f).On("head"),
            Ball(0.055f, 0.034f, 0.10f, 2.5f, 5).Move(0, 0.725f, 0.305f).Colour(beak, "#FFC05E").Gloss(0.6f).On("head"),
            Ball(0.04f, 0.035f, 0.035f, 2.2f, 4).Move(0, 0.765f, 0.265f).Colour(beak).On("head"),
            // cap, whistle, armband
            Lathe(14, (0.09f, 0.81f), (0.135f, 0.815f), (0.155f, 0.875f), (0.13f, 0.90f), (0.02f, 0.905f)).Move(0, 0, 0.14f).Colour(navy, "#5A78C0")
                .Sharp(50).On("head"),
            Ball(0.10f, 0.012f, 0.06f, 2.4f, 4).Turn(10).Move(0, 0.815f, 0.265f).Colour("#1E2A50").Gloss(0.9f).On("head"),
            Puff(0.012f, 0.3f, Star(5, 0.035f, 0.016f)).Move(0, 0.86f, 0.29f).Colour("#FFD25E").Gloss(1).On("head"),
            Tube(
                [V(0.09f, 0.50f, 0.19f), V(0.05f, 0.42f, 0.27f), V(0, 0.39f, 0.29f), V(-0.05f, 0.42f, 0.27f), V(-0.09f, 0.50f, 0.19f)],
                _ => new(0.009f), 5, 10).Colour("#E8263E").On("chest"),
            Ball(0.035f, 0.028f, 0.022f, 2.2f, 4).Move(0, 0.365f, 0.30f).Colour("#FFC23D", "#FFF0A0").Gloss(1).On("chest"));
        s.Both(
            Ball(0.045f, 0.115f, 0.19f, 2.3f, 6).Turn(12, 0, 8).Move(0.195f, 0.32f, -0.06f).Colour(shade, white).On("armR"),
            Limb(V(0.085f, 0.15f, -0.02f), V(0.09f, 0.04f, -0.02f), 0.022f, 0.02f, 6, 1).Sharp(75).Colour(beak).On("legR"),
            Ball(0.062f, 0.018f, 0.085f, 2.8f, 4).Move(0.09f, 0.02f, 0.025f).Colour(beak).On("legR"));
        return s.Add(
            Ball(0.055f, 0.10f, 0.075f, 2.6f, 5).Turn(12, 0, 8).Move(0.20f, 0.33f, 0.02f).Colour("#E8263E")
                .Project((p, n) => n.X < 0.05f ? default : Makeup.Watch.At(0.5f + ((p.Z - 0.02f) / 0.17f), 0.5f - ((p.Y - 0.33f) / 0.10f)))
                .On("armR"),
            Tuft(0.10f, 0.05f, V(0, 0.36f, -0.28f), V(0, 0.44f, -0.40f), V(0, 0.54f, -0.44f)).Colour(shade, white).On("tailA")).Bake();
    });

    /// <summary>Express delivery, mostly asleep.</summary>
    public static readonly Model Tortoise = new("PET_Tortoise", () =>
    {
        const string skin = "#5A9A5A", light = "#B4E08A", shell = "#8A4A2E", shine = "#E8A05A";
        var s = New().Add(
            Ball(0.25f, 0.20f, 0.28f, 2.3f, 8).Map(p => p.Y < 0 ? p * V(1, 0.35f, 1) : p).Move(0, 0.24f, -0.05f).Colour(shell, shine).Gloss(0.7f)
                .On("body"),
            Lathe(20, (0.20f, -0.03f), (0.28f, -0.02f), (0.29f, 0.015f), (0.26f, 0.03f)).Scale(1, 1, 1.12f).Move(0, 0.23f, -0.05f).Colour("#F2D08A")
                .On("body"),
            Pillow(0.02f, Ring(16, _ => 0.13f)).Turn(-90).Move(0, 0.435f, -0.06f).Colour("#E8263E")
                .Project((p, n) => n.Y < 0.2f ? default : Makeup.Express.At(0.5f + (p.X / 0.26f), 0.5f - ((p.Z + 0.06f) / 0.26f))).On("body"),
            Ball(0.175f, 0.155f, 0.165f, 2.4f, 8).Move(0, 0.46f, 0.26f).Colour(skin, light).Decal(Makeup.Tortoise, 0, 0.455f, 0.33f, 0.33f)
                .On("head"),
            Tube([V(0, 0.26f, 0.14f), V(0, 0.40f, 0.22f)], _ => new(0.075f), 9, 3).Colour(skin)
                .On("chest", "head", V(0, 0.34f, 0.18f), Vector3.UnitY, 0.06f),
            // goggles pushed up, and the rocket
            Tube(
                [V(-0.165f, 0.545f, 0.22f), V(0, 0.59f, 0.37f), V(0.165f, 0.545f, 0.22f), V(0, 0.56f, 0.10f), V(-0.165f, 0.545f, 0.22f)],
                _ => new(0.016f), 6, 14).Colour("#5A3A3E").On("head"));
        s.Both(
            Lathe(11, (0.02f, -0.02f), (0.06f, -0.02f), (0.062f, 0.012f), (0.045f, 0.02f), (0.02f, 0.02f)).Turn(70).Move(0.065f, 0.595f, 0.345f)
                .Colour("#C8862E", "#FFD86E").Gloss(1).On("head"),
            Bump(0.046f, 0.046f, 0.034f).Turn(-20).Move(0.065f, 0.596f, 0.348f).Colour("#2F7FB8", "#A8ECFF").Gloss(1).On("head"),
            Lathe(10, (0.03f, -0.16f), (0.055f, -0.15f), (0.06f, 0.05f), (0.02f, 0.15f), (0.002f, 0.17f)).Turn(90).Move(0.17f, 0.33f, -0.20f)
                .Colour("#E8263E", "#FF8A5C").Gloss(0.8f).On("body"),
            Lathe(8, (0.004f, -0.12f), (0.045f, 0)).Turn(90).Move(0.17f, 0.33f, -0.34f).Colour("#FFE45C", "#FF7A2E").Glow().On("tailA"));
        foreach (var (bone, z) in new[] { ("armR", 0.12f), ("legR", -0.20f) })
            s.Both(
                Limb(V(0.15f, 0.18f, z), V(0.17f, 0.05f, z), 0.06f, 0.055f, 8, 1).Colour(skin, light).On(bone),
                Ball(0.065f, 0.035f, 0.075f, 2.5f, 4).Move(0.17f, 0.035f, z + 0.015f).Colour(light).On(bone));
        return s.Bake();
    });

    /// <summary>A dragon no longer than a finger; his head lifts the kettle's lid.</summary>
    public static readonly Model Kettle = new("PET_Kettle", () =>
    {
        const string low = "#B8562E", high = "#FFC88A", jade = "#1F8A7A", mint = "#8FF0C8";
        var s = New().Add(
            Lathe(20, (0.10f, 0.07f), (0.22f, 0.09f), (0.265f, 0.20f), (0.235f, 0.33f), (0.15f, 0.41f), (0.14f, 0.42f)).Colour(low, high).Gloss(1)
                .On("body"),
            Lathe(16, (0.12f, 0.40f), (0.155f, 0.405f), (0.15f, 0.43f), (0.12f, 0.43f)).Colour("#FFC23D").Gloss(1).On("body"),
            Tube([V(0.20f, 0.17f, 0.05f), V(0.33f, 0.22f, 0.08f), V(0.37f, 0.36f, 0.09f)], t => new(0.055f - (0.026f * t)), 9, 6).Colour(low, high)
                .Gloss(1).On("armR"),
            Tube([V(-0.20f, 0.33f, 0), V(-0.36f, 0.34f, 0), V(-0.35f, 0.17f, 0), V(-0.22f, 0.14f, 0)], _ => new(0.024f), 7, 10)
                .Colour("#5A2E2E", "#A8623A").On("armL"),
            // neck, head, lid
            Tube([V(0, 0.34f, 0), V(0.02f, 0.46f, 0.03f), V(0, 0.54f, 0.05f)], _ => new(0.075f), 9, 5).Colour(jade, mint)
                .On("chest", "head", V(0, 0.44f, 0), Vector3.UnitY, 0.06f),
            Ball(0.155f, 0.135f, 0.14f, 2.4f, 8).Move(0, 0.60f, 0.06f).Colour(jade, mint).Decal(Makeup.Kettle, 0, 0.60f, 0.28f, 0.28f).On("head"),
            Ball(0.075f, 0.045f, 0.05f, 2.4f, 5).Move(0, 0.565f, 0.185f).Colour("#5FD8A8", mint).On("head"),
            Lathe(16, (0.03f, 0.70f), (0.15f, 0.705f), (0.165f, 0.72f), (0.10f, 0.765f), (0.02f, 0.78f)).Turn(-5, 0, 5).Move(0, 0, 0.04f)
                .Colour(low, high).Gloss(1).On("head"),
            Ball(0.032f, 4).Move(-0.06f, 0.80f, -0.03f).Colour("#FFC23D", "#FFF0A0").Gloss(1).On("head"));
        s.Both(
            Tuft(0.03f, 0.025f, V(0.11f, 0.68f, 0.05f), V(0.19f, 0.74f, 0.02f), V(0.22f, 0.84f, -0.02f)).Colour("#FFB52E", "#FFF0A0").Gloss(0.7f)
                .On("earR"),
            Tube([V(0.06f, 0.57f, 0.21f), V(0.17f, 0.55f, 0.25f), V(0.24f, 0.62f, 0.20f)], t => new(0.012f * (1.1f - t)), 5, 6).Colour("#FF7A3E")
                .On("head"),
            Ball(0.045f, 0.03f, 0.05f, 2.4f, 4).Move(0.12f, 0.055f, 0.06f).Colour("#FFC23D").Gloss(0.8f).On("legR"));
        return s.Add(
            Tube([V(0, 0.24f, -0.23f), V(0.03f, 0.20f, -0.38f), V(-0.02f, 0.36f, -0.45f)], t => new(0.05f - (0.034f * t)), 8, 7).Colour(jade, mint)
                .On("tailA"),
            Puff(0.02f, 0.3f, [new(-0.06f, 0), new(0, -0.02f), new(0.06f, 0), new(0, 0.12f)]).Move(-0.02f, 0.37f, -0.45f).Colour("#FF7A3E", "#FFD25E")
                .On("tailA"),
            Ball(0.045f, 0.035f, 0.045f, 2.1f, 4).Move(0.39f, 0.43f, 0.09f).Colour("#FFFFFF").Glow(0.4f).On("armR")).Bake();
    });

    /// <summary>How this pet runs.</summary>
    public static Clip RunOf(string pet) => pet switch
    {
        "PET_Crab" => Moves.CrabRun,
        "PET_Duck" or "PET_Goose" or "PET_Owl" => Moves.BirdRun,
        "PET_Tortoise" => Moves.RocketRun,
        "PET_Kettle" => Moves.KettleRun,
        _ => Moves.DogRun,
    };

    public static Clip IdleOf(string pet) => pet is "PET_Roll" or "PET_Cat" ? Moves.DogIdle : Moves.PetIdle;

    private static Sculpt New() => new(Bones) { Sheet = Makeup.Sheet, Outline = 0.012f };

    private static Vector3[] Spiral(float radius, float turns) =>
        [.. Enumerable.Range(0, 9).Select(i => i / 8f)
        .Select(t => V(0, -MathF.Cos(t * turns * MathF.Tau) * radius * (1 - (0.6f * t)), MathF.Sin(t * turns * MathF.Tau) * radius * (1 - (0.6f * t))))];

    internal static Sculpt Legs(Sculpt s, string low, string high, string? paw = null)
    {
        foreach (var (bone, z) in new[] { ("armR", 0.115f), ("legR", -0.135f) })
            s.Both(
                Limb(V(0.08f, 0.20f, z), V(0.088f, 0.055f, z), 0.055f, 0.045f, 8, 2).Colour(low, high).On(bone),
                Ball(0.055f, 0.04f, 0.068f, 2.5f, 4).Move(0.088f, 0.04f, z + 0.018f).Colour(paw ?? high).On(bone));
        return s;
    }
}
