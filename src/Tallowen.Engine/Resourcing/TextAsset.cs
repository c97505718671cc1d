/*
 * Wraps a file's bytes and decodes them as UTF-8 at the first read of Text, then keeps the string.
 */
using System.Text;

namespace Tallowen.Engine.Resourcing;

/// <summary>A file of the content folder.</summary>
public sealed class TextAsset(string name, byte[] bytes) : INamedAsset
{
    private string? text;

    public string Name => name;

    public ReadOnlyMemory<byte> Bytes => bytes;

    public string Text => text ??= Encoding.UTF8.GetString(bytes);
}
