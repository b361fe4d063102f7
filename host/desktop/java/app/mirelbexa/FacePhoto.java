package app.mirelbexa;

import java.awt.AlphaComposite;
import java.awt.Graphics2D;
import java.awt.Image;
import java.awt.RenderingHints;
import java.awt.geom.AffineTransform;
import java.awt.image.AffineTransformOp;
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

/** A photo, and the round part of it that is a character's face: at first the largest circle in its middle. */
final class FacePhoto {
    private static final int SIZE = CharacterFiles.FACE_PIXELS, SMALLEST = SIZE / 4;

    private final BufferedImage photo;
    private double x, y, width;   // of the face: its middle and its width, in the photo's pixels

    FacePhoto(Path file) throws IOException { this(upright(Files.readAllBytes(file))); }

    FacePhoto(BufferedImage photo) {
        this.photo = photo;
        x = photo.getWidth() / 2.0;
        y = photo.getHeight() / 2.0;
        width = shorterSide();
    }

    private int shorterSide() { return Math.min(photo.getWidth(), photo.getHeight()); }

    /** Moves the photo behind the face's ring, in widths of the ring. */
    void move(double right, double down) {
        x = within(width / 2, x - right * width, photo.getWidth() - width / 2);
        y = within(width / 2, y - down * width, photo.getHeight() - width / 2);
    }

    void enlarge(double times) {
        width = within(Math.min(SMALLEST, shorterSide()), width / times, shorterSide());
        move(0, 0);
    }

    private static double within(double least, double wanted, double most) { return Math.max(least, Math.min(wanted, most)); }

    /** So large that the face fills a square of this size. */
    void paint(Graphics2D pen, double size) {
        var place = AffineTransform.getScaleInstance(size / width, size / width);
        place.translate(width / 2 - x, width / 2 - y);
        pen.drawImage(photo, place, null);
    }

    /** Round, on a transparent square. */
    Face face() {
        Image square = photo.getSubimage((int) (x - width / 2), (int) (y - width / 2), (int) width, (int) width)
            .getScaledInstance(SIZE, SIZE, Image.SCALE_AREA_AVERAGING);
        var face = new BufferedImage(SIZE, SIZE, BufferedImage.TYPE_INT_ARGB);
        var pen = face.createGraphics();
        pen.setRenderingHint(RenderingHints.KEY_ANTIALIASING, RenderingHints.VALUE_ANTIALIAS_ON);
        pen.fillOval(1, 1, SIZE - 2, SIZE - 2);
        pen.setComposite(AlphaComposite.SrcIn);
        pen.drawImage(square, 0, 0, null);
        pen.dispose();
        return number -> file(face, number);
    }

    /** From FIRST_EXPRESSION on, each number has its expression painted on the face. */
    private static byte[] file(BufferedImage cut, int number) throws IOException {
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

    /** Subsampled as it is read: a small face has no use for all of a camera's pixels. */
    private static BufferedImage decode(byte[] file) throws IOException {
        var input = new MemoryCacheImageInputStream(new ByteArrayInputStream(file));
        var readers = ImageIO.getImageReaders(input);
        if (!readers.hasNext()) throw new IOException("that is no picture");
        ImageReader reader = readers.next();
        try {
            reader.setInput(input);
            int every = Math.max(1, Math.min(reader.getWidth(0), reader.getHeight(0)) / (8 * SIZE));
            var how = reader.getDefaultReadParam();
            how.setSourceSubsampling(every, every, 0, 0);
            return reader.read(0, how);
        } finally {
            reader.dispose();
        }
    }

    private static BufferedImage upright(byte[] file) throws IOException { return turned(decode(file), quarterTurns(file)); }

    private static BufferedImage turned(BufferedImage lying, int quarters) {
        if (quarters == 0) return lying;
        double right = (quarters == 1 ? lying.getHeight() : lying.getWidth()) / 2.0, down = (quarters == 3 ? lying.getWidth() : lying.getHeight()) / 2.0;
        return new AffineTransformOp(AffineTransform.getQuadrantRotateInstance(quarters, right, down), AffineTransformOp.TYPE_NEAREST_NEIGHBOR).filter(lying, null);
    }

    /** How many quarter turns clockwise put the photo upright. Phones store it as the sensor lay, and the turn in Exif. */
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
