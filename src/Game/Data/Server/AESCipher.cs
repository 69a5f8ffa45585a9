using System.Security.Cryptography;
using System.Text;

/// <summary>Scrambles texts: AES, 128 bits, in chained blocks. Keys are hexadecimal, scrambled texts Base64.</summary>
public static class AESCipher
{
    /// <param name="plain">Any text.</param>
    /// <param name="key">32 digits.</param>
    /// <param name="iv">32 digits, what the first block begins with.</param>
    public static string Encrypt(string plain, string key, string iv)
    {
        using var aes = Create(key);
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(plain), Convert.FromHexString(iv)));
    }

    /// <inheritdoc cref="Encrypt"/>
    public static string Decrypt(string scrambled, string key, string iv)
    {
        using var aes = Create(key);
        return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(scrambled), Convert.FromHexString(iv)));
    }

    public static string byte2Hex(byte[] bytes) => Convert.ToHexString(bytes);

    private static Aes Create(string key)
    {
        var aes = Aes.Create();
        aes.Key = Convert.FromHexString(key);
        return aes;
    }
}
