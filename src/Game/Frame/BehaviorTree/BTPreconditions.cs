/*
 * Tests named values in the tree's Database, read anew at each Check. Given to a node as its
 * precondition, Check is called from that node's Evaluate; as a child, it is called from Tick.
 */
namespace Velmora.Game.Frame;

/// <summary>A test before a node may run. As a node of its own it runs until the test passes.</summary>
public abstract class BTPrecondition : BTNode
{
    public abstract bool Check();

    public override BTResult Tick(float elapseSeconds, float realElapseSeconds) => Check() ? BTResult.Ended : BTResult.Running;
}

public sealed class BTPreconditionFloat(string dataToCheck, float rhs, BTPreconditionFloat.FloatFunction func) : BTPrecondition
{
    public enum FloatFunction { LessThan = 1, GreaterThan = 2, EqualTo = 3 }

    public override bool Check()
    {
        // A name that was never set reads as 0, so LessThan 5 passes. The value must be stored as
        // a float: a boxed int fails the cast.
        var value = Database.GetData<float>(dataToCheck);
        return func switch
        {
            FloatFunction.LessThan => value < rhs,
            FloatFunction.GreaterThan => value > rhs,
            FloatFunction.EqualTo => value == rhs,
            _ => false,
        };
    }
}

public sealed class BTPreconditionBool(string dataToCheck, bool rhs) : BTPrecondition
{
    /// <summary>
    /// A missing name reads as false and so passes when rhs is false.
    /// </summary>
    public override bool Check() => Database.GetData<bool>(dataToCheck) == rhs;
}

public sealed class BTPreconditionNull(string dataToCheck, BTPreconditionNull.NullFunction func) : BTPrecondition
{
    public enum NullFunction { NotNull = 1, Null = 2 }

    /// <summary>
    /// A missing name counts as null. With a value present and func Null, true is compared with
    /// false and the check fails.
    /// </summary>
    public override bool Check() => (Database.GetData<object>(dataToCheck) != null) == (func == NullFunction.NotNull);
}
