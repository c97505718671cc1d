namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>The particles of one effect, moved when it is drawn.</summary>
internal sealed class ParticleCloud(ParticleEffect effect)
{
    private const float LongestStep = 1 / 20f;

    // Effects that burst together must not throw their particles the same way.
    private readonly Random random = new(Hash.Of(effect.Owner.Path));
    private Particle[] particles = new Particle[16];
    private int count;
    private int version = -1;
    private float time;
    private float owed;

    public ReadOnlySpan<Particle> Particles => particles.AsSpan(0, count);

    public void Advance()
    {
        if (version != effect.Version)
        {
            (version, time, count, owed) = (effect.Version, 0, 0, effect.burst);
        }

        // What nobody has seen for a while needs no exact past.
        for (var left = MathF.Min(effect.Time - time, 2); left > 0 || owed >= 1; left -= LongestStep)
        {
            var step = Math.Clamp(left, 0, LongestStep);
            Move(step);
            Emit(step);
        }

        time = effect.Time;
    }

    private void Move(float step)
    {
        var keep = MathF.Max(0, 1 - (effect.drag * step));
        for (var i = count - 1; i >= 0; i--)
        {
            ref var p = ref particles[i];
            p.Age += step;
            if (p.Age >= p.Life)
            {
                particles[i] = particles[--count];
                continue;
            }

            p.Speed = (p.Speed + (effect.pull * step)) * keep;
            p.Place += p.Speed * step;
            p.Turn += p.Spin * step;
        }
    }

    private void Emit(float step)
    {
        if (effect.IsEmitting)
        {
            owed += effect.rate * step;
            if (effect.loop && (int)(effect.Time / effect.duration) != (int)(time / effect.duration) && step > 0) owed += effect.burst;
        }

        for (; owed >= 1; owed--)
            if (count < effect.most) Add(step);
    }

    /// <summary>Somewhere within the step, or particles would come in clumps.</summary>
    private void Add(float step)
    {
        if (count == particles.Length) Array.Resize(ref particles, Math.Min(count * 2, Math.Max(effect.most, count + 1)));
        var place = new Vector3(Either(), Either(), Either()) * effect.reach;
        var direction = Direction();
        if (effect.inWorld)
        {
            var at = BoneNode.Drawn(effect.Owner);
            place = Vector3.Transform(place, at);
            direction = Vector3.TransformNormal(direction, at);
        }

        var (speed, age) = (direction * Between(effect.speed), random.NextSingle() * step);
        particles[count++] = new Particle
        {
            Place = place + (speed * age), Speed = speed, Age = age, Life = MathF.Max(0.01f, Between(effect.life)), Size = Between(effect.size),
            Turn = effect.spin == 0 ? 0 : Either() * 180, Spin = Either() * effect.spin,
        };
    }

    private Vector3 Direction()
    {
        var turn = random.NextSingle() * MathF.Tau;
        var up = 1 - (random.NextSingle() * (1 - MathF.Cos(effect.spread * Maths.ToRadians)));
        var side = MathF.Sqrt(MathF.Max(0, 1 - (up * up)));
        return new Vector3(MathF.Cos(turn) * side, up, MathF.Sin(turn) * side);
    }

    private float Either() => (random.NextSingle() * 2) - 1;

    private float Between(Vector2 range) => range.X + ((range.Y - range.X) * random.NextSingle());

    internal struct Particle
    {
        public Vector3 Place;
        public Vector3 Speed;
        public float Age;
        public float Life;
        public float Size;
        public float Turn;
        public float Spin;
    }
}
