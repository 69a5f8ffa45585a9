/// <summary>
/// The player's times after the computer's clock was ahead and is right again. Without this nothing would be paid for any time away, and whatever rests would go on resting,
/// until the old date comes once more.
/// </summary>
public partial class LocalUserInfo
{
    /// <summary>Seconds. A pause dates the save a minute ahead, and clocks are corrected a little all the time.</summary>
    private const double UsualLead = 300;

    internal void FollowClock(double now)
    {
        var played = User.lastUpdate;
        if (played <= now + UsualLead)
        {
            return;
        }

        Log.Warn($"The save is from the future ({GameTimer.Instance.ParserDateTime(played):u}): its times follow the clock");
        Happened(ref User.lastUpdate);
        Happened(ref User.firstLoginTime);
        Happened(ref User.offlineTreasureTime);
        Happened(ref User.lastSaveServerTime);
        Happened(ref Attendance.lastGetRewardTime);
        Begun(ref User.lastGiftGold);
        Ends(ref User.boostingEndTime);
        Ends(ref User.photoMissionCooltime);
        Landmark.LandmarkInventory.ForEach(landmark => Begun(ref landmark.time));
        Traveler.Travelers.ForEach(traveler => Begun(ref traveler.ctime));
        Craft.infoList.ForEach(slot => Begun(ref slot.data.craftStartTime));
        DecoMaking.infoList.ForEach(making => Begun(ref making.startTime));
        NewEvent.event1DataList.ForEach(raincoat => Begun(ref raincoat.adLastUpdate));
        NewEvent.event2DataList.ForEach(pot => Begun(ref pot.questLastUpdate));
        Shop.listAdsItem.ForEach(item => Ends(ref item.coolTime));
        Shop.listPeriodItem.ForEach(item => Ends(ref item.expiredTime));

        // Days stay as they are: as another date than today's, each begins a new one. Visits get their times from the server.
        SaveAllData();

        void Happened(ref double moment) => moment = Math.Min(moment, now);

        // What had passed when the game was last played has passed.
        void Begun(ref double moment) => moment = moment > now ? now - Math.Max(0, played - moment) : moment;

        // What was still to run when the game was last played runs on from now.
        void Ends(ref double moment) => moment = moment > now ? now + Math.Max(0, moment - played) : moment;
    }
}
