namespace Tallowen.Engine.Binding;

/// <summary>A binder whose one property of type object takes each value in its own type.</summary>
internal interface ITakesAny
{
    void Take<T>(T value);
}
