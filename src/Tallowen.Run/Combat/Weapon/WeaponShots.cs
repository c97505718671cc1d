/*
 * Builds the templates of the player's projectiles: All gets one per weapon model through Shot,
 * and Letter is a homing missile. Both keep collider and flight logic on the root and the visible
 * model on a child from Model, so the size and spin of the picture leave the flight alone. Of
 * picks a template by weapon id, and Default goes through it too.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Run.Combat.Weapon;

/// <summary>What flies out of the hero's weapons: a shot for each of them, and the letters of the second stage.</summary>
public static class WeaponShots
{
    private static readonly Material Light = new("ShotLight") { Adds = true };
    /// <summary>
    /// Shots are handed this very array, so nothing may write into it; Letter spreads it into a new
    /// one to add the ground.
    /// </summary>
    private static readonly string[] Aims = [Tags.Enemy, Tags.FlyingEnemy, Tags.Block];

    /// <summary>
    /// Stands after Light and Aims because static fields are set in textual order. Of needs at
    /// least one entry here for its fallback.
    /// </summary>
    public static readonly Template[] All = [.. Weapons.Shots.Select(static shot => new Template($"Weapon/{shot.Name}", () => Shot(shot)))];

    /// <summary>The letter that finds its addressee.</summary>
    public static readonly Template Letter = new("Weapon/Letter", static () => new SceneObject("Letter")
    {
        Layer = Layers.Bullets,
        Components =
        [
            new Body(), new Collider { shape = Volume.Sphere(0.3f), isTrigger = true },
            new TargetLockMissile { targetTags = [.. Aims, Tags.Ground], bombFx = GameEffects.ShotHit, acceleration = 18 },
            new ShotTail { length = 2, width = 0.26f },
        ],
        Children = [Model(Weapons.Letter, 1.5f, new(0, 0, 500))],
    });

    /// <summary>A wad of drafts, which everybody has.</summary>
    public static Template Default => Of("WP_Page");

    /// <param name="weapon">Its id, such as WP_Broom.</param>
    public static Template Of(string weapon) => All.FirstOrDefault(shot => shot.Name == $"Shot_{weapon}") ?? All[0];

    private static SceneObject Shot(Model model)
    {
        // Made ahead of the root because they are needed twice: as children, and for the effects
        // that Bullet holds.
        SceneObject left = Sparks("Left", -0.12f), right = Sparks("Right", 0.12f);
        return new SceneObject(model.Name)
        {
            Layer = Layers.Bullets,
            Components =
            [
                new Body(), new Collider { shape = Volume.Sphere(0.22f), isTrigger = true },
                new Bullet
                {
                    targetTags = Aims, bombFx = GameEffects.ShotHit, rotateSpeed = 540,
                    fxs = [left.Get<ParticleEffect>()!, right.Get<ParticleEffect>()!],
                },
                new ShotTail(),
            ],
            Children =
            [
                left, right,
                new SceneObject("Glow")
                {
                    Components = [new SpriteRenderer
                    {
                        // The digits added to the colour are its alpha: A0 is 160 of 255, about 63
                        // per cent.
                        sprite = Sprite.Named(EffectPictures.Glow.Name), size = new(1), facesCamera = true,
                        tint = Color.Hex(FightPictures.Yours + "A0"), materials = [Light],
                    }],
                },
                Model(model, 1.5f, new(300, 0, 0)),
            ],
        };
    }

    private static SceneObject Model(Model model, float size, Vector3 turn) => new("Model")
    {
        Layer = Layers.Bullets,
        Scale = new(size),
        Components = [new ModelRenderer { model = model }, new Rotator { rotateSpeed = turn }],
    };

    /// <summary>
    /// Starts inactive. Shot looks up the ParticleEffect made here and passes it to Bullet, so it
    /// can't be dropped on its own.
    /// </summary>
    private static SceneObject Sparks(string name, float aside) => new(name)
    {
        Active = false,
        Position = new(aside, 0, 0),
        Components =
        [
            new ParticleEffect
            {
                loop = true, rate = 40, life = new(0.12f, 0.22f), speed = new(0.2f, 0.8f), size = new(0.1f, 0.22f), endSize = 0.2f, adds = true, most = 12,
                sprite = Sprite.Named(EffectPictures.Star.Name), startColor = Color.Hex(FightPictures.YoursLight),
                endColor = Color.Hex(FightPictures.Yours + "00"),
            },
        ],
    };
}
