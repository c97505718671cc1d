/*
 * Stores switches as bits, in a single int up to a length of 32 and in an array above that. Reads
 * and writes go through Word, which checks the index and returns the int by reference.
 */
namespace Tallowen.Engine.Binding;

/// <summary>A row of switches that needs no array up to 32 of them.</summary>
public sealed class BitArraySlim
{
    private readonly int[]? dataArray;
    private readonly int length;
    private int data;

    public BitArraySlim(int length)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(length);
        this.length = length;
        // Rounds up: 33 switches give 64 / 32 = 2 ints.
        if (length > 32) dataArray = new int[(length + 31) / 32];
    }

    public int Length => length;

    public bool this[int index]
    {
        get => Get(index);
        set => Set(index, value);
    }

    /// <summary>
    /// Index 37 is bit 5 of the second int.
    /// </summary>
    public bool Get(int index) => (Word(index) & (1 << index)) != 0;

    public void Set(int index, bool value)
    {
        ref var word = ref Word(index);
        word = value ? word | (1 << index) : word & ~(1 << index);
    }

    public void SetAll(bool value)
    {
        // Also sets bits past the length, which Word keeps out of reach.
        data = value ? -1 : 0;
        dataArray?.AsSpan().Fill(data);
    }

    // A shift counts only the lowest five bits of the index.
    private ref int Word(int index)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, length);
        if (dataArray is null) return ref data;
        return ref dataArray[index / 32];
    }
}
