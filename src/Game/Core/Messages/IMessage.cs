/// <summary>A small record that tells everybody who subscribed to its code what has changed.</summary>
public interface IMessage
{
    eMESSAGE_CATE GetCate();

    eMESSAGE_CODE GetCode();
}
