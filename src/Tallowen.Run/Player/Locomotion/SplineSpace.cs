namespace Tallowen.Run.Player.Locomotion;

/// <summary>Splines measure in their own space; the track speaks of the world.</summary>
public static class SplineSpace
{
    extension(Spline spline)
    {
        public Vector3 WorldAt(float tf) => spline.Owner.ToWorld(spline.PositionAt(tf));

        public Vector3 WorldDirectionAt(float tf) => Vector3.Transform(spline.DirectionAt(tf), spline.Owner.WorldRotation);

        public Vector3 NearestWorld(Vector3 position) => spline.WorldAt(SplinePathHelper.GetTFByPosition(position, spline));
    }
}
