/*
 * Names easing curves by fixed numbers; renumbering a member would give scenes that store the old
 * number another curve.
 */
namespace Brambleworks;

/// <summary>Ways to speed up and slow down. The numbers are stored in scenes.</summary>
public enum EaseType
{
    easeInQuad = 0,
    easeOutQuad = 1,
    easeInOutQuad = 2,
    easeInCubic = 3,
    easeOutCubic = 4,
    easeInOutCubic = 5,
    easeInQuart = 6,
    easeOutQuart = 7,
    easeInOutQuart = 8,
    easeInQuint = 9,
    easeOutQuint = 10,
    easeInOutQuint = 11,
    easeInSine = 12,
    easeOutSine = 13,
    easeInOutSine = 14,
    easeInExpo = 15,
    easeOutExpo = 16,
    easeInOutExpo = 17,
    easeInCirc = 18,
    easeOutCirc = 19,
    easeInOutCirc = 20,
    easeInBack = 21,
    easeOutBack = 22,
    easeInOutBack = 23,
    easeInElastic = 24,
    easeOutElastic = 25,
    easeInOutElastic = 26,
    /// <summary>
    /// Stands outside the in, out, in-out triples: below it, 7 / 3 = 2 gives Quart and 7 % 3 = 1
    /// gives out.
    /// </summary>
    Linear = 27,
}
