/*
 * Derives a key and an iv from the settings once, then uses them for AES in CBC mode and for
 * HMAC-SHA1. The fields never change after construction and each call makes its own Aes, so calls
 * share no cipher state. ForDevice gives a second service with the same key but another iv.
 */
using System.Security.Cryptography;
using System.Text;

namespace Tallowen.Data.Saves;

/// <summary>Encrypts the texts of the saves and signs them; any thread may use it.</summary>
public sealed class EncryptionService
{
    /// <summary>
    /// Enters into both key and iv: another count makes existing saves unreadable.
    /// </summary>
    private const int Iterations = 1000;

    private readonly EncryptionSettings settings;
    private readonly byte[] key;
    private readonly byte[] iv;

    public EncryptionService(EncryptionSettings settings)
        : this(settings, Derive(settings.Password, settings.PasswordSalt, settings.KeySize), Derive(settings.IvPassword, settings.IvSalt, settings.IvSize))
    {
    }

    private EncryptionService(EncryptionSettings settings, byte[] key, byte[] iv)
    {
        this.settings = settings;
        this.key = key;
        this.iv = iv;
    }

    /// <summary>The same keys as earlier builds used them on this device.</summary>
    public EncryptionService ForDevice(string uniqueIdentifier) =>
        new(settings, key, Derive(uniqueIdentifier, settings.UidSalt, settings.IvSize));

    public byte[] EncodeString(string content)
    {
        using var aes = Cipher();
        return aes.EncryptCbc(Encoding.UTF8.GetBytes(content), iv);
    }

    public string DecodeString(ReadOnlySpan<byte> data)
    {
        using var aes = Cipher();
        // GetString keeps a leading byte order mark, which would otherwise stand before the text.
        return Encoding.UTF8.GetString(aes.DecryptCbc(data, iv)).TrimStart('\uFEFF');
    }

    /// <summary>
    /// Depends on the key, not the iv, so a service from ForDevice gives the same 20 bytes.
    /// </summary>
    public byte[] GetHmac(ReadOnlySpan<byte> data) => HMACSHA1.HashData(key, data);

    private static byte[] Derive(string password, string salt, int size) =>
        Rfc2898DeriveBytes.Pbkdf2(password, Encoding.UTF8.GetBytes(salt), Iterations, HashAlgorithmName.SHA1, size);

    private Aes Cipher()
    {
        var aes = Aes.Create();
        aes.Key = key;
        return aes;
    }
}
