package app.mirelbexa;

import java.awt.image.BufferedImage;
import java.awt.image.DataBufferByte;
import java.io.DataInputStream;
import java.io.IOException;
import java.nio.file.DirectoryStream;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.ArrayList;
import java.util.Collections;
import java.util.List;
import java.util.concurrent.CompletableFuture;
import java.util.concurrent.TimeUnit;

/** The computer's camera, read by ffmpeg. It shows a child as a mirror does. */
final class Camera implements AutoCloseable {
    private static final int WIDTH = 640, HEIGHT = 480, PATIENCE = 5;   // seconds
    private static final String MIRRORED = "scale=%1$d:%2$d:force_original_aspect_ratio=increase,crop=%1$d:%2$d,hflip".formatted(WIDTH, HEIGHT);

    /** What it sees: each picture takes the last one's place as a whole. */
    final BufferedImage seen = new BufferedImage(WIDTH, HEIGHT, BufferedImage.TYPE_3BYTE_BGR);

    private final Process program;
    private final DataInputStream pictures;
    private final byte[] next = new byte[3 * WIDTH * HEIGHT];

    private Camera(Path device) throws IOException {
        program = Outside.listenTo("ffmpeg", "-loglevel", "quiet", "-f", "v4l2", "-i", device.toString(), "-vf", MIRRORED, "-f", "rawvideo", "-pix_fmt", "bgr24", "-");
        pictures = new DataInputStream(program.getInputStream());
    }

    /** Many cameras have several devices, and only one of them sees. */
    static List<Path> devices() {
        var found = new ArrayList<Path>();
        try (DirectoryStream<Path> all = Files.newDirectoryStream(Path.of("/dev"), "video*")) {
            for (var one : all) if (Files.isReadable(one)) found.add(one);
        } catch (IOException none) {
            return List.of();
        }
        Collections.sort(found);
        return found;
    }

    /** Throws where none of the devices has a picture to give. Some neither give one nor end. */
    static Camera open(List<Path> devices) throws IOException {
        for (var device : devices) {
            var camera = new Camera(device);
            var late = CompletableFuture.runAsync(camera::close, CompletableFuture.delayedExecutor(PATIENCE, TimeUnit.SECONDS));
            boolean sees = camera.look();
            late.cancel(false);
            if (sees) return camera;
            camera.close();
        }
        throw new IOException("no camera sees anything");
    }

    /** Waits for the next picture. False once there is none. */
    boolean look() {
        try {
            pictures.readFully(next);
        } catch (IOException over) {
            return false;
        }
        System.arraycopy(next, 0, ((DataBufferByte) seen.getRaster().getDataBuffer()).getData(), 0, next.length);
        return true;
    }

    @Override public void close() { program.destroyForcibly(); }
}
