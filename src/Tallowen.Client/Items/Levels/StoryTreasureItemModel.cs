namespace Tallowen.Client.Items.Levels;

/// <summary>A reward for all stars of the story.</summary>
public sealed class StoryTreasureItemModel(StarMissionData row) : BindableObject
{
    public StarMissionData NestStarMissionData => row;

    public MissionMessage NestMissionMessage { get; private set; } = new();

    public void SetMissionStateMsg(MissionMessage? msg) => NestMissionMessage = msg ?? NestMissionMessage;
}
