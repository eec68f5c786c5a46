/*
 * Carries the new language to subscribers once its font has arrived; Create fills a pooled object,
 * and Clear empties it before its next use.
 */
namespace Velmora.Game.Frame;

/// <summary>The texts and the font of another language are there.</summary>
public sealed class LanguageChangeEventArgs : GameEventArgs<LanguageChangeEventArgs>
{
    public Language NewLanguage { get; private set; }

    public object? UserData { get; private set; }

    public static LanguageChangeEventArgs Create(Language newLanguage, object? userData)
    {
        var args = Acquire();
        args.NewLanguage = newLanguage;
        args.UserData = userData;
        return args;
    }

    public override void Clear()
    {
        NewLanguage = Language.Unspecified;
        // An idle object in the pool would otherwise keep this one alive.
        UserData = null;
    }
}
