/*
 * Gives the 20-byte SHA-1 hash of bytes or of a text, which is encoded as UTF-8 unless another
 * encoding is passed.
 */
using System.Security.Cryptography;
using System.Text;

namespace LarderLane;

public static class CheckEncoding
{
    public static byte[] ComputeSHA1(byte[] bytes) => SHA1.HashData(bytes);
    public static byte[] ComputeSHA1(string text, Encoding? encoding = null) => SHA1.HashData((encoding ?? Encoding.UTF8).GetBytes(text));
}
