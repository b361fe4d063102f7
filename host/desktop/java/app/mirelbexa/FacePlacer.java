package app.mirelbexa;

import java.awt.BasicStroke;
import java.awt.BorderLayout;
import java.awt.Color;
import java.awt.Cursor;
import java.awt.Dimension;
import java.awt.Graphics;
import java.awt.Graphics2D;
import java.awt.Point;
import java.awt.Rectangle;
import java.awt.RenderingHints;
import java.awt.Shape;
import java.awt.event.MouseAdapter;
import java.awt.event.MouseEvent;
import java.awt.event.MouseWheelEvent;
import java.awt.geom.Area;
import java.awt.geom.Ellipse2D;
import java.awt.geom.RoundRectangle2D;
import java.nio.file.Path;
import java.util.Optional;
import javax.swing.BorderFactory;
import javax.swing.JButton;
import javax.swing.JComponent;
import javax.swing.JPanel;

/** Lets a parent fit the face of a photo into a ring. */
final class FacePlacer extends Question {
    private static final long serialVersionUID = 1;
    private static final Color LILAC = new Color(0x9b7fd4);
    private static final double STEP = 1.25;

    private boolean isPlaced;

    /** Empty when the parent cancels. */
    static Optional<Face> ask(Path resources, Rectangle window, FacePhoto photo, boolean isKorean) {
        return Question.ask(window, () -> new FacePlacer(resources, photo, isKorean)).isPlaced ? Optional.of(photo.face()) : Optional.empty();
    }

    private FacePlacer(Path resources, FacePhoto photo, boolean isKorean) {
        super(resources);
        var ring = new Ring(photo);
        var corners = new JPanel(new BorderLayout());
        corners.setOpaque(false);
        corners.setBorder(BorderFactory.createEmptyBorder(0, GAP / 2, GAP / 2, GAP / 2));
        corners.add(sizing("-", () -> ring.enlarge(1 / STEP)), BorderLayout.WEST);
        corners.add(sizing("+", () -> ring.enlarge(STEP)), BorderLayout.EAST);
        ring.setLayout(new BorderLayout());
        ring.add(corners, BorderLayout.SOUTH);
        lay(isKorean ? "얼굴을 동그라미에 맞춰 주세요" : "Move the face into the ring", ring, isKorean,
            closing(new Plate(isKorean ? "다 됐어요" : "Done", ORANGE), () -> isPlaced = true));
    }

    private JButton sizing(String sign, Runnable act) {
        var button = pressed(new Plate(sign, LILAC), act);
        button.setFont(button.getFont().deriveFont(40f));
        button.setPreferredSize(new Dimension(64, 64));
        button.setBorder(BorderFactory.createEmptyBorder(8, 0, 0, 0));
        return button;
    }

    /** The photo, which follows the mouse and grows with the wheel; what lies outside the ring is pale. */
    static final class Ring extends JComponent {
        private static final long serialVersionUID = 1;
        private static final int FACE = 400, ROUND = 40;
        private static final Color BESIDE = new Color(0xe9dff5), PALE = new Color(0xb8fffaf0, true);

        private final transient FacePhoto photo;

        Ring(FacePhoto photo) {
            this.photo = photo;
            setPreferredSize(new Dimension(FACE * 4 / 3, FACE));
            setCursor(Cursor.getPredefinedCursor(Cursor.MOVE_CURSOR));
            var hand = new MouseAdapter() {
                private Point last;

                @Override public void mousePressed(MouseEvent press) { last = press.getPoint(); }

                @Override public void mouseDragged(MouseEvent drag) {
                    photo.move((drag.getX() - last.x) / (double) getHeight(), (drag.getY() - last.y) / (double) getHeight());
                    last = drag.getPoint();
                    repaint();
                }

                @Override public void mouseWheelMoved(MouseWheelEvent turn) { enlarge(Math.pow(1.1, -turn.getPreciseWheelRotation())); }
            };
            addMouseListener(hand);
            addMouseMotionListener(hand);
            addMouseWheelListener(hand);
        }

        void enlarge(double times) {
            photo.enlarge(times);
            repaint();
        }

        @Override protected void paintComponent(Graphics on) {
            var pen = (Graphics2D) on.create();
            pen.setRenderingHint(RenderingHints.KEY_ANTIALIASING, RenderingHints.VALUE_ANTIALIAS_ON);
            pen.setRenderingHint(RenderingHints.KEY_INTERPOLATION, RenderingHints.VALUE_INTERPOLATION_BILINEAR);
            int face = getHeight();
            var ring = new Ellipse2D.Double((getWidth() - face) / 2, 0, face, face);
            pen.setColor(BESIDE);
            pen.fillRect(0, 0, getWidth(), face);
            pen.translate(ring.x, 0);
            photo.paint(pen, face);
            pen.translate(-ring.x, 0);
            cover(pen, ring, PALE);
            cover(pen, new RoundRectangle2D.Double(0, 0, getWidth(), face, ROUND, ROUND), PAPER);
            pen.setColor(Color.WHITE);
            pen.setStroke(new BasicStroke(6));
            pen.draw(ring);
            pen.dispose();
        }

        /** Paints over all but `free`. */
        private void cover(Graphics2D pen, Shape free, Color colour) {
            var rest = new Area(new Rectangle(getSize()));
            rest.subtract(new Area(free));
            pen.setColor(colour);
            pen.fill(rest);
        }
    }
}
