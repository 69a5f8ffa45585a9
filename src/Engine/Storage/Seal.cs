using System.Security.Cryptography;
using System.Text;

namespace Tindra.Engine;

/// <summary>
/// Scrambles texts so that a changed one is noticed. The key lies in the same file: this keeps out curious eyes and damage, not somebody who owns the computer.
/// </summary>
internal sealed class Seal(byte[] key)
{
    private const int Nonce = 12;
    private const int Tag = 16;

    public byte[] Close(string name, ReadOnlySpan<char> text)
    {
        var plain = new byte[Encoding.UTF8.GetByteCount(text)];
        Encoding.UTF8.GetBytes(text, plain);
        var whole = new byte[Nonce + Tag + plain.Length];
        RandomNumberGenerator.Fill(whole.AsSpan(0, Nonce));
        using var cipher = new AesGcm(key, Tag);
        cipher.Encrypt(whole.AsSpan(0, Nonce), plain, whole.AsSpan(Nonce + Tag), whole.AsSpan(Nonce, Tag), Encoding.UTF8.GetBytes(name));
        return whole;
    }

    public string Open(string name, byte[] whole)
    {
        if (whole.Length < Nonce + Tag)
        {
            throw new CryptographicException($"The value of {name} is cut off");
        }

        var plain = new byte[whole.Length - Nonce - Tag];
        using var cipher = new AesGcm(key, Tag);
        cipher.Decrypt(whole.AsSpan(0, Nonce), whole.AsSpan(Nonce + Tag), whole.AsSpan(Nonce, Tag), plain, Encoding.UTF8.GetBytes(name));
        return Encoding.UTF8.GetString(plain);
    }
}
