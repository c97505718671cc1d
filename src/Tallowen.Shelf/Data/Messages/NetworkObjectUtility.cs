namespace Tallowen.Data.Messages;

/// <summary>Makes the keys under which network objects are kept.</summary>
public static class NetworkObjectUtility
{
    private const int UniqueKeyMaxIterationCount = 10;

    /// <summary>A key above 0.</summary>
    public static int GenerateKey() => GenerateKey([]);

    /// <summary>A key above 0 that none of these has.</summary>
    public static int GenerateKey(ICollection<int> keys)
    {
        for (var i = 0; i < UniqueKeyMaxIterationCount; i++)
        {
            var key = Utility.GenerateRandomInt32() & int.MaxValue;
            if (key != 0 && !keys.Contains(key)) return key;
        }

        throw new InvalidOperationException("Key generation failed");
    }
}
