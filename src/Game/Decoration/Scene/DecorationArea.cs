namespace Velmora.Game.Decoration;

/// <summary>A place of the story, alive: the land, its objects as far as they are restored, and two people who look on.</summary>
public sealed class DecorationArea : Node
{
    readonly DecorationObject[] decorationObjects;
    readonly Sprite? festive;

    /// <param name="typeOf">
    /// 0 for an object that still waits, 1 for a restored one, by its place from 0. By default as the player has them.
    /// </param>
    public DecorationArea(int areaId, Func<int, int>? typeOf = null)
    {
        AreaId = areaId;
        Name = DecorationModel.GetAreaNameById(areaId);
        KeepsSides = true;
        Size = new(Stage.CanvasWidth, SceneFrame.Height);
        typeOf ??= position => DecorationModel.Instance.GetTargetDecorationType(areaId, position);

        var (plan, script) = (AreaPlan.Of(areaId), AreaScript.Of(areaId));
        if (script.Objects.Length != DecorationModel.Instance.GetTargetAreaMaxDecorationCount(areaId))
            throw new InvalidDataException($"The table doesn't have the {script.Objects.Length} objects of area {areaId}.");
        // what lies on the land covers much of it: as one picture it is copied once behind all that moves
        var ground = Add(new Still { Size = Size, WaitsForRest = true, Children = [new Sprite(AreaPlan.LandKey(areaId)) { Name = "Land" }] });
        Sprite?[] lights = [.. script.Objects.Select(row => Lay(row.Piece.Light, ground))];
        festive = Lay(plan.Festive, ground);
        festive?.Name = "Festive";
        decorationObjects = [.. script.Objects.Select((row, i) => new DecorationObject(this, row, typeOf(i), lights[i]))];
        festive?.Active = IsWhole;
        foreach (var piece in plan.Pieces)
        {
            if (piece.PositionId > 0) Add(decorationObjects[piece.PositionId - 1]);
            else foreach (var picture in piece.Restored) Lay(picture, this);
        }
        // nobody is hidden: people stand before everything else
        Characters = [.. script.Characters.Where(row => !HasLeft(row)).Select(row => new ClickToPlayDialog(row, plan.LightOnPeople))];
        foreach (var character in Characters.OrderByDescending(one => one.Y)) Add(character);
        if (AreaAir.Of(plan.Air) is { } air) Add(air);

        static Sprite? Lay(AreaPicture? picture, Node where) => picture == null ? null : where.Add(MovingPart.Show(picture));
    }

    public int AreaId { get; }

    public IReadOnlyList<ClickToPlayDialog> Characters { get; }

    public IReadOnlyList<DecorationObject> Objects => decorationObjects;

    /// <summary>Agatha runs her farm until the others take her along to the sea, and from then on she is wherever she is needed.</summary>
    bool HasLeft(CharacterRow row) => row.Picture == "Agatha" && StoryProgress.NewestArea > AreaId;

    bool IsWhole => decorationObjects.All(one => one.IsRestored);

    /// <summary>Lets what can be restored now glow red, or nothing.</summary>
    public void ShowRestorable(bool isShown)
    {
        for (var i = 0; i < decorationObjects.Length; i++) decorationObjects[i].Glows = isShown && StoryProgress.CanRestore(AreaId, i);
    }

    /// <summary>What adorns the whole land comes with the last object restored, whichever that is.</summary>
    public void AdornIfWhole()
    {
        if (IsWhole && festive is { Active: false }) FadeIn(festive);
    }

    /// <summary>What changes the land comes slowly.</summary>
    public static void FadeIn(Sprite sprite)
    {
        const float seconds = 1.5f;
        (sprite.Active, sprite.Alpha) = (true, 0);
        sprite.FadeTo(1, seconds);
    }

    /// <summary>Fountains, fires and bees are only heard while the player works on the place.</summary>
    public void SetSoundsMuted(bool isMuted)
    {
        foreach (var sound in Descendants().OfType<AutoPlaySound>())
        {
            if (isMuted) sound.MuteSound();
            else sound.ResumeSound();
        }
    }

    /// <summary>Everybody who is alive hops.</summary>
    public void PlayCharacterAction()
    {
        foreach (var character in Characters) character.Hop();
        foreach (var one in decorationObjects) one.PlaySkeletonCharacterActiveAnim();
    }
}
