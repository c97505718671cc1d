namespace Tallowen.Client.Items;

/// <summary>What the item models do with figures and prices from the tables.</summary>
public static class Figures
{
    private const float Tolerance = 0.001f;

    private static readonly Payment NoPayment = new();

    /// <summary>A figure has reached the most that its table names.</summary>
    public static bool IsMost(float value, float most) => MathUtility.Approximately(value, most, Tolerance);

    /// <summary>Free when the table has no price.</summary>
    public static Payment OrFree(this Payment? payment) => payment ?? NoPayment;

    public static Payment First(List<Payment> payments) => payments.FirstOrDefault() ?? NoPayment;

    public static string Icon(this Payment payment) => PlayerCharacter.ConvertMoneyTypeToIconName(payment.Currency);

    /// <summary>The entry at the index or the nearest one; null in an empty list.</summary>
    public static T? Nearest<T>(this IReadOnlyList<T> list, int index)
        where T : class => list.Count == 0 ? null : list[Math.Clamp(index, 0, list.Count - 1)];
}
