package app.mirelbexa;

import java.awt.BorderLayout;
import java.awt.Color;
import java.awt.Cursor;
import java.awt.EventQueue;
import java.awt.Font;
import java.awt.FontFormatException;
import java.awt.Frame;
import java.awt.Graphics;
import java.awt.Graphics2D;
import java.awt.GridLayout;
import java.awt.Image;
import java.awt.RenderingHints;
import java.awt.event.KeyEvent;
import java.io.IOException;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.Optional;
import java.util.concurrent.CompletableFuture;
import javax.swing.BorderFactory;
import javax.swing.ImageIcon;
import javax.swing.JButton;
import javax.swing.JComponent;
import javax.swing.JDialog;
import javax.swing.JLabel;
import javax.swing.JPanel;
import javax.swing.KeyStroke;

/** Asks what a character shall look like: as one of the package's drawn children, or as on a photo. */
final class FaceChooser extends JDialog {
    private static final long serialVersionUID = 1;
    private static final Color PAPER = new Color(0xfffaf0), INK = new Color(0x4a3a5c), ORANGE = new Color(0xf2784b), RED = new Color(0xff6b6b);
    private static final int FACE = 140, GAP = 18;

    private transient Optional<Path> chosen = Optional.empty();
    private boolean wantsPhoto;

    /** A photo, or the folder of a drawn child; nothing when the parent thinks better of it. `isAnother`: the last photo can't be read. */
    static Optional<Path> ask(Settings settings, int mood, boolean isKorean, boolean isAnother) {
        var question = isAnother ? isKorean ? "그 사진은 열 수 없어요. 다른 얼굴로 할까요?" : "That photo can't be opened. Another face?"
                                 : isKorean ? "어떤 얼굴로 할까요?" : "Which face shall it be?";
        var chooser = CompletableFuture.supplyAsync(() -> new FaceChooser(settings.resources, mood, isKorean, question).answered(), EventQueue::invokeLater);
        return chooser.join().wantsPhoto ? Outside.choosePicture(settings.pictures(), isKorean) : chooser.join().chosen;
    }

    private FaceChooser(Path resources, int mood, boolean isKorean, String asked) {
        super((Frame) null, "Mirel & Bexa", true);
        var faces = new JPanel(new GridLayout(0, 3, GAP, GAP));
        faces.setOpaque(false);
        for (int i = 0; Files.isDirectory(resources.resolve("faces/" + i)); i++) faces.add(drawn(resources.resolve("faces/" + i), mood));

        var font = font(resources);
        var question = new JLabel(asked, JLabel.CENTER);
        question.setFont(font);
        question.setForeground(INK);
        smooth(question);
        var answers = new JPanel(new BorderLayout(GAP, GAP));
        answers.setOpaque(false);
        answers.add(closing(new Plate(isKorean ? "취소" : "Cancel", font, RED), () -> { }), BorderLayout.WEST);
        answers.add(closing(new Plate(isKorean ? "내 사진으로 할래요" : "A photo of my own", font, ORANGE), () -> wantsPhoto = true));

        var page = new JPanel(new BorderLayout(GAP, GAP));
        page.setBackground(PAPER);
        page.setBorder(BorderFactory.createEmptyBorder(GAP, GAP, GAP, GAP));
        page.add(question, BorderLayout.NORTH);
        page.add(faces);
        page.add(answers, BorderLayout.SOUTH);
        page.registerKeyboardAction(key -> dispose(), KeyStroke.getKeyStroke(KeyEvent.VK_ESCAPE, 0), JComponent.WHEN_IN_FOCUSED_WINDOW);
        setContentPane(page);
    }

    private FaceChooser answered() {
        setDefaultCloseOperation(DISPOSE_ON_CLOSE);
        setAlwaysOnTop(true);   // the app stands still meanwhile, and must not hide it
        setResizable(false);
        pack();
        setLocationRelativeTo(null);
        setVisible(true);
        return this;
    }

    private JButton drawn(Path child, int mood) {
        var picture = new ImageIcon(child.resolve(mood + ".png").toString()).getImage().getScaledInstance(FACE, FACE, Image.SCALE_SMOOTH);
        var button = closing(new JButton(new ImageIcon(picture)), () -> chosen = Optional.of(child));
        button.setBorder(null);
        button.setContentAreaFilled(false);
        return button;
    }

    private JButton closing(JButton button, Runnable choose) {
        button.setCursor(Cursor.getPredefinedCursor(Cursor.HAND_CURSOR));
        button.setFocusPainted(false);
        button.addActionListener(press -> {
            choose.run();
            dispose();
        });
        return button;
    }

    /** A button as round as the app's own. */
    private static final class Plate extends JButton {
        private static final long serialVersionUID = 1;
        private static final int ROUND = 40, EDGE = 7;

        Plate(String text, Font font, Color colour) {
            super(text);
            setFont(font);
            setForeground(Color.WHITE);
            setBackground(colour);
            setContentAreaFilled(false);
            smooth(this);
            setBorder(BorderFactory.createEmptyBorder(GAP - EDGE, 2 * GAP, GAP, 2 * GAP));
        }

        @Override protected void paintComponent(Graphics on) {
            var plate = (Graphics2D) on.create();
            plate.setRenderingHint(RenderingHints.KEY_ANTIALIASING, RenderingHints.VALUE_ANTIALIAS_ON);
            plate.setColor(getBackground().darker());
            plate.fillRoundRect(0, EDGE, getWidth(), getHeight() - EDGE, ROUND, ROUND);
            plate.setColor(getBackground());
            plate.fillRoundRect(0, 0, getWidth(), getHeight() - EDGE, ROUND, ROUND);
            plate.dispose();
            super.paintComponent(on);
        }
    }

    private static void smooth(JComponent text) {
        text.putClientProperty(RenderingHints.KEY_TEXT_ANTIALIASING, RenderingHints.VALUE_TEXT_ANTIALIAS_ON);
    }

    private static Font font(Path resources) {
        try {
            return Font.createFont(Font.TRUETYPE_FONT, resources.resolve("font/BMJUA_ttf.ttf").toFile()).deriveFont(28f);
        } catch (IOException | FontFormatException missing) {
            return new Font(Font.DIALOG, Font.BOLD, 28);
        }
    }
}
