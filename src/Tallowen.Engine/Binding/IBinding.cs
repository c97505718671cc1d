namespace Tallowen.Engine.Binding;

/// <summary>A tie between a widget and a source, made when a data context gets the source.</summary>
public interface IBinding
{
    bool IsBound { get; }

    void Bind(object source);

    void Unbind();
}
