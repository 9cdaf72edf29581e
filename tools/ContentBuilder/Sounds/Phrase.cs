/*
 * Expands repeated groups in a queue of words, calling itself for each nested group; all levels
 * consume the same queue, so "a [ b c ]*2 d" becomes a b c b c d.
 */
using System.Globalization;

namespace ContentBuilder;

/// <summary>Plays what stands between "[" and "]*3" three times.</summary>
internal static class Phrase
{
    public static IEnumerable<string> Unfold(Queue<string> words)
    {
        var result = new List<string>();
        while (words.TryDequeue(out var word))
        {
            if (word == "[")
            {
                // The inner call has taken everything up to and including its "]*" when it
                // returns, so this loop goes on with the word after the group.
                result.AddRange(Unfold(words));
            }
            else if (word.StartsWith("]*", StringComparison.Ordinal))
            {
                return Enumerable.Repeat(result, int.Parse(word[2..], CultureInfo.InvariantCulture)).SelectMany(r => r);
            }
            else
            {
                result.Add(word);
            }
        }

        return result;
    }
}
