using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>
/// After a level, what it brought to each activity hops onto that activity's entrance as a token. Entrances register theirs; they
/// fly by priority, and the map's step ends when every entrance has said that it has taken its token in.
/// </summary>
public sealed class EntranceFlyObjectManager
{
    const float Gap = 0.3f;

    readonly List<EntranceFlyObjectEvent> flyEvents = [];
    int finishedFlyCount;

    /// <summary>Holds the tokens while they are shown.</summary>
    Node? show;

    public static EntranceFlyObjectManager Instance => Stage.Current.Single<EntranceFlyObjectManager>();

    public int Count => flyEvents.Count;

    /// <param name="priority">Higher ones fly first; equal ones in the order they came.</param>
    /// <param name="startPos">From the entrance; the token starts on the side towards the middle of the screen.</param>
    /// <param name="endAction">
    /// The token has landed. It must lead to <see cref="EndEntranceFlyEvent"/>, at once or after a flourish.
    /// </param>
    public void RegisterEntranceFlyEvent(
        string spriteKey, int objectNum, int priority, Vector2 startPos, Vector2 endPos, Node targetEntance, Action? startAction,
        Action? endAction)
    {
        var place = show == null ? flyEvents.FindIndex(other => other.Priority < priority) : -1;
        flyEvents.Insert(
            place < 0 ? flyEvents.Count : place,
            new(spriteKey, objectNum, priority, startPos, endPos, targetEntance, startAction, endAction));
    }

    public void EndEntranceFlyEvent() => finishedFlyCount++;

    /// <summary>Ends the step EntranceFlyObjects when the last token is home.</summary>
    public void ShowEntranceFlyObjectsAnim()
    {
        if (show != null) return;
        if (flyEvents.Count == 0)
        {
            GameManager.Process.EndProcess(ProcessType.EntranceFlyObjects);
            return;
        }
        finishedFlyCount = 0;
        show = RewardManager.Instance.Layer.Add(new Node { Name = "Tokens", BlocksTaps = false });
        show.Run(FlyAll(show));
    }

    /// <summary>Drops every token, in flight or waiting.</summary>
    public void Clear()
    {
        flyEvents.Clear();
        show?.Destroy();
        show = null;
    }

    /// <summary>Tokens that are registered meanwhile fly behind the others.</summary>
    IEnumerator FlyAll(Node tokens)
    {
        for (var next = 0; finishedFlyCount < flyEvents.Count;)
        {
            if (next < flyEvents.Count) tokens.Run(Fly(tokens, flyEvents[next++]));
            yield return Wait.Seconds(next < flyEvents.Count ? Gap : 0);
        }
        Clear();
        GameManager.Process.EndProcess(ProcessType.EntranceFlyObjects);
    }

    IEnumerator Fly(Node tokens, EntranceFlyObjectEvent flight)
    {
        var entrance = flight.TargetEntance;
        if (!entrance.IsDestroyed) EngineUtility.InvokeSafely(flight.StartAction);
        if (entrance.ActiveInTree)
        {
            var token = tokens.Add(new NormalEntranceFlyObject(flight.SpriteKey, flight.ObjectNum));
            yield return token.ShowFlyToTargetAnim(entrance, flight.StartPos, flight.EndPos);
            token.Destroy();
        }
        var reported = finishedFlyCount;
        if (!entrance.IsDestroyed) EngineUtility.InvokeSafely(flight.EndAction);
        if (!entrance.ActiveInTree || flight.EndAction == null) finishedFlyCount = reported + 1; // nobody is there to report it later
    }

    sealed record EntranceFlyObjectEvent(
        string SpriteKey, int ObjectNum, int Priority, Vector2 StartPos, Vector2 EndPos, Node TargetEntance, Action? StartAction,
        Action? EndAction);
}
