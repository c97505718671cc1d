namespace Tallowen.Data.Tables;

/// <summary>Whole numbers that change evenly over ranges of rows.</summary>
public sealed class IntDataColumn : LerpDataColumn<int>
{
    protected override int GetInterpolatedValue(int start, int end, float t) => (int)MathF.Round((start * (1 - t)) + (end * t));
}
