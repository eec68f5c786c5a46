namespace Velmora.Game.Puzzle;

/// <summary>What a prop looks like: on its button, and when it comes onto the board to do its work.</summary>
public sealed class PropPicture : Node
{
    public PropPicture(TotalItemType prop, float size)
    {
        Size = new(size, size);
        Add<Node>(prop switch
        {
            TotalItemType.Prop_Back => new SymbolPicture(Symbol.Undo, Skin.Blue, size * 0.95f),
            TotalItemType.Prop_ChangePos => new SymbolPicture(Symbol.Shuffle, Skin.Pink, size * 0.95f),
            TotalItemType.Prop_Absorb => new Sprite("Things[magnet]", size * 1.06f, size * 1.06f) { Rotation = 16 },
            _ => new Sprite("Sign[Crane]", size * 1.06f, size * 1.06f),
        });
    }
}
