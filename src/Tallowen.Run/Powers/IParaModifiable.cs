namespace Tallowen.Run.Powers;

/// <summary>Can be given another duration and strength once it has started.</summary>
public interface IParaModifiable
{
    void ModifyDuration(float newDuration);

    void ModifyValue(float newValue);
}
