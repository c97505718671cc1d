using System.Security.Cryptography;

namespace Tallowen.Data.Saves;

/// <summary>The secrets of one installation, from which the keys of its saves are derived.</summary>
public sealed record EncryptionSettings
{
    public required string Password { get; init; }

    public required string PasswordSalt { get; init; }

    public required string IvPassword { get; init; }

    public required string IvSalt { get; init; }

    /// <summary>For saves whose cipher began with the name of the device.</summary>
    public required string UidSalt { get; init; }

    /// <summary>In bytes: 16, 24 or 32.</summary>
    public int KeySize { get; init; } = 32;

    public int IvSize { get; init; } = 16;

    public static EncryptionSettings Generate() => new()
    {
        Password = Secret(),
        PasswordSalt = Secret(),
        IvPassword = Secret(),
        IvSalt = Secret(),
        UidSalt = Secret(),
    };

    private static string Secret() => Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
}
