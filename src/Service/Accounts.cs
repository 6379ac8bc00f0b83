using System.Security.Cryptography;
using System.Text;

namespace LarderLane.Service;

/// <summary>Who somebody is: an account belongs to devices, and to a social login once its owner has one.</summary>
sealed class Accounts(Database data, ServiceOptions options)
{
    const long FirstId = 100000;

    /// <summary>Since the start somebody has known the words that games and options share, or the operator has heard that they differ.</summary>
    bool _areWordsSettled;

    /// <summary>The account of a device, made at its first login. A social account takes the device along.</summary>
    public long Login(Fields fields, string proof)
    {
        string device = fields.Text("uuid");
        string social = fields.Has("plat_id") ? fields.Text("plat_id") : "";
        if (social != "" && (proof == "" || Envelope.IdOf(proof) != social)) throw new RefusedException("no proof of the social login");
        return data.Whole(() =>
        {
            var own = data.Number("SELECT user FROM devices WHERE id = @0", device);
            if (social == "") return own ?? Enter(device, Make());
            if (data.Number("SELECT id FROM users WHERE social = @0", social) is { } known) return Enter(device, known);
            bool isFree = own != null && data.Run("UPDATE users SET social = @0 WHERE id = @1 AND social IS NULL", social, own) == 1;
            return Enter(device, isFree ? own!.Value : Make(social));
        });
    }

    long Make(string? social = null) =>
        data.Number("INSERT INTO users(id, social) SELECT 1 + coalesce(max(id), @0), @1 FROM users RETURNING id",
            FirstId, social ?? (object)DBNull.Value)!.Value;

    long Enter(string device, long user)
    {
        data.Run("INSERT OR REPLACE INTO devices(id, user) VALUES(@0, @1)", device, user);
        return user;
    }

    /// <summary>
    /// Who sends a request. A user's id is public: only one of his devices may speak for him. Old stamps count too, as clocks stand still.
    /// </summary>
    public long Sender(Fields fields)
    {
        string user = fields.Text(fields.Has("user_id") ? "user_id" : "uid"), device = fields.Text("uuid"), stamp = fields.Text("stamp");
        if (data.Number("SELECT user FROM devices WHERE id = @0", device) is not { } owner || owner.ToString() != user)
            throw new RefusedException("not his device");
        byte[] token = MD5.HashData(Encoding.UTF8.GetBytes(user + options.TokenWord + options.AppId + device + stamp));
        if (fields.Text("token") != Convert.ToHexStringLower(token)) throw Unfitting("token");
        _areWordsSettled = true;
        return owner;
    }

    /// <summary>Refuses somebody with other words than the options. While nobody has had the same, it is they that are wrong.</summary>
    public RefusedException Unfitting(string what)
    {
        if (!_areWordsSettled) options.Warn("A game is refused: its AppId, TokenWord or EnvelopeSecret isn't this service's.");
        _areWordsSettled = true;
        return new(what);
    }

    public long? OfSocial(string id) => data.Number("SELECT id FROM users WHERE social = @0", id);
}
