package app.mirelbexa;

import java.awt.event.MouseEvent;
import java.awt.event.MouseWheelEvent;
import java.io.IOException;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.Arrays;
import java.util.List;

/** Starts the real activity with the real core, and runs a library of the tests on the main thread: Guest tour|host-tests ... */
public final class Guest {
    private static native int visit(String[] words);

    public static void main(String[] words) {
        HostActivity.create();
        System.loadLibrary(words[0]);
        System.exit(visit(words));
    }

    // Called by the tests, through JNI.

    static boolean launch() { return HostActivity.launch(); }
    static boolean isMobile(String routes) { return Network.isMobile(List.of(routes.split("\n"))); }

    /** A parent turns the wheel so many notches, and drags the photo so many pixels to the right and down. */
    static void placeFace(String words) throws IOException {
        int[] hand = Arrays.stream(words.split(" ")).mapToInt(Integer::parseInt).toArray();
        Path photo = Path.of(System.getenv("MIREL_BEXA_FACE"));
        var placed = new FacePhoto(photo);
        var ring = new FacePlacer.Ring(placed);
        ring.setSize(ring.getPreferredSize());
        ring.dispatchEvent(new MouseWheelEvent(ring, MouseEvent.MOUSE_WHEEL, 0, 0, 0, 0, 0, false, MouseWheelEvent.WHEEL_UNIT_SCROLL, 1, hand[0]));
        ring.dispatchEvent(new MouseEvent(ring, MouseEvent.MOUSE_PRESSED, 0, 0, 0, 0, 1, false));
        ring.dispatchEvent(new MouseEvent(ring, MouseEvent.MOUSE_DRAGGED, 0, 0, hand[1], hand[2], 1, false));
        Files.write(photo.resolveSibling("face.png"), placed.face().file(0));
    }

    /** Through the first of these cameras that sees anything. Tells whether it goes on seeing. */
    static boolean takePhoto(String cameras) throws IOException {
        try (var camera = Camera.open(Arrays.stream(cameras.split(" ")).map(Path::of).toList())) {
            boolean goesOn = camera.look();
            Files.write(Path.of(System.getenv("MIREL_BEXA_FACE")).resolveSibling("face.png"), new FacePhoto(camera.seen).face().file(0));
            return goesOn;
        }
    }

    private static Object activity;

    /** Replaces the activity by an object without any of its methods, or by null, or puts it back. */
    static void replaceActivity(String by) {
        if (activity == null) activity = HostActivity.running;
        HostActivity.running = by.equals("itself") ? activity : by.equals("a stranger") ? new Object() : null;
    }

    /** Calls every callback many times, from many threads, though nobody waits for one. */
    static void answerUnasked() {
        Arrays.stream(new int[200]).parallel().forEach(i -> {
            HostActivity.nativeCppEndVideo();
            HostActivity.nativeCppGoogleTTSDone(1, 2);
            HostActivity.nativeCppSoundDuration(1, 2);
            HostActivity.nativeCppMakeFaceResult(true);
            HostActivity.nativeCppRecordVoiceResult(true);
            HostActivity.nativeCppResultBackup(1);
            HostActivity.nativeCppGetTokenInfo(null);
            HostActivity.nativeMessage("showPermission", "no JSON");
        });
    }
}
