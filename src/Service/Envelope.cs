using System.Security.Cryptography;
using System.Text;

namespace LarderLane.Service;

/// <summary>
/// Closes what a game tells the service so that nobody on the way reads or changes it. Whoever is logged in to a social network encloses
/// a proof of it: others see only his id, which is made of the proof and leads nowhere back.
/// </summary>
public static class Envelope
{
    const int NonceBytes = 12, TagBytes = 16, IdDigits = 20;

    public static string Close(string secret, string text, string proof = "")
    {
        byte[] content = Encoding.UTF8.GetBytes(proof + "\n" + text);
        byte[] closed = new byte[NonceBytes + TagBytes + content.Length];
        RandomNumberGenerator.Fill(closed.AsSpan(0, NonceBytes));
        using var cipher = Cipher(secret);
        cipher.Encrypt(closed.AsSpan(0, NonceBytes), content, closed.AsSpan(NonceBytes + TagBytes), closed.AsSpan(NonceBytes, TagBytes));
        return Convert.ToBase64String(closed);
    }

    /// <summary>Takes the letters that are safe in an address too. None when it wasn't closed with this secret.</summary>
    public static (string Text, string Proof)? Open(string secret, string closed)
    {
        try
        {
            string letters = closed.Replace('-', '+').Replace('_', '/').TrimEnd('=');
            byte[] bytes = Convert.FromBase64String(letters + new string('=', (4 - letters.Length % 4) % 4));
            if (bytes.Length < NonceBytes + TagBytes) return null;
            byte[] content = new byte[bytes.Length - NonceBytes - TagBytes];
            using var cipher = Cipher(secret);
            cipher.Decrypt(bytes.AsSpan(0, NonceBytes), bytes.AsSpan(NonceBytes + TagBytes), bytes.AsSpan(NonceBytes, TagBytes), content);
            return Encoding.UTF8.GetString(content).Split('\n', 2) is [var proof, var text] ? (text, proof) : null;
        }
        catch (Exception fault) when (fault is FormatException or CryptographicException) { return null; }
    }

    public static string IdOf(string proof) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(proof)))[..IdDigits];

    static AesGcm Cipher(string secret) => new(SHA256.HashData(Encoding.UTF8.GetBytes(secret)), TagBytes);
}
