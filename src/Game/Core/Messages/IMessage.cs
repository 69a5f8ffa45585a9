/// <summary>A small record that tells everybody who subscribed to its code what has changed.</summary>
public interface IMessage
{
    eMESSAGE_CODE GetCode();

    eMESSAGE_CATE GetCate() => (eMESSAGE_CATE)((int)GetCode() >> 16);
}
