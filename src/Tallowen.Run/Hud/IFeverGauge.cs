namespace Tallowen.Run.Hud;

/// <summary>Fills with what the runner collects, until the street celebrates.</summary>
public interface IFeverGauge
{
    static IFeverGauge? Instance => Scene.Find<IFeverGauge>();

    float CurrentValue { get; set; }
}
