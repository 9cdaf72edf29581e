using System.Text.Json;

namespace PracticeServer;

/// <summary>Replaces records that can't be serialized with their last saved state, so that the rest can be saved.</summary>
internal static class UnwritableRecords
{
    /// <summary>Replaces records that can't be serialized with their last saved state.</summary>
    /// <param name="saved">Content of the last saved file.</param>
    /// <returns>Whether there was such a record.</returns>
    public static bool Restore(AccountBook accounts, ReadOnlySpan<byte> saved)
    {
        var known = RolesOf(JsonSerializer.Deserialize<AccountBook>(saved, SaveFile.Options)!).ToDictionary(static role => role.Base.RoleID);
        var isMended = false;
        foreach (var role in RolesOf(accounts))
        {
            var old = known.GetValueOrDefault(role.Base.RoleID);
            if (old is not null && !CanWrite(role.Base))
            {
                role.Base = old.Base;
                isMended = true;
            }

            foreach (var (name, _) in role.Features.Where(static record => !CanWrite(record.Value)).ToArray())
            {
                isMended = true;
                if (old?.Features.GetValueOrDefault(name) is { } last)
                    role.Features[name] = last;
                else
                    role.Features.Remove(name);
            }
        }

        return isMended;
    }

    private static IEnumerable<Role> RolesOf(AccountBook accounts) => accounts.Accounts.SelectMany(static account => account.Roles.Values);

    private static bool CanWrite(object record)
    {
        try
        {
            JsonSerializer.Serialize(Stream.Null, record, SaveFile.Options);
            return true;
        }
        catch (Exception e) when (e is ArgumentException or JsonException or NotSupportedException or InvalidOperationException)
        {
            return false;
        }
    }
}
