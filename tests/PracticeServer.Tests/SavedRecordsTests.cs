using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json.Serialization.Metadata;

namespace PracticeServer.Tests;

/// <summary>
/// Save files name records, their fields, and the keys of tables as the code does: a renamed one would be empty for every hero. <c>SavedRecords.txt</c>
/// holds all names that saves may have.
/// </summary>
public sealed class SavedRecordsTests
{
    [Fact]
    public void Saved_names_still_exist_in_the_code()
    {
        var known = Records().ToLookup(SavedAsAttribute.NameOf, static type => string.Join(' ', NamesIn(type, "").Order(StringComparer.Ordinal)));
        Assert.Empty(known.Where(static record => record.Count() > 1).Select(static record => $"two records are saved as {record.Key}"));

        var saved = File.ReadAllLines(PathOfNames()).Select(static line => line.Split(':')).ToDictionary(static line => line[0], static line => line[1]);
        var lost = from record in saved
                   from name in record.Value.Split(' ').Except(known[record.Key].SelectMany(static names => names.Split(' ')).Append(""))
                   select $"{record.Key}{name}: a renamed one keeps its old name with SavedAs or JsonPropertyName; one that is gone leaves SavedRecords.txt";
        Assert.Empty(lost);
        var added = known.Where(record => !saved.TryGetValue(record.Key, out var names) || names != record.Single());
        Assert.True(!added.Any(), $"SavedRecords.txt lacks:\n{string.Join('\n', added.Select(static record => $"{record.Key}:{record.Single()}"))}");
    }

    /// <summary>The classes of all saved records: the type arguments with which methods of <see cref="Role"/> are called, and the account book.</summary>
    private static IEnumerable<Type> Records() =>
        GenericCalls(typeof(Role).Module).Where(static method => method.DeclaringType == typeof(Role))
            .SelectMany(static method => method.GetGenericArguments()).Append(typeof(AccountBook)).Distinct();

    private static IEnumerable<MethodBase> GenericCalls(Module module)
    {
        const int first = 0x2B000001;
        for (var token = first; ; token++)
        {
            MethodBase? method = null;
            try
            {
                method = module.ResolveMethod(token);
            }
            catch (ArgumentOutOfRangeException)
            {
                yield break;
            }
            catch (ArgumentException)
            {
                // The call has an open type parameter. Calls with the actual type are found elsewhere.
            }

            if (method is not null)
                yield return method;
        }
    }

    /// <summary>The saved names, without those within protocol messages.</summary>
    private static IEnumerable<string> NamesIn(Type type, string path) => SaveFile.Options.GetTypeInfo(type) switch
    {
        { Kind: JsonTypeInfoKind.Object } info when IsOwn(type) =>
            info.Properties.Where(static field => field is { Set: not null, IsExtensionData: false })
                .SelectMany(field => NamesIn(field.PropertyType, $"{path}.{field.Name}")),
        { Kind: JsonTypeInfoKind.Enumerable, ElementType: { } element } => NamesIn(element, path + "[]"),
        { Kind: JsonTypeInfoKind.Dictionary, ElementType: { } element, KeyType: { IsEnum: true } key } when IsOwn(key) =>
            Enum.GetNames(key).SelectMany(name => NamesIn(element, $"{path}.{name}")),
        { Kind: JsonTypeInfoKind.Dictionary, ElementType: { } element } => NamesIn(element, path + "{}"),
        _ => [path],
    };

    private static bool IsOwn(Type type) => type.Assembly != typeof(net.CSPkg).Assembly;

    private static string PathOfNames([CallerFilePath] string path = "") => Path.Combine(Path.GetDirectoryName(path)!, "SavedRecords.txt");
}
