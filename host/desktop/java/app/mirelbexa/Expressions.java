package app.mirelbexa;

import java.awt.BasicStroke;
import java.awt.Color;
import java.awt.Graphics2D;
import java.awt.Shape;
import java.awt.geom.Arc2D;
import java.awt.geom.Line2D;
import java.awt.geom.Path2D;
import java.awt.geom.RoundRectangle2D;
import java.util.List;
import java.util.function.Consumer;

/** A photo can't pull faces, so the face editor's four expressions are painted on it: a wink, a tongue, tears and sleep. */
final class Expressions {
    static final List<Consumer<Graphics2D>> ALL = List.of(Expressions::wink, Expressions::tongue, Expressions::tears, Expressions::sleep);

    private static final int MIDDLE = CharacterFiles.FACE_PIXELS / 2, EYES = 128, APART = 42, MOUTH = 192;
    private static final Color INK = new Color(0x33223f);

    private Expressions() {}

    private static void wink(Graphics2D pen) {
        var star = new Path2D.Double();
        star.moveTo(MIDDLE + APART, EYES - 48);
        for (int i = 1; i < 10; i++) {
            double far = i % 2 == 0 ? 48 : 27, turn = i * Math.PI / 5;
            star.lineTo(MIDDLE + APART + far * Math.sin(turn), EYES - far * Math.cos(turn));
        }
        star.closePath();
        sticker(pen, star, 0xffd23e);
        line(pen, new Arc2D.Double(MIDDLE + APART - 16, EYES - 10, 32, 28, 20, 140, Arc2D.OPEN), INK, 6);
    }

    private static void tongue(Graphics2D pen) {
        var tongue = new Path2D.Double();
        tongue.moveTo(MIDDLE - 24, MOUTH);
        tongue.curveTo(MIDDLE - 32, MOUTH + 64, MIDDLE + 32, MOUTH + 64, MIDDLE + 24, MOUTH);
        tongue.quadTo(MIDDLE, MOUTH + 8, MIDDLE - 24, MOUTH);
        sticker(pen, tongue, 0xff7d9c);
        line(pen, new Line2D.Double(MIDDLE, MOUTH + 10, MIDDLE, MOUTH + 30), new Color(0xe0527a), 4);
    }

    private static void tears(Graphics2D pen) {
        for (int side : new int[] {-1, 1})
            for (int i = 0; i < 2; i++) {
                int x = MIDDLE + side * (APART + 8 + 20 * i), top = EYES + 12 + 30 * i;
                var drop = new Path2D.Double();
                drop.moveTo(x, top);
                drop.curveTo(x - 38, top + 44, x + 38, top + 44, x, top);
                sticker(pen, drop, 0x7fcbff);
            }
    }

    private static void sleep(Graphics2D pen) {
        line(pen, new Line2D.Double(0, EYES, 2 * MIDDLE, EYES), new Color(0x8d68d6), 14);
        sticker(pen, new RoundRectangle2D.Double(MIDDLE - 88, EYES - 33, 176, 66, 66, 66), 0xc9a8ff);
        for (int side : new int[] {-1, 1}) line(pen, new Arc2D.Double(MIDDLE + side * APART - 20, EYES - 18, 40, 30, 200, 140, Arc2D.OPEN), INK, 6);
    }

    private static void sticker(Graphics2D pen, Shape shape, int colour) {
        line(pen, shape, Color.WHITE, 7);
        pen.setColor(new Color(colour));
        pen.fill(shape);
    }

    private static void line(Graphics2D pen, Shape shape, Color colour, float width) {
        pen.setColor(colour);
        pen.setStroke(new BasicStroke(width, BasicStroke.CAP_ROUND, BasicStroke.JOIN_ROUND));
        pen.draw(shape);
    }
}
