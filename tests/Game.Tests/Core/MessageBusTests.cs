/*
 * Fixes the order in which the message bus calls its handlers, since game code depends on it.
 * Messages sent through MessageSender arrive at once, and those posted with true wait for the next
 * step of the stage. The handlers write into _heard, and the tests compare that list with the
 * expected order. The last test needs no bus and checks the message types themselves.
 */
using Message;

namespace Tindra.Tests;

public sealed class MessageBusTests : IDisposable
{
    private readonly EmptyStage _stage = new();
    private readonly MessageManager _bus;
    private readonly List<string> _heard = [];

    public MessageBusTests() => _bus = _stage.Add(new MessageManager());

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_delivery_goes_on_with_the_handlers_it_began_with()
    {
        void Late(IMessage _) => _heard.Add("late");
        void Second(IMessage _) => _heard.Add("second");
        // Changes the subscriptions while a delivery is running. Second is still called in that
        // delivery although it was just removed, and Late is not called although it was just
        // added.
        void First(IMessage _)
        {
            _heard.Add("first");
            _bus.RemoveMessageEvent(eMESSAGE_CODE.ChangeGold, Second);
            _bus.AddMessageEvent(eMESSAGE_CODE.ChangeGold, Late);
        }

        _bus.AddMessageEvent(eMESSAGE_CODE.ChangeGold, First);
        _bus.AddMessageEvent(eMESSAGE_CODE.ChangeGold, Second);
        MessageSender.Instance.ChangeGold();
        Assert.Equal(["first", "second"], _heard);

        _heard.Clear();
        // First must go before the second delivery, or it would subscribe Late once more. What is
        // heard now shows that both changes made during the first delivery took effect.
        _bus.RemoveMessageEvent(eMESSAGE_CODE.ChangeGold, First);
        MessageSender.Instance.ChangeGold();
        Assert.Equal(["late"], _heard);
    }

    [Fact]
    public void A_message_inside_a_handler_is_delivered_first()
    {
        // The inner message is handled to its end before the outer one reaches its next handler,
        // so "gold 5" comes before "after".
        _bus.AddMessageEvent(eMESSAGE_CODE.ChangeGold, _ => MessageSender.Instance.UpdateGold(5));
        _bus.AddMessageEvent(eMESSAGE_CODE.ChangeGold, _ => _heard.Add("after"));
        _bus.AddMessageEvent(eMESSAGE_CODE.UpdateGold, message => _heard.Add($"gold {((UpdateGold)message).value}"));
        MessageSender.Instance.ChangeGold();
        Assert.Equal(["gold 5", "after"], _heard);
    }

    [Fact]
    public void Of_a_handler_that_subscribed_twice_the_later_subscription_goes()
    {
        void Twice(IMessage _) => _heard.Add("twice");
        _bus.AddMessageEvent(eMESSAGE_CODE.ChangeRuby, Twice);
        _bus.AddMessageEvent(eMESSAGE_CODE.ChangeRuby, _ => _heard.Add("between"));
        _bus.AddMessageEvent(eMESSAGE_CODE.ChangeRuby, Twice);
        // Removes the last of the two entries. Were it the first, the order would be "between",
        // "twice".
        _bus.RemoveMessageEvent(eMESSAGE_CODE.ChangeRuby, Twice);
        MessageSender.Instance.ChangeRuby();
        Assert.Equal(["twice", "between"], _heard);
    }

    [Fact]
    public void Waiting_messages_come_in_the_next_frame_by_category()
    {
        _bus.AddMessageEvent(eMESSAGE_CODE.ChangeGold, _ => _heard.Add("gold"));
        _bus.AddMessageEvent(eMESSAGE_CODE.DecoQuestClear, _ => _heard.Add("deco"));
        // Posts two more messages while the waiting ones are being delivered. The deco category
        // has not had its turn yet, so its message still comes in this frame. The gold category is
        // already done, so the new gold message waits for the next one.
        _bus.AddMessageEvent(eMESSAGE_CODE.MaterialChange, message =>
        {
            _heard.Add($"material {((MaterialChange)message).mId}");
            _bus.PostMessage(new ChangeGold(), true);
            _bus.PostMessage(new DecoQuestClear(), true);
        });
        _bus.PostMessage(new MaterialChange(1, 1), true);
        _bus.PostMessage(new ChangeGold(), true);
        Assert.Empty(_heard);

        _stage.Step();
        // The material message was posted first, but gold is heard first: the category decides,
        // not the order of posting.
        Assert.Equal(["gold", "material 1", "deco"], _heard);

        _stage.Step();
        Assert.Equal(["gold", "material 1", "deco", "gold"], _heard);
    }

    [Fact]
    public void Forgetting_all_drops_subscriptions_and_waiting_messages()
    {
        _bus.AddMessageEvent(eMESSAGE_CODE.ChangeGold, _ => _heard.Add("gold"));
        _bus.PostMessage(new ChangeGold(), true);
        _bus.RemoveAllEvent();
        // Subscribed after the clearing, so this handler would hear the old gold message if it
        // were still waiting. The direct message at the end shows that the bus goes on working.
        _bus.AddMessageEvent(eMESSAGE_CODE.ChangeGold, _ => _heard.Add("new"));
        _stage.Step();
        Assert.Empty(_heard);

        MessageSender.Instance.ChangeGold();
        Assert.Equal(["new"], _heard);
    }

    /// <summary>A record under a wrong code would be cast to another one by its receivers.</summary>
    [Fact]
    public void Every_record_is_called_like_its_code()
    {
        var records = typeof(IMessage).Assembly.GetTypes().Where(type => type.IsValueType && typeof(IMessage).IsAssignableFrom(type)).ToList();
        // Guards the loop below, which would pass without checking anything if the search found no
        // types.
        Assert.True(records.Count > 60);
        foreach (var record in records)
        {
            // Makes a record with default values, so GetCode and GetCate have to work without any
            // field being filled.
            var message = (IMessage)Activator.CreateInstance(record)!;
            // The order of the replacements matters: a name that starts with MailBoxMail first
            // becomes MailMail and only then Mail.
            Assert.Equal(record.Name.Replace("MailBox", "Mail").Replace("MailMail", "Mail"), message.GetCode().ToString());
            Assert.InRange(message.GetCate(), eMESSAGE_CATE.System, eMESSAGE_CATE.DecoObject);
        }
    }
}
