/*
 * Takes a place that offers an advert through two rounds: with the networks cut off its button
 * must still answer, and with adverts back it must pay once. AdvertPlaces.Start opens a game in
 * which the place is available, and Reach yields the button together with the condition that tells
 * whether the reward has come. Both rounds share that one game, so the first has to close what it
 * opened.
 */
using Velmora.Game.Ads;

namespace Velmora.Tests;

/// <summary>Every button that gives something for an advert, on its real screen.</summary>
public class AdvertButtonTests
{
    public static TheoryData<AdvertPlace> Places => [.. Enum.GetValues<AdvertPlace>()];

    static readonly TimeSpan LongerThanAnyPeriod = TimeSpan.FromDays(40);

    static AdsComponent Ads => GameManager.Ads;

    [Theory]
    [MemberData(nameof(Places))]
    public void WithoutItsAdvertItAnswersAndWithItItPaysThroughDoubleTapsAndTheEndOfItsPeriod(AdvertPlace place)
    {
        using var game = AdvertPlaces.Start(place);
        var driver = game.Driver;
        driver.FillAdverts();
        var (button, isPaid) = game.Reach(place);

        // the connection goes, and the advert that was loaded expires
        foreach (var network in ((HouseAdverts)Outside.Adverts).Networks) network.Script.Load = _ => LoadOutcome.Failure;
        // A failing network stops new loads alone, so what is already loaded has to be disposed of
        // as well.
        foreach (var slot in new[] { AdsType.Reward, AdsType.NativeReward }) Ads.Manager![slot]!.Dispose();
        var forms = GameManager.UI.GetAllLoadedUIForms();
        driver.Tap(button);
        driver.Advance(0.7f);
        var answer = GameManager.UI.GetAllLoadedUIForms().Except(forms).FirstOrDefault();
        Assert.True(answer != null || place == AdvertPlace.TreeBubble, "The button does nothing"); // which wobbles instead
        GameManager.UI.HideUIForm(answer);

        driver.FillAdverts();
        driver.Advance(1);
        for (var tap = 0; tap < 20; tap++) driver.Tap(button.ToCanvas(button.BoxCenter));
        driver.AdvanceUntil(() => driver.Stage.Root.Find<Performance>() != null, 2, "the advert");
        // Forty days pass while the advert still plays, so the reward has to survive the end of
        // the offer.
        driver.Stage.Clock.Skip(LongerThanAnyPeriod);
        driver.Advance(2);
        driver.Escape();
        driver.AdvanceUntil(isPaid, 15, "the reward");
        driver.Advance(2);
        // Twenty taps must count as a single show.
        Assert.Equal((1, false), (LevelGame.Reports("Reward_Ads_Show"), Ads.IsShowing));
        Expect.NoErrors(driver);
    }
}
