package app.mirelbexa;

import java.awt.GridLayout;
import java.awt.Image;
import java.awt.Rectangle;
import java.io.IOException;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.Optional;
import javax.swing.ImageIcon;
import javax.swing.JButton;
import javax.swing.JPanel;

/** Asks what a character shall look like: as one of the package's drawn children, or as on a photo. */
final class FaceChooser extends Question {
    private static final long serialVersionUID = 1;
    private static final int FACE = 130;

    private transient Optional<Face> chosen = Optional.empty();
    private transient Source source = Source.DRAWN;

    private enum Source { DRAWN, CAMERA, FILE }

    /** Empty when the parent cancels. After a photo that can't be opened, it asks again. */
    static Optional<Face> ask(Settings settings, Rectangle window, int mood, boolean isKorean) {
        for (boolean isAnother = false;; isAnother = true) {
            var words = isAnother ? isKorean ? "사진을 가져오지 못했어요. 다른 얼굴로 할까요?" : "There is no photo to be had. Another face?"
                                  : isKorean ? "어떤 얼굴로 할까요?" : "Which face shall it be?";
            var chooser = Question.ask(window, () -> new FaceChooser(settings.resources, mood, isKorean, words));
            if (chooser.source == Source.DRAWN) return chooser.chosen;
            try {
                var photo = chooser.source == Source.CAMERA ? Mirror.ask(settings.resources, window, isKorean)
                                                            : photoOf(Outside.choosePicture(settings.pictures(), window, isKorean));
                return photo.isEmpty() ? Optional.empty() : FacePlacer.ask(settings.resources, window, photo.get(), isKorean);
            } catch (IOException | RuntimeException unreadable) {
                System.out.println("The host can't read a photo: " + unreadable);
            }
        }
    }

    private FaceChooser(Path resources, int mood, boolean isKorean, String words) {
        super(resources);
        var faces = new JPanel(new GridLayout(0, 3, GAP, GAP));
        faces.setOpaque(false);
        for (int i = 0; Files.isDirectory(resources.resolve("faces/" + i)); i++) faces.add(drawn(resources.resolve("faces/" + i), mood));
        var photos = new JPanel(new GridLayout(1, 0, GAP, GAP));
        photos.setOpaque(false);
        if (!Camera.devices().isEmpty()) photos.add(closing(new Plate(isKorean ? "사진 찍기" : "Take a photo", ORANGE), () -> source = Source.CAMERA));
        photos.add(closing(new Plate(isKorean ? "사진 고르기" : "Choose a photo", ORANGE), () -> source = Source.FILE));
        lay(words + (isKorean ? "\n사진은 이 컴퓨터에만 남아요." : "\nPhotos stay on this computer."), faces, isKorean, photos);
    }

    private static Optional<FacePhoto> photoOf(Optional<Path> file) throws IOException {
        return file.isPresent() ? Optional.of(new FacePhoto(file.get())) : Optional.empty();
    }

    private JButton drawn(Path child, int mood) {
        var picture = new ImageIcon(child.resolve(mood + ".png").toString()).getImage().getScaledInstance(FACE, FACE, Image.SCALE_SMOOTH);
        var button = closing(new JButton(new ImageIcon(picture)), () -> chosen = Optional.of(Face.drawn(child)));
        button.setBorder(null);
        button.setContentAreaFilled(false);
        return button;
    }
}
