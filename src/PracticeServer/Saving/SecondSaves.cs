namespace PracticeServer;

/// <summary>Merges the extra save files ("save 2.json") of earlier versions into the main one.</summary>
internal static class SecondSaves
{
    /// <summary>Added to the name of a file that was merged.</summary>
    private const string c_joined = ".joined";

    public static string[] Find(string folder) => Directory.GetFiles(folder, "save ?.json");

    /// <summary>Adds the heroes of another save file. If an account already has a hero on a server, the new one moves to another server.</summary>
    public static void Join(AccountBook book, string file)
    {
        var (second, damage) = SaveReader.Read(File.ReadAllBytes(file), null);
        if (damage == SaveDamage.Lost)
            return;

        foreach (var account in second.Accounts.Where(static account => account.Roles.Count > 0))
        {
            var home = book.Accounts.Find(other => other.Name == account.Name) ?? book.Add(account.Name, account.Salt, account.Password);
            foreach (var (world, role) in account.Roles.ToArray())
                AddHero(book, home, world, role);
        }
    }

    /// <summary>Renames the file, so that it isn't read again.</summary>
    public static void PutAside(string file) => File.Move(file, file + c_joined, overwrite: true);

    private static void AddHero(AccountBook book, Account home, int world, Role role)
    {
        // One that doesn't run is the last choice, because the hero can't be played there.
        var others = Worlds.All.Select(static known => known.Id).OrderByDescending(Worlds.TakesNewcomers);
        var free = others.Prepend(world).FirstOrDefault(id => !home.Roles.ContainsKey(id));
        if (free == 0)
            return; // He stays in the file.

        role.Base.RoleID = ++book.LastRoleId;
        role.Base.WorldID = (ushort)free;
        home.Roles.Add(free, role);
    }
}
