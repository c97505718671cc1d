using System.Text;
using Raylib_cs;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>A program on the graphics card and the values it is given by name.</summary>
internal sealed unsafe class ShaderProgram
{
    private const int Floats = 0;
    private const int Vectors2 = 1;
    private const int Vectors3 = 2;
    private const int Vectors4 = 3;
    private const int Wholes = 4;

    private readonly Dictionary<string, int> places = [];
    private readonly uint id;

    public ShaderProgram(string vertex, string fragment)
    {
        fixed (byte* v = Encoding.UTF8.GetBytes(vertex + '\0'), f = Encoding.UTF8.GetBytes(fragment + '\0'))
            id = Rlgl.LoadShaderCode((sbyte*)v, (sbyte*)f);
        Use();
        for (var unit = 0; unit < 4; unit++)
        {
            var place = Place($"texture{unit}");
            if (place >= 0) Rlgl.SetUniform(place, &unit, Wholes, 1);
        }
    }

    public void Use() => Rlgl.EnableShader(id);

    public void Set(string name, float value) => Send(name, &value, Floats, 1);

    public void Set(string name, Vector2 value) => Send(name, &value, Vectors2, 1);

    public void Set(string name, Vector3 value) => Send(name, &value, Vectors3, 1);

    public void Set(string name, Vector4 value) => Send(name, &value, Vectors4, 1);

    public void Set(string name, ReadOnlySpan<Vector3> values)
    {
        fixed (Vector3* first = values) Send(name, first, Vectors3, values.Length);
    }

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values) Send(name, first, Vectors4, values.Length);
    }

    private void Send(string name, void* value, int kind, int count)
    {
        var place = Place(name);
        if (place >= 0) Rlgl.SetUniform(place, value, kind, count);
    }

    private int Place(string name)
    {
        if (places.TryGetValue(name, out var place)) return place;
        fixed (byte* text = Encoding.UTF8.GetBytes(name + '\0')) return places[name] = Rlgl.GetLocationUniform(id, (sbyte*)text);
    }
}
