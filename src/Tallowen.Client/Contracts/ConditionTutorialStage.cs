namespace Tallowen.Client.Contracts;

/// <summary>Features that open as the player goes on, and the short guides to them: one bit each of what is kept of him.</summary>
[Flags]
public enum ConditionTutorialStage
{
    None = 0,
    PlayCartoon = 1,
    OpenFreeTimeBox = 2,
    Pet = 4,
    Evolve = 8,
    Runes = 16,
    EndlessTimeBox = 32,
    EndlessMode = 64,
    GetEndlessBox = 128,
    UnlockPet = 256,
    UnlockPetAnimation = 512,
    UnlockEndlessMode = 1024,
    GoToEndless = 2048,
    VIPPanel = 4096,
    FirstPlayEndless = 8192,
    UnlockChaper2 = 16384,
    UnlockChaper3 = 32768,
    UnlockChaper4 = 65536,
}
