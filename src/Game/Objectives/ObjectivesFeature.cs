namespace Velmora.Game.Objectives;

/// <summary>Daily and all-time goals.</summary>
sealed class ObjectivesFeature : Feature
{
    public override void AddPictures() => ObjectivePainters.Register();
}
