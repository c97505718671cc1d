namespace Tallowen.Client.Avatar;

/// <summary>Lets a figure grow: each level shows more of its parts.</summary>
public sealed class CharacteristicsController : Component
{
    private const int indexOffset = 1;

    /// <summary>The parts that come with each level, the lowest first.</summary>
    public ConfigData[] configData = [];

    public void SetEnableCharacteristics(int index)
    {
        for (var i = 0; i < configData.Length; i++)
            foreach (var model in configData[i].models) model.Active = i <= index - indexOffset;
    }

    /// <summary>What one level adds.</summary>
    public sealed record ConfigData(SceneObject[] models);
}
