/*
 * Puts the clouds under one root, which the bounce scales as a whole.
 */
namespace Qel.Vo;

partial class CloudTilesGroup
{
    readonly SceneObject _cloudsRoot;
    readonly CloudsBounce _cloudsBounce;

    internal CloudTilesGroup() => Build(new SceneObject(null, [_cloudsRoot = new()]).With(_cloudsBounce = new(_cloudsRoot)));
}
