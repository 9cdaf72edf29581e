using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization.Metadata;
using net;

namespace PracticeServer;

/// <summary>Reads a save file completely, and repairs damage with as little loss as possible.</summary>
public sealed class SaveReader
{
    private readonly Lazy<JsonNode?> m_spare;
    private SaveDamage m_damage;

    private SaveReader(byte[]? spare) => m_spare = new(() => Parse(spare));

    /// <summary>JSON options that treat null in place of a list or record as damage.</summary>
    public static JsonSerializerOptions MakeOptions() => new()
    {
        IncludeFields = true,
        Converters = { new LaterKeys() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { RefuseNull, LaterFields.Keep } },
    };

    /// <param name="last">Content of the save file; null when it doesn't exist. The same for the spare.</param>
    public static (AccountBook Accounts, SaveDamage Damage) Read(byte[]? last, byte[]? spare)
    {
        var reader = new SaveReader(spare);
        if (reader.Repair(last) is { } accounts)
            return (accounts, reader.m_damage);

        reader = new(null) { m_damage = SaveDamage.Restored };
        return reader.Repair(spare) is { } earlier ? (earlier, reader.m_damage) : (new(), SaveDamage.Lost);
    }

    private static void RefuseNull(JsonTypeInfo type)
    {
        var fields = type.Properties.Where(static field => !field.IsSetNullable && !field.PropertyType.IsValueType && field.PropertyType != typeof(string));
        foreach (var field in fields)
        {
            if (field is not { Get: { } get, Set: { } set })
                continue;

            field.Set = (owner, value) => set(owner, value ?? (get(owner) is null ? null : throw new JsonException($"{field.Name} is null")));
        }
    }

    /// <returns>The result; null when the data is invalid.</returns>
    private static T? Try<T>(Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or ArgumentException or FormatException)
        {
            return null;
        }
    }

    /// <summary>Parses a file, also with the byte order mark that some editors put at its start: a stream may have one, unlike bytes.</summary>
    private static JsonNode? Parse(byte[]? file) => file is null ? null : Try(() => JsonNode.Parse(new MemoryStream(file)));

    private static bool Fits(JsonNode? record, Type type) => Try(() => record.Deserialize(type, SaveFile.Options)) is not null;

    private static JsonNode Require(JsonNode? node) => node ?? throw new JsonException();

    /// <returns>All heroes, with account and server as a key.</returns>
    private static IEnumerable<(string Place, JsonObject Role)> RolesOf(JsonNode? book) =>
        from account in Require(Require(book)[nameof(AccountBook.Accounts)]).AsArray()
        from role in Require(Require(account)[nameof(Account.Roles)]).AsObject()
        select ($"{account[nameof(Account.Uin)]} {role.Key}", Require(role.Value).AsObject());

    /// <returns>The repaired accounts; null when the damage is outside of the heroes' records.</returns>
    private AccountBook? Repair(byte[]? file) => Try(() =>
    {
        var book = Parse(file);
        foreach (var (place, role) in RolesOf(book))
        {
            RepairRecord(role, nameof(Role.Base), typeof(CSRoleBaseData), () => SpareOf(place));
            Require(role[nameof(Role.Base)]![nameof(CSRoleBaseData.RoleID)]);
            var features = Require(role[nameof(Role.Features)]).AsObject();
            foreach (var (name, record) in features.ToArray())
            {
                if (RecordTypes.Find(name, record) is { } type)
                    RepairRecord(features, name, type, () => SpareOf(place)?[nameof(Role.Features)]);
            }
        }

        // Unreadable teams are dropped: they would be over in minutes, and must not cost the heroes.
        if (!Fits(book![nameof(AccountBook.Teams)], typeof(List<Team>)))
            book.AsObject().Remove(nameof(AccountBook.Teams));

        return book.Deserialize<AccountBook>(SaveFile.Options);
    });

    private JsonObject? SpareOf(string place) => RolesOf(m_spare.Value).FirstOrDefault(role => role.Place == place).Role;

    /// <summary>Replaces a damaged record with the spare's. Without one, removes the fields that can't be read.</summary>
    private void RepairRecord(JsonObject owner, string name, Type type, Func<JsonNode?> spareOwner)
    {
        if (Fits(owner[name], type))
            return;

        var spare = Try(() => spareOwner()?[name]);
        var isRestored = Fits(spare, type);
        owner[name] = isRestored ? spare!.DeepClone() : Trim(owner[name], part => Fits(part, type)) ?? new JsonObject();
        if (m_damage != SaveDamage.Trimmed)
            m_damage = isRestored ? SaveDamage.Restored : SaveDamage.Trimmed;
    }

    /// <summary>Removes the unreadable parts of a record, down to single table entries.</summary>
    /// <returns>The readable part; null when there is none.</returns>
    private static JsonNode? Trim(JsonNode? part, Func<JsonNode?, bool> fits)
    {
        if (fits(part))
            return part?.DeepClone();

        if (part is not JsonObject fields)
            return null;

        var sound = new JsonObject();
        foreach (var (name, value) in fields)
        {
            if (Trim(value, inner => fits(new JsonObject { [name] = inner?.DeepClone() })) is { } rest)
                sound[name] = rest;
        }

        return fits(sound) ? sound : null;
    }
}
