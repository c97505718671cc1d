namespace Tallowen.Data.Messages;

/// <summary>A choice of one accessory for each place on the body.</summary>
public sealed class AccessoryMessage : Message<AccessoryMessage>
{
    public string? SelectFashionAccessory { get; set => Set(ref field, value, 0); }
    public string? SelectHeadAccessory { get; set => Set(ref field, value, 1); }
    public string? SelectBackAccessory { get; set => Set(ref field, value, 2); }
    public string? SelectShoesAccessory { get; set => Set(ref field, value, 3); }
}
