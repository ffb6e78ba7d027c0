/*
 * Steps an orbit camera by hand, without a stage, and reads where it ends up. The tests share one
 * set of limits and start from a camera that At has already glided to its target and brought to
 * rest.
 */
namespace Pitchwright.Game.Tests;

public class OrbitCameraTests
{
    private static readonly CameraSettings s_settings = new() { minDistance = 50, maxDistance = 300, defaultDistance = 100, defaultYAngle = 30, yMinLimit = 5 };

    [Theory]
    [InlineData(12)]
    [InlineData(144)]
    public void A_glide_takes_a_second_and_no_orders(int framesPerSecond)
    {
        var camera = At(Vector3.Zero);
        camera.GlideTo(new(200, 0, 0), s_settings);
        // Orders given during a glide must leave no trace: the camera still ends at yaw 0 with the
        // default pitch of 30 and distance of 100.
        camera.Turn(90, 10);
        camera.Zoom(2);
        var frames = 0;
        // At 12 steps a second the glide takes 12 steps, or 13 if the rounded twelfths add up to
        // just under one second.
        for (; camera.IsMoving; frames++)
            camera.Advance(1f / framesPerSecond);
        Assert.InRange(frames, framesPerSecond, framesPerSecond + 1);
        Assert.Equal((new Vector3(200, 0, 0), 0f, 30f, 100f), (camera.Target, camera.Yaw, camera.Pitch, camera.Distance));
    }

    [Fact]
    public void A_second_glide_starts_where_the_first_had_got_to()
    {
        var camera = At(Vector3.Zero);
        camera.GlideTo(new(200, 0, 0), s_settings);
        camera.Advance(0.5f);
        var eye = camera.Eye;
        camera.GlideTo(new(0, 0, 200), s_settings);
        camera.Advance(0.001f);
        Assert.True(Vector3.Distance(eye, camera.Eye) < 0.1f);
    }

    [Fact]
    public void It_keeps_its_limits_and_out_of_buildings()
    {
        var camera = At(Vector3.Zero);
        var tower = new Bounds(new(30, 0, -30), new(90, 60, 30));
        camera.Obstacles = [tower];
        camera.Turn(0, -200);
        camera.Zoom(0.01f);
        // 72 turns of 5 degrees make a full circle, which at distance 50 would cross the tower's
        // 30 to 90 on X.
        for (var i = 0; i < 72; i++)
        {
            camera.Turn(5, 0);
            camera.Arrive();
            Assert.True(camera.Eye.Y > Camera.Near && !tower.Contains(camera.Eye));
        }
        Assert.Equal((5f, 50f), (camera.Pitch, camera.Distance));
    }

    private static OrbitCamera At(Vector3 target)
    {
        var camera = new OrbitCamera();
        camera.GlideTo(target, s_settings);
        camera.Arrive();
        return camera;
    }
}
