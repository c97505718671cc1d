namespace Tallowen.Data.Tables;

/// <summary>Numbers that change evenly over ranges of rows.</summary>
public sealed class FloatDataColumn : LerpDataColumn<float>
{
    protected override float GetInterpolatedValue(float start, float end, float t) => (start * (1 - t)) + (end * t);
}
