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
    private static final int SIZE = CharacterFiles.FACE_PIXELS;

    private FacePhoto() {}

    static void write(Bitmap photo, File folder, int slot, int mood) throws IOException {
        Bitmap face = cut(photo);
        for (String name : CharacterFiles.faces(slot, mood))
            try (FileOutputStream out = new FileOutputStream(new File(folder, name))) {
                face.compress(Bitmap.CompressFormat.PNG, 100, out);
                out.write(CharacterFiles.FACE_OFFSET);
            }
    }

    static void remove(File folder, int slot) {
        File[] pictures = folder.listFiles((dir, name) -> CharacterFiles.isFace(name, slot));
        if (pictures != null) for (File picture : pictures) picture.delete();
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
