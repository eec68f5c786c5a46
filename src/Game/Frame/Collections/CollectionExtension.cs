namespace Velmora.Game.Frame;

public static class CollectionExtension
{
    /// <summary>
    /// Mixes the list in place. The last element is no partner for the others: lists of tiles have always been mixed like this.
    /// </summary>
    public static List<T> Shuffle<T>(this List<T> list)
    {
        for (var i = 0; i < list.Count && list.Count > 1; i++)
        {
            var other = Stage.Current.Random.Next(list.Count - 1);
            (list[i], list[other]) = (list[other], list[i]);
        }
        return list;
    }
}

public static class Extension
{
    /// <summary>The untyped data given to a form, as the type of the sample.</summary>
    public static T ChangeType<T>(this object data, T sample) => (T)data;
}
