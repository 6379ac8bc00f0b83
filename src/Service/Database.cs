using Microsoft.Data.Sqlite;

namespace LarderLane.Service;

/// <summary>The service's one file. What a transaction has written is there whole or not at all, whenever the program stops.</summary>
sealed class Database : IDisposable
{
    /// <summary>What SQLite says of damage. In the file's head, a wrong bit makes it closed to writing or of a strange format.</summary>
    const int NoDatabase = 26, Damaged = 11, Closed = 8, Strange = 1;

    /// <summary>Where the head says who may write: above 2 nobody. What is closed for another reason isn't damaged.</summary>
    const int Writers = 18;

    const string Tables = """
        PRAGMA synchronous = NORMAL;
        CREATE TABLE IF NOT EXISTS users(id INTEGER PRIMARY KEY, social TEXT UNIQUE);
        CREATE TABLE IF NOT EXISTS devices(id TEXT PRIMARY KEY, user INTEGER NOT NULL) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS records(user INTEGER, tag TEXT, member TEXT, value TEXT NOT NULL, expires INTEGER NOT NULL,
            PRIMARY KEY(user, tag, member)) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS scores(board TEXT, user INTEGER, score INTEGER NOT NULL, at INTEGER NOT NULL,
            PRIMARY KEY(board, user)) WITHOUT ROWID;
        CREATE INDEX IF NOT EXISTS best ON scores(board, score DESC, at, user);
        CREATE INDEX IF NOT EXISTS own ON scores(user);
        CREATE TABLE IF NOT EXISTS mail(id INTEGER PRIMARY KEY AUTOINCREMENT, user INTEGER NOT NULL, kind TEXT NOT NULL, place INTEGER NOT NULL,
            score INTEGER NOT NULL, at INTEGER NOT NULL, taken INTEGER NOT NULL DEFAULT 0, UNIQUE(user, kind));
        CREATE TABLE IF NOT EXISTS gifts(id INTEGER PRIMARY KEY AUTOINCREMENT, sender INTEGER NOT NULL, receiver INTEGER NOT NULL,
            picture TEXT NOT NULL, coins INTEGER NOT NULL, at INTEGER NOT NULL, taken INTEGER NOT NULL DEFAULT 0);
        CREATE INDEX IF NOT EXISTS waiting ON gifts(receiver, id);
        CREATE TABLE IF NOT EXISTS events(name TEXT PRIMARY KEY, times INTEGER NOT NULL, amount INTEGER NOT NULL) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS suggestions(id INTEGER PRIMARY KEY, sender TEXT NOT NULL, name TEXT NOT NULL, text TEXT NOT NULL, at INTEGER NOT NULL);
        CREATE TABLE IF NOT EXISTS codes(user INTEGER, code TEXT, ticket TEXT NOT NULL, PRIMARY KEY(user, code)) WITHOUT ROWID;
        DELETE FROM codes WHERE false;              -- a file that is closed to writing says so now
        """;

    readonly SqliteConnection _file;
    readonly Dictionary<string, SqliteCommand> _prepared = [];
    SqliteTransaction? _open;

    Database(string path)
    {
        _file = Connect(path == "" ? ":memory:" : path);
        try
        {
            _file.Open();
            Run("PRAGMA journal_mode = WAL");           // alone, as its answer hides whatever goes wrong after it
            Run(Tables);
            if (path != "" && !IsWhole) throw new SqliteException("Something in it is damaged.", Damaged);
        }
        catch
        {
            _file.Dispose();
            throw;
        }
    }

    /// <summary>Whoever came upon the damage later would get no answer, today and at every start.</summary>
    bool IsWhole
    {
        get
        {
            if (Rows(static row => row.GetString(0), "PRAGMA integrity_check(1)") is not ["ok"]) return false;
            using var model = new Database("");
            return !model.Columns.Except(Columns).Any();
        }
    }

    List<string> Columns => Rows(static row => row.GetString(0),
        "SELECT t.name || '.' || c.name FROM sqlite_master AS t, pragma_table_info(t.name) AS c WHERE t.type = 'table'");

    /// <summary>
    /// All that can still be read of a damaged file goes into a new one, which takes its place when it is complete; the damaged one is kept aside.
    /// </summary>
    public static Database Open(string path)
    {
        try { return new(path); }
        catch (SqliteException fault) when (fault.SqliteErrorCode is NoDatabase or Damaged or Strange
            || fault.SqliteErrorCode == Closed && File.ReadAllBytes(path)[Writers] > 2)
        {
            string anew = path + ".new";
            foreach (string rest in (ReadOnlySpan<string>)["", "-wal", "-shm"]) File.Delete(anew + rest);
            using (var data = new Database(anew))
            {
                data.Rescue(path);
                data.Run("PRAGMA journal_mode = DELETE");               // or some of it could lie beside the file
            }
            File.Copy(path, path + ".damaged", true);
            foreach (string rest in (ReadOnlySpan<string>)["-wal", "-shm"]) File.Delete(path + rest);
            File.Move(anew, path, true);
            return new(path);
        }
    }

    static SqliteConnection Connect(string path) => new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());

    /// <summary>Reads every table from both ends up to the damage.</summary>
    void Rescue(string damaged) => Whole(() =>
    {
        using var old = Connect(damaged);
        old.Open();
        using var tolerance = old.CreateCommand();
        tolerance.CommandText = "PRAGMA writable_schema = ON";            // else a file that lost its end isn't read at all
        tolerance.ExecuteNonQuery();
        foreach (string table in Rows(static row => row.GetString(0),
            "SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT GLOB 'sqlite*'"))
            foreach (string order in (ReadOnlySpan<string>)["ASC", "DESC"])
                try
                {
                    using var query = old.CreateCommand();
                    query.CommandText = $"SELECT * FROM {table} NOT INDEXED ORDER BY 1 {order}";
                    using var row = query.ExecuteReader();
                    object[] values = new object[row.FieldCount];
                    string insert = $"INSERT OR IGNORE INTO {table} VALUES({string.Join(',', values.Select(static (_, i) => $"@{i}"))})";
                    while (row.Read())
                    {
                        row.GetValues(values);
                        Run(insert, values);
                    }
                }
                catch (SqliteException) { }
        // or a new player would get what is left of somebody whose own row is lost; rivals have no accounts
        Run("""
            INSERT OR IGNORE INTO users(id) SELECT user FROM (SELECT user FROM devices UNION SELECT user FROM records UNION SELECT user FROM scores
                UNION SELECT user FROM mail UNION SELECT user FROM codes UNION SELECT receiver FROM gifts)
            WHERE typeof(user) = 'integer' AND user < @0
            """, Rivals.FirstId);
        return true;
    });

    /// <summary>
    /// Games remember letters and gifts by their numbers. They go on from a number that grows with time, so that none comes twice, whether
    /// the file was begun anew or an older copy was put in its place.
    /// </summary>
    public void CountFrom(long number)
    {
        foreach (string table in (ReadOnlySpan<string>)["mail", "gifts"])
            if (Run("UPDATE sqlite_sequence SET seq = max(seq, @1) WHERE name = @0", table, number) == 0)
                Run("INSERT INTO sqlite_sequence(name, seq) VALUES(@0, @1)", table, number);
    }

    /// <summary>Does all of it or, after an exception, nothing.</summary>
    public T Whole<T>(Func<T> work)
    {
        using var transaction = _open = _file.BeginTransaction();
        try
        {
            var result = work();
            transaction.Commit();
            return result;
        }
        finally { _open = null; }
    }

    /// <summary>Values stand in the command as @0, @1 and so on. Answers how many rows have changed.</summary>
    public int Run(string command, params ReadOnlySpan<object> values) => Prepare(command, values).ExecuteNonQuery();

    /// <summary>The first column of the first row; none when there is no row.</summary>
    public long? Number(string query, params ReadOnlySpan<object> values) => Prepare(query, values).ExecuteScalar() as long?;

    public List<T> Rows<T>(Func<SqliteDataReader, T> read, string query, params ReadOnlySpan<object> values)
    {
        using var reader = Prepare(query, values).ExecuteReader();
        var rows = new List<T>();
        while (reader.Read()) rows.Add(read(reader));
        return rows;
    }

    /// <summary>To understand a command takes longer than to do it, so each text is read once.</summary>
    SqliteCommand Prepare(string text, ReadOnlySpan<object> values)
    {
        if (!_prepared.TryGetValue(text, out var command))
        {
            command = _file.CreateCommand();
            command.CommandText = text;
            for (int i = 0; i < values.Length; i++) command.Parameters.Add(new() { ParameterName = $"@{i}" });
            _prepared[text] = command;
        }
        command.Transaction = _open;
        for (int i = 0; i < values.Length; i++) command.Parameters[i].Value = values[i];
        return command;
    }

    public void Dispose()
    {
        foreach (var command in _prepared.Values) command.Dispose();
        _file.Dispose();
    }
}
