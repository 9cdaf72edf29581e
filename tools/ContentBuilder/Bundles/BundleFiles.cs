/*
 * Packs each planned bundle into one file and encrypts those that hold a secret file. Write plans
 * a job for each bundle, and Pack makes its bytes when the job runs. Two indexes follow: the names
 * of the encrypted bundles, and an empty list.
 */
using System.Text;
using System.Text.Json;
using ZorGame;

namespace ContentBuilder;

/// <summary>Writes the bundles. Those with files from the folders listed in EncipherDir are encrypted.</summary>
internal static class BundleFiles
{
    public static void Write(Package package)
    {
        var secret = Package.ReadLines("EncipherDir");
        var key = BundleKey.GetOrCreate(package.Build);
        var enciphered = new List<string>();
        var jobs = new List<Job>();
        foreach (var bundle in package.Bundles)
        {
            var file = AssetBundleUtil.GetAssetBundleFileName(bundle.Name);
            // One file whose path starts with a listed line is enough to encrypt the whole bundle.
            var isSecret = bundle.Files.Any(f => secret.Exists(f.StartsWith));
            if (isSecret)
                enciphered.Add(file);

            // A new key leaves the sources as they are, so its hash goes into the job's name to
            // tell the results apart.
            var name = isSecret ? $"{file} {AssetBundleUtil.Md5Sum(key)}" : file;
            string[] sources = [.. bundle.Files.Select(f => Path.Combine(package.Build.Root, f))];
            jobs.Add(new Job(name, sources, () => [(Package.BundleFolder + file, Pack(package, bundle, isSecret ? key : null))]));
        }

        package.Build.RunJobs("Packing bundles", jobs);
        package.WriteIndex("enc_list.bytes", JsonSerializer.Serialize(enciphered));
        package.WriteIndex("cab_list.bytes", "[]");
    }

    private static byte[] Pack(Package package, PlannedBundle bundle, string? key)
    {
        foreach (var same in bundle.Files.GroupBy(Path.GetFileName).Where(g => g.Count() > 1))
            package.Build.Report(same.First(), 1, $"{bundle.Name} has several files of this name, and assets are asked for by their names");

        // Encryption covers the finished bundle as a whole, with the UTF-8 bytes of the key.
        var bytes = BundleFile.Write(bundle.Files.Select(f => KeyValuePair.Create(f, package.Read(f))));
        return key is null ? bytes : FastXXTEA.DoxxV2(bytes, 0, bytes.Length, FastXXTEA.ToUInt32Array(Encoding.UTF8.GetBytes(key), false))!;
    }
}
