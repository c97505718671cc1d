using System.Reflection;
using System.Text;

namespace Tallowen.Developer.Trials;

/// <summary>Writes the code of wrappers, which pass on the properties of a model of the screen during a run.</summary>
public static class ModelWrapperEditorHelper
{
    private static readonly Dictionary<Type, string> Keywords = new()
    {
        [typeof(bool)] = "bool", [typeof(byte)] = "byte", [typeof(sbyte)] = "sbyte",
        [typeof(char)] = "char", [typeof(decimal)] = "decimal", [typeof(double)] = "double",
        [typeof(float)] = "float", [typeof(int)] = "int", [typeof(uint)] = "uint",
        [typeof(long)] = "long", [typeof(ulong)] = "ulong", [typeof(object)] = "object",
        [typeof(short)] = "short", [typeof(ushort)] = "ushort", [typeof(string)] = "string",
    };

    public static string NameOf(Type type) => Keywords.GetValueOrDefault(type, type.Name);

    /// <summary>A method that copies all that can be written, and properties that read through.</summary>
    public static string CopyOf(Type model)
    {
        var code = new StringBuilder($"public void CopyFrom({model.Name} source)\n{{\n");
        foreach (var property in Properties(model).Where(static property => property.CanWrite)) code.Append($"    {property.Name} = source.{property.Name};\n");
        return $"{code}}}\n{ReadThrough(model)}";
    }

    /// <summary>A class that shows a source, or a stand-in of its own when there is none.</summary>
    public static string WrapperOf(Type model) => $$"""
        public sealed class {{model.Name}}Wrapper : BindableObject
        {
            private {{model.Name}} source = new();
            private bool isDummy = true;

            public bool IsDummy => isDummy;

            public {{model.Name}}? Source
            {
                get => source;
                set
                {
                    source.PropertyChanged -= OnSourceChanged;
                    isDummy = value is null;
                    source = value ?? new();
                    source.PropertyChanged += OnSourceChanged;
                    NotifyAllPropertiesChanged();
                }
            }

        {{ReadThrough(model, "    ")}}
            private void OnSourceChanged(object sender, string? name) => NotifyPropertyChanged(name);
        }

        """;

    /// <summary>Both models of the run's screen.</summary>
    public static void Print()
    {
        Console.WriteLine(CopyOf(typeof(ItemEffectModel)));
        Console.WriteLine(WrapperOf(typeof(BaseSkillModel)));
    }

    private static string ReadThrough(Type model, string indent = "") =>
        string.Concat(Properties(model).Select(property => $"{indent}public {NameOf(property.PropertyType)} {property.Name} => source.{property.Name};\n"));

    private static IEnumerable<PropertyInfo> Properties(Type model) =>
        model.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
            .Where(static property => property.CanRead && property.GetIndexParameters().Length == 0);
}
