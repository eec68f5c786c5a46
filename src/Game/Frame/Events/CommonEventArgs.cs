/*
 * Carries a type and a loose array of values through the event queue. Nothing checks the array
 * against the type, so sender and listener must agree on its order and contents.
 */
namespace Velmora.Game.Frame;

/// <summary>The news that need no event class of their own.</summary>
public sealed class CommonEventArgs : GameEventArgs<CommonEventArgs>
{
    public CommonEventType Type { get; private set; }

    public object?[] UserDatas { get; private set; } = [];

    public static CommonEventArgs Create(CommonEventType type, params object?[] userDatas)
    {
        var args = Acquire();
        args.Type = type;
        args.UserDatas = userDatas;
        return args;
    }

    public override void Clear()
    {
        Type = CommonEventType.None;
        UserDatas = [];
    }
}
