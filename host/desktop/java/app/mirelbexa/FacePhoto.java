package app.mirelbexa;

import java.awt.AlphaComposite;
import java.awt.Image;
import java.awt.RenderingHints;
import java.awt.image.BufferedImage;
import java.io.ByteArrayInputStream;
import java.io.ByteArrayOutputStream;
import java.io.IOException;
import java.nio.ByteBuffer;
import java.nio.ByteOrder;
import java.nio.charset.StandardCharsets;
import java.nio.file.Files;
import java.nio.file.Path;
import javax.imageio.ImageIO;
import javax.imageio.ImageReader;
import javax.imageio.stream.MemoryCacheImageInputStream;

/** Cuts a character's face out of the middle of a photo: a disc on a clear square. */
final class FacePhoto {
    private static final int SIZE = CharacterFiles.FACE_PIXELS;

    private FacePhoto() {}

    static BufferedImage cut(Path photo) throws IOException {
        byte[] file = Files.readAllBytes(photo);
        BufferedImage whole = decode(file);
        int side = Math.min(whole.getWidth(), whole.getHeight());
        Image middle = whole.getSubimage((whole.getWidth() - side) / 2, (whole.getHeight() - side) / 2, side, side)
            .getScaledInstance(SIZE, SIZE, Image.SCALE_AREA_AVERAGING);

        var face = new BufferedImage(SIZE, SIZE, BufferedImage.TYPE_INT_ARGB);
        var pen = face.createGraphics();
        pen.setRenderingHint(RenderingHints.KEY_ANTIALIASING, RenderingHints.VALUE_ANTIALIAS_ON);
        pen.fillOval(1, 1, SIZE - 2, SIZE - 2);
        pen.setComposite(AlphaComposite.SrcIn);
        pen.rotate(quarterTurns(file) * Math.PI / 2, SIZE / 2.0, SIZE / 2.0);
        pen.drawImage(middle, 0, 0, null);
        pen.dispose();
        return face;
    }

    /** The bytes of the face's file; from the first expression's number on, with that one painted on it. */
    static byte[] file(BufferedImage cut, int number) throws IOException {
        var face = new BufferedImage(cut.getColorModel(), cut.copyData(null), false, null);
        if (number >= CharacterFiles.FIRST_EXPRESSION) {
            var pen = face.createGraphics();
            pen.setRenderingHint(RenderingHints.KEY_ANTIALIASING, RenderingHints.VALUE_ANTIALIAS_ON);
            pen.setComposite(AlphaComposite.SrcAtop);
            Expressions.ALL.get(number - CharacterFiles.FIRST_EXPRESSION).accept(pen);
            pen.dispose();
        }
        var png = new ByteArrayOutputStream();
        ImageIO.write(face, "png", png);
        png.write(CharacterFiles.FACE_OFFSET);
        return png.toByteArray();
    }

    /** Of a camera's many pixels, only as many as a face has use for. */
    private static BufferedImage decode(byte[] file) throws IOException {
        var input = new MemoryCacheImageInputStream(new ByteArrayInputStream(file));
        var readers = ImageIO.getImageReaders(input);
        if (!readers.hasNext()) throw new IOException("that is no picture");
        ImageReader reader = readers.next();
        try {
            reader.setInput(input);
            int every = Math.max(1, Math.min(reader.getWidth(0), reader.getHeight(0)) / (4 * SIZE));
            var how = reader.getDefaultReadParam();
            how.setSourceSubsampling(every, every, 0, 0);
            return reader.read(0, how);
        } finally {
            reader.dispose();
        }
    }

    /** A phone keeps a photo as its camera lay, and notes in Exif how to turn it upright: clockwise, so many times. */
    private static int quarterTurns(byte[] file) {
        final int orientationTag = 0x112, entryBytes = 12;
        int exif = new String(file, 0, Math.min(file.length, 1 << 16), StandardCharsets.ISO_8859_1).indexOf("Exif\0\0");
        if (exif < 0) return 0;
        try {
            var notes = ByteBuffer.wrap(file).position(exif + 6).slice();
            notes.order(notes.get(0) == 'I' ? ByteOrder.LITTLE_ENDIAN : ByteOrder.BIG_ENDIAN);
            int list = notes.getInt(4);
            for (int i = 0, entry = list + 2; i < notes.getShort(list); i++, entry += entryBytes)
                if (notes.getShort(entry) == orientationTag)
                    return switch (notes.getShort(entry + 8)) {
                        case 6, 7 -> 1;
                        case 3, 4 -> 2;
                        case 5, 8 -> 3;
                        default -> 0;
                    };
        } catch (IndexOutOfBoundsException torn) {
            // Then it stays as it is.
        }
        return 0;
    }
}
