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

    /** Empty when the parent cancels. Where there is no photo, it says why and asks again. */
    static Optional<Face> ask(Settings settings, Rectangle window, int mood, boolean isKorean) {
        return ask(settings, window, mood, isKorean, isKorean ? "어떤 얼굴로 할까요?" : "Which face shall it be?");
    }

    private static Optional<Face> ask(Settings settings, Rectangle window, int mood, boolean isKorean, String words) {
        var chooser = Question.ask(window, () -> new FaceChooser(settings.resources, mood, isKorean, words));
        if (chooser.source == Source.DRAWN) return chooser.chosen;
        boolean isTaken = chooser.source == Source.CAMERA;
        try {
            var photo = isTaken ? Mirror.ask(settings.resources, window, isKorean)
                                : photoOf(Outside.choosePicture(settings.pictures(), window, isKorean));
            return photo.isEmpty() ? Optional.empty() : FacePlacer.ask(settings.resources, window, photo.get(), isKorean);
        } catch (IOException | RuntimeException failure) {
            System.out.println("The host has no photo: " + failure.getClass().getSimpleName());   // whose message has the file's name
            return ask(settings, window, mood, isKorean,
                       isTaken ? isKorean ? "카메라에 아무것도 안 보여요. 다른 프로그램이 쓰고 있나요?" : "The camera shows nothing. Is another program using it?"
                               : isKorean ? "그 사진은 열 수 없어요. 다른 얼굴로 할까요?" : "That photo can't be opened. Another face?");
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
