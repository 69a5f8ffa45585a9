using Brambleworks.Actor;
using Tindra.Content.Models;

namespace Tindra.Content.Travelers;

/// <summary>Puts a traveler together: a body that moves, legs that find their way, and places where things hang.</summary>
internal static class TravelerBuilder
{
    /// <summary>Share of the picture's height below which the animation cannot be seen.</summary>
    private const float TooSmall = 0.012f;

    internal const float FarDetail = 0.25f;

    /// <param name="id">Of the traveler. Its row says how it moves.</param>
    public static SceneObject Build(int id)
    {
        var look = Cast.InWorld(id);
        var model = new BodyModel(TravelerModels.Mesh(look, dressed: false), TravelerBones.Skeleton);
        var far = new MeshModel(TravelerModels.Mesh(look, FarDetail));
        var clothes = new WornClothes(id, model, far);
        var actor = SpecialGuests.Of(id) ?? new BaseActor();
        actor.animationController = TravelerMachine.Animator(Way(id), id);
        // The animation shows up to the smallest size, so the two fine levels are one.
        actor.lodGroup = new DetailGroup(new DetailLevel(TooSmall, model), new DetailLevel(TooSmall, model), new DetailLevel(0, far));
        actor.pathFollower = new NavPathAI { targetViewOffset = new Vector3(0, 1.2f * look.Tall, 0) };
        actor.umbrellaTemplate = Assets.Load<AttachPart>("Prefabs/Tool/Umbrella");
        actor.footStepEffectTemplate = Assets.Load<DurableEffect>("Prefabs/Traveler/Effect/Step");
        actor.customPivot = AttachPivotType.RightHand;
        var body = new SceneObject("Body", model, actor.animationController, new ActorAnimationEventListener(), actor.lodGroup).Add(new SceneObject("Far", far));
        actor.body = body;
        actor.head = Hang(Socket.Head);
        actor.neck = Hang(Socket.Neck);
        actor.back = Hang(Socket.Back);
        actor.eye = Hang(Socket.Eyes);
        actor.leftHand = Hang(Socket.LeftHand);
        actor.rightHand = Hang(Socket.RightHand);
        actor.mouth = actor.eye;
        SpecialGuests.Complete(id, actor);
        var size = look.Tall * PlaceBuilder.ModelScale;
        return new SceneObject(
            look.Name,
            actor,
            actor.pathFollower,
            new PathRequester(),
            new CapsuleCollider { Center = new Vector3(0, size / 2, 0), Height = size },
            clothes,
            new RainDress(id, clothes, model.Mesh!.Bounds.Max.Y / PlaceBuilder.ModelScale),
            new Glances(id, model),
            new TurningSteps(model),
            new Thanks(id, model)).Add(body);

        // Things grow with the body, as if they were a part of it.
        SceneObject Hang(Socket socket)
        {
            var grown = new Vector3(look.Plump * look.Tall, look.Tall, look.Plump * look.Tall);
            return model.Hang(new SceneObject(socket.ToString()) { LocalScale = grown }, TravelerBones.Skeleton[TravelerBones.Of(socket)].Name, TravelerBones.Place(socket) * PlaceBuilder.ModelScale * grown);
        }
    }

    /// <summary>For screens: dressed as it arrives, and it only moves on the spot.</summary>
    /// <inheritdoc cref="Build"/>
    public static SceneObject BuildView(int id)
    {
        var animator = TravelerMachine.Animator(Way(id), id);
        return new SceneObject(
            Cast.All[id].Name, new BodyModel(TravelerModels.Mesh(Cast.All[id]), TravelerBones.Skeleton), animator, new PreviewActor { animator = animator, removeBehaviourAnimator = [animator] });
    }

    private static int Way(int id) => Array.Find(Host.Current.Own<TableShelf>().Rows<TravelerData>(), row => row.id == id)?.private_data_id ?? 1;
}
