/*
 * Turns an episode number and a style into a run over a fixed road. The name made from the number
 * is also the key under which the chunk library finds the road and its length, so the two must
 * agree.
 */
using Tallowen.Game.Track;
using Tallowen.Game.Track.Chunks;
using Tallowen.Game.Track.Drawings;

namespace Tallowen.Game.Scenes;

/// <summary>One episode: the road that was drawn for it, from the first piece to the goal.</summary>
public abstract class StoryScene(int number, ChunkStyle style) : RunScene
{
    /// <summary>
    /// Two digits at least: 7 gives Story07, 12 gives Story12.
    /// </summary>
    public override string Name => $"Story{number:00}";

    protected override string Style => style.ToString();

    protected override string Title => $"第{number}集";

    protected override LevelManager.LevelType LevelType => LevelManager.LevelType.TaskLevel;

    /// <summary>
    /// Counts from where the runner starts, hence the start piece is added and StartAt taken off.
    /// </summary>
    protected override float Goal => ChunkLibrary.Instance.WayToGoal(Name) + ChunkLibrary.Instance.StartLength - StartAt;

    protected override ChunkManager MakeTrack(Chunk start, SceneObject free, SceneObject laid, SceneObject joint) => new()
    {
        levelType = ChunkManager.LevelType.StoryMode, lastChunk = start, freeNode = free, generatedNode = laid, sceneStartNode = joint,
        storyModeChunks = ChunkLibrary.Instance.StoryRoad(Name),
    };
}
