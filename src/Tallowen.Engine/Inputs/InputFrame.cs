namespace Tallowen.Engine.Inputs;

/// <summary>All input of one frame: the window fills it from the devices, a test by hand, a replay from its file.</summary>
public sealed class InputFrame
{
    /// <summary>One bit a key.</summary>
    public UInt128 Keys { get; set; }

    /// <summary>Where the mouse is, in canvas units from the lower left.</summary>
    public Vector2 Pointer { get; set; }

    public bool IsPointerDown { get; set; }

    /// <summary>Turns of the wheel, up is positive.</summary>
    public float Wheel { get; set; }

    /// <summary>Letters typed in this frame.</summary>
    public string Typed { get; set; } = "";

    public bool IsDown(Key key) => (Keys & Bit(key)) != 0;

    public void Press(Key key) => Keys |= Bit(key);

    public void Clear()
    {
        Keys = 0;
        Pointer = default;
        IsPointerDown = false;
        Wheel = 0;
        Typed = "";
    }

    public void CopyFrom(InputFrame other)
    {
        Keys = other.Keys;
        Pointer = other.Pointer;
        IsPointerDown = other.IsPointerDown;
        Wheel = other.Wheel;
        Typed = other.Typed;
    }

    public void Write(BinaryWriter writer)
    {
        writer.Write((ulong)Keys);
        writer.Write((ulong)(Keys >> 64));
        writer.Write(Pointer.X);
        writer.Write(Pointer.Y);
        writer.Write(IsPointerDown);
        writer.Write(Wheel);
        writer.Write(Typed);
    }

    public void Read(BinaryReader reader)
    {
        ulong low = reader.ReadUInt64(), high = reader.ReadUInt64();
        Keys = new UInt128(high, low);
        Pointer = new Vector2(reader.ReadSingle(), reader.ReadSingle());
        IsPointerDown = reader.ReadBoolean();
        Wheel = reader.ReadSingle();
        Typed = reader.ReadString();
    }

    private static UInt128 Bit(Key key) => UInt128.One << (int)key;
}
