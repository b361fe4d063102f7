package app.mirelbexa;

import java.awt.Rectangle;
import java.awt.image.BufferedImage;
import java.io.IOException;
import java.nio.file.Path;
import java.util.Optional;

/** Shows what the camera sees, until the parent takes the picture. */
final class Mirror extends Question {
    private static final long serialVersionUID = 1;

    private transient BufferedImage taken;

    /** Empty when the parent cancels. */
    static Optional<FacePhoto> ask(Path resources, Rectangle window, boolean isKorean) throws IOException {
        try (var camera = Camera.open()) {
            return Optional.ofNullable(Question.ask(window, () -> new Mirror(resources, camera, isKorean)).taken).map(FacePhoto::new);
        }
    }

    private Mirror(Path resources, Camera camera, boolean isKorean) {
        super(resources);
        var ring = new FacePlacer.Ring(new FacePhoto(camera.seen));
        lay(isKorean ? "여기를 보고 웃어요!" : "Look here and smile!", ring, isKorean, closing(new Plate(isKorean ? "찰칵!" : "Click!", ORANGE), () -> taken = copy(camera.seen)));
        var watching = new Thread(() -> {
            while (camera.look()) ring.repaint();
        }, "camera");
        watching.setDaemon(true);
        watching.start();
    }

    private static BufferedImage copy(BufferedImage seen) {
        synchronized (seen) {
            return new BufferedImage(seen.getColorModel(), seen.copyData(null), false, null);
        }
    }
}
