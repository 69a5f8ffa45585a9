/*
 * Turns the action of a command into the animation trigger that starts it. _PlayAction calls Play
 * after the start callback has run and only if the command is still the current one. Play picks a
 * virtual method by the action, and that method hands its trigger to SetTrigger, which passes it
 * to the animator and remembers it in _actionTrigger. Nothing here waits for an action or ends it:
 * that is left to StepAction, the force methods and EndActionFromAnimation.
 */
namespace Brambleworks.Actor;

/// <summary>How each action begins. Some bodies do some of them in another way.</summary>
public partial class BaseActor
{
    /// <summary>
    /// An override should start its animation through SetTrigger too. DropActionTrigger can take
    /// back only what was remembered there, and only the latest one, so a trigger set on the
    /// animator directly could still fire after the action is over.
    /// </summary>
    protected virtual void _PlayGreeting() => SetTrigger(DefsAnimation.trigger_Greeting);

    protected virtual void _PlayWatering() => SetTrigger(DefsAnimation.trigger_Watering);

    protected virtual void _HoldUmbrella() => SetTrigger(DefsAnimation.trigger_Umbrella);

    protected virtual void _PlayNidNod() => SetTrigger(DefsAnimation.trigger_NidNod);

    protected virtual void _PlaySmelling() => SetTrigger(DefsAnimation.trigger_Smelling);

    protected virtual void _PlaySleeping() => SetTrigger(DefsAnimation.trigger_Sleeping);

    /// <summary>
    /// _PlayAction sets no _loopEnds for a jump, even if its command has a duration. StepAction
    /// therefore does not time it out, and the end has to come from elsewhere, such as a call of
    /// EndActionFromAnimation.
    /// </summary>
    protected virtual void _PlayJumping() => SetTrigger(DefsAnimation.trigger_Jumping);

    protected virtual void _PlayFishing() => SetTrigger(DefsAnimation.trigger_Fishing);

    protected virtual void _PlayHunting() => SetTrigger(DefsAnimation.trigger_Hunting);

    protected virtual void _PlayWarmingUp() => SetTrigger(DefsAnimation.trigger_WarmingUp);

    protected virtual void _PlayDiving() => SetTrigger(DefsAnimation.trigger_Diving);

    protected virtual void _PlaySwimming() => SetTrigger(DefsAnimation.trigger_Swimming);

    protected virtual void _PlayShaking() => SetTrigger(DefsAnimation.trigger_Shaking);

    protected virtual void _PlayEating() => SetTrigger(DefsAnimation.trigger_Eating);

    protected virtual void _PlayOrderDrink() => SetTrigger(DefsAnimation.trigger_OrderDrink);

    /// <summary>
    /// The trigger's constant is spelled differently from the action and the method, so a search
    /// for one spelling misses the other.
    /// </summary>
    protected virtual void _PlayDrinking() => SetTrigger(DefsAnimation.trigger_Driking);

    protected virtual void _PlayGiving() => SetTrigger(DefsAnimation.trigger_Giving);

    protected virtual void _PlaySplashingHand() => SetTrigger(DefsAnimation.trigger_SplashingHand);

    protected virtual void _PlaySplashingFoot() => SetTrigger(DefsAnimation.trigger_SplashingFoot);

    protected virtual void _PlayMeditating() => SetTrigger(DefsAnimation.trigger_Meditating);

    protected virtual void _PlayOrderLatern() => SetTrigger(DefsAnimation.trigger_OrderLantern);

    protected virtual void _PlayFlyingAway() => SetTrigger(DefsAnimation.trigger_FlyingAway);

    protected virtual void _PlayShoveling() => SetTrigger(DefsAnimation.trigger_Shoveling);

    protected virtual void _PlayCooking() => SetTrigger(DefsAnimation.trigger_Cooking);

    protected virtual void _PlayLighting() => SetTrigger(DefsAnimation.trigger_Lighting);

    protected virtual void _PlayGifting() => SetTrigger(DefsAnimation.trigger_Gifting);

    protected virtual void _PlayPlanting() => SetTrigger(DefsAnimation.trigger_Planting);

    protected virtual void _PlayWelcoming() => SetTrigger(DefsAnimation.trigger_Welcoming);

    protected virtual void _PlayCleaning() => SetTrigger(DefsAnimation.trigger_Cleaning);

    protected virtual void _PlaySliding() => SetTrigger(DefsAnimation.trigger_Sliding);

    protected virtual void _PlayObserving() => SetTrigger(DefsAnimation.trigger_Observing);

    protected virtual void _PlayTeatime() => SetTrigger(DefsAnimation.trigger_Teatime);

    protected virtual void _PlayDancing() => SetTrigger(DefsAnimation.trigger_Dancing);

    protected virtual void _PlayClapping() => SetTrigger(DefsAnimation.trigger_Clapping);

    protected virtual void _PlayCheering() => SetTrigger(DefsAnimation.trigger_Cheering);

    /// <summary>
    /// Start, flight and end are three actions with a trigger each. Nothing here leads from one to
    /// the next, so whoever wants the whole flight has to push a command for each, in that order.
    /// </summary>
    protected virtual void _PlayFlyingStart() => SetTrigger(DefsAnimation.trigger_FlyingStart);

    protected virtual void _PlayFlying() => SetTrigger(DefsAnimation.trigger_Flying);

    protected virtual void _PlaySurprise() => SetTrigger(DefsAnimation.trigger_Surprise);

    /// <summary>
    /// Belongs to the action Skilling; method, action and trigger do not share one name here.
    /// </summary>
    protected virtual void _PlaySkillAnimation() => SetTrigger(DefsAnimation.trigger_Skilling);

    protected virtual void _PlayWalkingLine() => SetTrigger(DefsAnimation.trigger_LineWalking);

    protected virtual void _PlayTrampolin() => SetTrigger(DefsAnimation.trigger_Trampoline);

    protected virtual void _PlayPlaying() => SetTrigger(DefsAnimation.trigger_Playing);

    protected virtual void _PlayFlyingEnd() => SetTrigger(DefsAnimation.trigger_FlyingEnd);

    protected virtual void _PlayWhealing() => SetTrigger(DefsAnimation.trigger_Whealing);

    protected virtual void _PlayStump() => SetTrigger(DefsAnimation.trigger_Stump);

    /// <summary>
    /// A new action needs its trigger, a method like these and a case in Play. Without the case it
    /// still runs through the queue, but no animation begins.
    /// </summary>
    protected virtual void _PlayLounge() => SetTrigger(DefsAnimation.trigger_Lounge);

    /// <summary>Doing nothing and finding something need no animation.</summary>
    private void Play(UpperBodyAction action)
    {
        // An action without a case sets no trigger, and _actionTrigger stays as it was. Idle is
        // one of these: with a duration, StepAction ends it when its time is up, because no
        // animation will report an end.
        switch (action)
        {
            // Say a greeting with a duration of 3 is pushed to an empty queue at game time 10. It
            // sets trigger_Greeting here, _loopEnds becomes 13, and from then on StepAction asks
            // the animation to leave its loop. The next command begins only with
            // EndActionFromAnimation.
            case UpperBodyAction.Greeting: _PlayGreeting(); break;
            case UpperBodyAction.Watering: _PlayWatering(); break;
            case UpperBodyAction.Umbrella: _HoldUmbrella(); break;
            case UpperBodyAction.NidNod: _PlayNidNod(); break;
            case UpperBodyAction.Smelling: _PlaySmelling(); break;
            // With a duration of 0 _loopEnds stays infinite, so this or another looping action
            // goes on until ForceEndLoop, ForceNextAction or the animation itself ends it.
            case UpperBodyAction.Sleeping: _PlaySleeping(); break;
            case UpperBodyAction.Jumping: _PlayJumping(); break;
            case UpperBodyAction.Fishing: _PlayFishing(); break;
            case UpperBodyAction.Hunting: _PlayHunting(); break;
            case UpperBodyAction.WarmingUp: _PlayWarmingUp(); break;
            case UpperBodyAction.Diving: _PlayDiving(); break;
            case UpperBodyAction.Swimming: _PlaySwimming(); break;
            case UpperBodyAction.Shaking: _PlayShaking(); break;
            case UpperBodyAction.Eating: _PlayEating(); break;
            case UpperBodyAction.OrderDrink: _PlayOrderDrink(); break;
            case UpperBodyAction.Drinking: _PlayDrinking(); break;
            case UpperBodyAction.Giving: _PlayGiving(); break;
            case UpperBodyAction.SplashingHand: _PlaySplashingHand(); break;
            case UpperBodyAction.SplashingFoot: _PlaySplashingFoot(); break;
            case UpperBodyAction.Meditating: _PlayMeditating(); break;
            case UpperBodyAction.OrderLantern: _PlayOrderLatern(); break;
            case UpperBodyAction.FlyingAway: _PlayFlyingAway(); break;
            case UpperBodyAction.Shoveling: _PlayShoveling(); break;
            case UpperBodyAction.Cooking: _PlayCooking(); break;
            case UpperBodyAction.Lighting: _PlayLighting(); break;
            case UpperBodyAction.Gifting: _PlayGifting(); break;
            case UpperBodyAction.Planting: _PlayPlanting(); break;
            case UpperBodyAction.Welcoming: _PlayWelcoming(); break;
            case UpperBodyAction.Cleaning: _PlayCleaning(); break;
            case UpperBodyAction.Sliding: _PlaySliding(); break;
            case UpperBodyAction.Observing: _PlayObserving(); break;
            case UpperBodyAction.Teatime: _PlayTeatime(); break;
            case UpperBodyAction.Dancing: _PlayDancing(); break;
            case UpperBodyAction.Clapping: _PlayClapping(); break;
            case UpperBodyAction.Cheering: _PlayCheering(); break;
            case UpperBodyAction.FlyingStart: _PlayFlyingStart(); break;
            case UpperBodyAction.Flying: _PlayFlying(); break;
            case UpperBodyAction.Surprise: _PlaySurprise(); break;
            case UpperBodyAction.Skilling: _PlaySkillAnimation(); break;
            case UpperBodyAction.LineWalking: _PlayWalkingLine(); break;
            case UpperBodyAction.Trampoline: _PlayTrampolin(); break;
            case UpperBodyAction.Playing: _PlayPlaying(); break;
            case UpperBodyAction.FlyingEnd: _PlayFlyingEnd(); break;
            case UpperBodyAction.Whealing: _PlayWhealing(); break;
            case UpperBodyAction.Stump: _PlayStump(); break;
            case UpperBodyAction.Lounge: _PlayLounge(); break;
        }
    }
}
