using Tallowen.Data.Tables;

namespace Tallowen.Data.Messages;

/// <summary>The food for one upgrade of a pet.</summary>
public sealed class PetFoodMessage
{
    public List<PetFoodData> FoodDataList = [];
}
