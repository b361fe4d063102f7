package app.mirelbexa;

import java.awt.EventQueue;
import java.awt.Rectangle;
import java.io.IOException;
import java.nio.file.Path;
import java.util.Optional;

/** Shows what the camera sees, until the parent takes the picture. */
final class Mirror extends Question {
    private static final long serialVersionUID = 1;

    private boolean isTaken, isBlind;

    /** Empty when the parent cancels. Throws without a camera, and when it is unplugged. */
    static Optional<FacePhoto> ask(Path resources, Rectangle window, boolean isKorean) throws IOException {
        try (var camera = Camera.open(Camera.devices())) {
            var photo = new FacePhoto(camera.seen);
            var mirror = Question.ask(window, () -> new Mirror(resources, camera, photo, isKorean));
            if (mirror.isBlind) throw new IOException("the camera has gone");
            return mirror.isTaken ? Optional.of(photo) : Optional.empty();
        }
    }

    private Mirror(Path resources, Camera camera, FacePhoto photo, boolean isKorean) {
        super(resources);
        var ring = new FacePlacer.Ring(photo);
        lay(isKorean ? "여기를 보고 웃어요!" : "Look here and smile!", ring, isKorean, closing(new Plate(isKorean ? "찰칵!" : "Click!", ORANGE), () -> isTaken = true));
        var watching = new Thread(() -> {
            while (camera.look()) ring.repaint();
            EventQueue.invokeLater(this::goBlind);
        }, "camera");
        watching.setDaemon(true);
        watching.start();
    }

    private void goBlind() {
        isBlind = isShowing();   // else the answer has closed it, and the camera with it
        dispose();
    }
}
