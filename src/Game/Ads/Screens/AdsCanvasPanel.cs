namespace Velmora.Game.Ads;

/// <summary>The curtain that falls before an advert and rises after it. It covers popups too, and takes every tap.</summary>
public sealed class AdsCanvasPanel : UIForm
{
    public const int AboveForms = 20_000;

    readonly TheatreCurtain curtain;

    public AdsCanvasPanel()
    {
        UIType = UIFormType.TopUI;
        SortOrder = AboveForms;
        TakesTaps = true;
        Children = [curtain = new TheatreCurtain()];
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        Active = true;
        Move(curtain, 0, 1);
        base.OnShow(showSuccessAction, userData);
    }

    /// <summary>The game is the player's again at once; the curtain that rises is only a picture.</summary>
    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        Active = false;
        Aim.Current.Uncover();
        var rising = Stage.Current.Root.Add(new TheatreCurtain { SortOrder = AboveForms });
        Move(rising, 1, 0).OnComplete(rising.Destroy);
        base.OnHide(hideSuccessAction, userData);
    }

    static Tween Move(TheatreCurtain curtain, float from, float to)
    {
        curtain.Fallen = from;
        return Tween.Value(from, to, TheatreCurtain.Seconds, share => curtain.Fallen = share).SetEase(Ease.Linear).SetUnscaled();
    }
}
