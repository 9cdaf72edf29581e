using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Serialization;

namespace PracticeServer;

/// <summary>All that the save file holds: the accounts with their heroes, the teams, and the server's keys.</summary>
public sealed class AccountBook
{
    /// <summary>How long a login key is valid, in seconds.</summary>
    public const int KeyLife = 30 * 24 * 3600;

    /// <summary>Rounds of the password hash. With another number no saved password would fit, unless each account kept its own.</summary>
    private const int c_rounds = 100_000;

    /// <summary>Size in bytes of keys, salts and hashes.</summary>
    private const int c_keySize = 16;

    /// <summary>Maximum length of an account name. Anybody can create accounts, and all of them are saved with each request.</summary>
    private const int c_longestName = 100;

    public List<Account> Accounts = [];

    /// <summary>Secret that signs the login keys. It is saved, so that clients can reconnect after a server restart.</summary>
    public byte[] Secret = RandomNumberGenerator.GetBytes(c_keySize);

    /// <summary>Key that encrypts the packets between client and server.</summary>
    public string EncryptKey = Convert.ToHexString(RandomNumberGenerator.GetBytes(c_keySize / 2));

    [JsonRequired] public ulong LastRoleId = 10000;

    /// <summary>Number of the last red packet. One that looked like a time would be changed by <see cref="TimeRepair"/>.</summary>
    public uint LastPacketId;

    /// <summary>The teams, so that a restart of the server doesn't part them.</summary>
    public List<Team> Teams = [];

    /// <returns>The account, created when the name is new; null when the password is wrong or the new name too long.</returns>
    public Account? LogInOrRegister(string name, string password)
    {
        var salt = SaltOf(name);
        return LogInOrRegister(name, salt, Hash(password, salt));
    }

    /// <summary>Like the other overload, but with the password's hash, which takes long to compute and so is made outside of the server's lock.</summary>
    public Account? LogInOrRegister(string name, byte[] salt, byte[] password)
    {
        var account = Find(name) ?? (name.Trim() is { Length: > 0 and <= c_longestName } trimmed ? Add(trimmed, salt, password) : null);

        // Whoever has forgotten his password may empty it in the save file. The account has none from then on.
        if (account is { Password.Length: 0 })
            account.Password = Hash("", account.Salt);

        return account is not null && CryptographicOperations.FixedTimeEquals(account.Password, password) ? account : null;
    }

    /// <summary>The account's salt; a new random one when there is no such account.</summary>
    public byte[] SaltOf(string name) => Find(name)?.Salt ?? RandomNumberGenerator.GetBytes(c_keySize);

    /// <summary>A new account, without heroes.</summary>
    public Account Add(string name, byte[] salt, byte[] password)
    {
        const uint first = 10001;
        var account = new Account { Uin = Accounts.Count == 0 ? first : Accounts[^1].Uin + 1, Name = name, Salt = salt, Password = password };
        Accounts.Add(account);
        return account;
    }

    /// <summary>Creates a login key for an account whose password was checked at this time.</summary>
    public string MakeLoginKey(uint uin, int time)
    {
        var data = new byte[sizeof(uint) + sizeof(int)];
        BinaryPrimitives.WriteUInt32BigEndian(data, uin);
        BinaryPrimitives.WriteInt32BigEndian(data.AsSpan(sizeof(uint)), time);
        return Convert.ToHexStringLower(HMACSHA256.HashData(Secret, data).AsSpan(0, c_keySize));
    }

    /// <summary>Finds the account; null unless this is its login key of that time, and still valid.</summary>
    public Account? Find(uint uin, int time, string loginKey)
    {
        // The messages hold the time as a signed number, which is negative from 2038 on.
        if (Math.Abs((long)GameServer.Now - (uint)time) > KeyLife)
            return null;

        var isRight = CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(MakeLoginKey(uin, time)), Encoding.UTF8.GetBytes(loginKey));
        // A deleted account stays without a name.
        return isRight ? Accounts.Find(account => account.Uin == uin && account.Name.Length > 0) : null;
    }

    /// <summary>Finds the account; null unless its login key of that time has signed the data.</summary>
    public Account? FindSigner(uint uin, int time, byte[] data, string signature)
    {
        var key = MakeLoginKey(uin, time);
        var right = Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes(key), data));
        return CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(right), Encoding.UTF8.GetBytes(signature)) ? Find(uin, time, key) : null;
    }

    public static byte[] Hash(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, c_rounds, HashAlgorithmName.SHA256, c_keySize);

    /// <summary>
    /// The form in which names that look alike are the same: without the case, spaces at the ends, and the full width that an input method may give to
    /// letters.
    /// </summary>
    public static string Simplify(string name) => string.Concat(name.Trim().Select(Narrow)).ToUpperInvariant();

    /// <summary>Replaces a letter of full width with the one of ASCII. The others stay.</summary>
    private static char Narrow(char letter)
    {
        const char first = '\uff01', last = '\uff5e', space = '\u3000';
        if (letter == space)
            return ' ';

        return letter is >= first and <= last ? (char)(letter - first + '!') : letter;
    }

    /// <summary>Finds the account that a typed name means: the one of this name, or the only one that looks alike.</summary>
    private Account? Find(string name)
    {
        // A deleted account stays without a name.
        var alike = Accounts.FindAll(other => other.Name.Length > 0 && Simplify(other.Name) == Simplify(name));

        // Earlier versions made an account for each width.
        var sameWidth = alike.FindAll(other => other.Name.Trim().Equals(name.Trim(), StringComparison.OrdinalIgnoreCase));
        return alike.Find(other => other.Name == name) ?? alike.Find(other => other.Name == name.Trim())
            ?? (sameWidth is [var same] ? same : null) ?? (alike is [var only] ? only : null);
    }
}
