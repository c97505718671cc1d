namespace Tallowen.Run.Combat.Hits;

/// <summary>How bullets, skills and blasts hit: each time with a fresh copy of their pattern, at no cost of memory.</summary>
/// <remarks>A receiver that wants to keep the hit copies it.</remarks>
public static class Strikes
{
    extension(DamageArgs pattern)
    {
        /// <summary>Hits one receiver; false if he refuses.</summary>
        public bool Strike(IDamageable target)
        {
            var copies = RunningGame.Get<HitCopies>();
            var hit = copies.Take(pattern);
            try
            {
                return target.Damage(hit);
            }
            finally
            {
                copies.GiveBack();
            }
        }

        /// <summary>Hits what a collider belongs to; false also if nobody there takes hits.</summary>
        public bool Strike(Collider other) => other.Entity.Get<IDamageable>() is { } target && pattern.Strike(target);

        /// <summary>Tells an object of the hit by name, whoever hears it.</summary>
        public bool SendTo(SceneObject target)
        {
            var copies = RunningGame.Get<HitCopies>();
            var hit = copies.Take(pattern);
            try
            {
                return target.Send("Damage", hit);
            }
            finally
            {
                copies.GiveBack();
            }
        }
    }
}
