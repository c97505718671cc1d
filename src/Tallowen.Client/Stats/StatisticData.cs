namespace Tallowen.Client.Stats;

/// <summary>How the last run went, for the screen of its results.</summary>
public record struct StatisticData
{
    public bool isSuccess;
    public GameLevelModeType levelModel;
    public long score;
    public float scoreScale;
    public float progress;
    public int starLevel;
    public string? levelGrade;
    public long coinCount;
    public float coinScale;
    public int exprienceCount;
    public int keyCount;
    public int keyMaxCount;
    public int treasureBoxCount;
    public bool tutorialMode;
    public string? fragmentID;
    public int dogFoodCount;
    public long diamondCount;
    public int taskValueCount;
}
