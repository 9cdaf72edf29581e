/*
 * Picks one of three jobs by the number and first words of the arguments: preparing update files
 * for a server, writing pages, or a full build with packing. The exit code is 0 on success, 1 when
 * a build or its packing reports problems, and 2 when no pattern fits.
 */
using ContentBuilder;

switch (args)
{
    case ["update", var package, var older, var server]:
        ServerFiles.Write(package, older, server);
        return 0;
    case ["pages", var root]:
        Pages.Write(root);
        return 0;
    case [var root, var output, var package]:
        // The studio may still be painting.
        using (var turn = Turn.Take(output))
        {
            var build = new Build(root, output);
            foreach (var step in Steps.All)
                step(build);

            // Packing starts only after a build without problems, since it reads what the steps
            // wrote to the output folder. The turn is held until packing has ended too.
            return build.Finish() && Steps.Pack(output, package) ? 0 : 1;
        }

    default:
        Console.Error.WriteLine("""
            usage: ContentBuilder <folder of the repository> <folder for what is built> <folder for what players get>
                   ContentBuilder pages <folder of the repository>
                   ContentBuilder update <folder of new bundles> <folder of older bundles> <folder for the web server>
            """);
        return 2;
}
