namespace Tallowen.Client.Contracts;

/// <summary>Shows the star treasures of a chapter.</summary>
public interface IStarTreasureBox
{
    static IStarTreasureBox? Instance => Scene.Find<IStarTreasureBox>();

    /// <summary>Stays closed for a chapter without any.</summary>
    void ShowStarTreasureBox(string description, List<StarTreasureItemModel> rows);
}
