package app.mirelbexa;

import android.graphics.Bitmap;
import android.graphics.Canvas;
import android.graphics.Paint;
import android.graphics.Path;
import android.graphics.PointF;
import android.graphics.Rect;
import android.graphics.RectF;
import android.media.FaceDetector;

import java.io.File;
import java.io.FileOutputStream;
import java.io.IOException;

/** Cuts the face out of a photo and writes it as the pictures of a character: an oval on a clear square. */
final class FacePhoto {
    private static final int SIZE = 256, FACES = 5;

    /** The app reads the last byte of a face's file as how far the face is moved on its wearer; ours lie in the middle. */
    private static final int OFFSET = 0;

    private FacePhoto() {}

    /**
     * Face `index` is the smiling, happy, sad, angry or surprised one, each with a companion five numbers on. The first
     * photo stands for all of them, and for the four expressions that the face editor offers.
     */
    static void write(Bitmap photo, File folder, int slot, int index) throws IOException {
        Bitmap face = cut(photo);
        for (int i = index; i < (index == 0 ? FACES : index + 1); i++) {
            write(face, folder, "face" + slot + "_" + i);
            write(face, folder, "face" + slot + "_" + (i + FACES));
            write(face, folder, "origin_face" + slot + "_" + i);
        }
        for (int i = 10; index == 0 && i < 14; i++) {
            write(face, folder, "face" + slot + "_" + i);
            write(face, folder, "origin_face" + slot + "_" + i);
        }
    }

    static void remove(File folder, int slot) {
        File[] pictures = folder.listFiles((dir, name) -> name.matches("(origin_|[ybrg]_)?face" + slot + "_\\d+\\.png"));
        if (pictures != null) for (File picture : pictures) picture.delete();
    }

    private static void write(Bitmap face, File folder, String name) throws IOException {
        try (FileOutputStream out = new FileOutputStream(new File(folder, name + ".png"))) {
            face.compress(Bitmap.CompressFormat.PNG, 100, out);
            out.write(OFFSET);
        }
    }

    private static Bitmap cut(Bitmap photo) {
        Bitmap face = Bitmap.createBitmap(SIZE, SIZE, Bitmap.Config.ARGB_8888);
        Canvas canvas = new Canvas(face);
        Path oval = new Path();
        oval.addOval(new RectF(0.08f * SIZE, 0, 0.92f * SIZE, SIZE), Path.Direction.CW);
        canvas.clipPath(oval);
        canvas.drawBitmap(photo, find(photo), new Rect(0, 0, SIZE, SIZE), new Paint(Paint.FILTER_BITMAP_FLAG));
        return face;
    }

    /** The square around the face; where none is found, the middle of the photo. */
    private static Rect find(Bitmap photo) {
        Bitmap even = Bitmap.createBitmap(photo, 0, 0, photo.getWidth() & ~1, photo.getHeight());
        FaceDetector.Face[] faces = new FaceDetector.Face[1];
        float x = photo.getWidth() / 2f, y = photo.getHeight() / 2f, half = Math.min(x, y);
        if (new FaceDetector(even.getWidth(), even.getHeight(), 1)
                .findFaces(even.copy(Bitmap.Config.RGB_565, false), faces) > 0) {
            PointF eyes = new PointF();
            faces[0].getMidPoint(eyes);
            half = Math.min(half, 1.7f * faces[0].eyesDistance());
            x = Math.max(half, Math.min(eyes.x, photo.getWidth() - half));
            y = Math.max(half, Math.min(eyes.y + 0.35f * half, photo.getHeight() - half));
        }
        return new Rect((int) (x - half), (int) (y - half), (int) (x + half), (int) (y + half));
    }
}
