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
import java.awt.Rectangle;
import java.awt.RenderingHints;
import java.awt.event.KeyEvent;
import java.io.IOException;
import java.nio.file.Path;
import java.util.concurrent.CompletableFuture;
import java.util.function.Supplier;
import javax.swing.BorderFactory;
import javax.swing.JButton;
import javax.swing.JComponent;
import javax.swing.JDialog;
import javax.swing.JLabel;
import javax.swing.JPanel;
import javax.swing.KeyStroke;

/** Asks a parent something, in the app's own letters and colours. Closing it cancels. */
abstract class Question extends JDialog {
    private static final long serialVersionUID = 1;
    private static final Color INK = new Color(0x4a3a5c), RED = new Color(0xff6b6b);
    static final Color PAPER = new Color(0xfffaf0), ORANGE = new Color(0xf2784b);
    static final int GAP = 18;
    private static final int SMALLEST_SCREEN = 480;

    private final Font font;

    /** In the middle of the app's window, and no higher. Returns once the parent has answered. */
    static <Kind extends Question> Kind ask(Rectangle window, Supplier<Kind> question) {
        return CompletableFuture.supplyAsync(() -> {
            Kind asked = question.get();
            asked.pack();
            asked.setSize(asked.getWidth(), Math.min(asked.getHeight(), Math.max(window.height, SMALLEST_SCREEN)));
            asked.setLocation((int) window.getCenterX() - asked.getWidth() / 2, (int) window.getCenterY() - asked.getHeight() / 2);
            Outside.showInFront(asked);
            return asked;
        }, EventQueue::invokeLater).join();
    }

    Question(Path resources) {
        super((Frame) null, "Mirel & Bexa", true);
        font = font(resources);
        setDefaultCloseOperation(DISPOSE_ON_CLOSE);
        setAlwaysOnTop(true);   // the app waits for the answer, and must not hide the question
        setResizable(false);
    }

    /** From the top: the question, what it is about, and the buttons to cancel and to answer. */
    final void lay(String words, JComponent shown, boolean isKorean, JComponent answer) {
        var title = new JPanel(new GridLayout(0, 1));
        title.setOpaque(false);
        for (String line : words.split("\n")) {
            var label = new JLabel(line, JLabel.CENTER);
            label.setFont(font);
            label.setForeground(INK);
            smooth(label);
            title.add(label);
        }
        var answers = new JPanel(new BorderLayout(GAP, GAP));
        answers.setOpaque(false);
        answers.add(closing(new Plate(isKorean ? "취소" : "Cancel", RED), () -> { }), BorderLayout.WEST);
        answers.add(answer);

        var page = new JPanel(new BorderLayout(GAP, GAP));
        page.setBackground(PAPER);
        page.setBorder(BorderFactory.createEmptyBorder(GAP, GAP, GAP, GAP));
        page.add(title, BorderLayout.NORTH);
        page.add(shown);
        page.add(answers, BorderLayout.SOUTH);
        page.registerKeyboardAction(key -> dispose(), KeyStroke.getKeyStroke(KeyEvent.VK_ESCAPE, 0), JComponent.WHEN_IN_FOCUSED_WINDOW);
        setContentPane(page);
    }

    final JButton closing(JButton button, Runnable choose) {
        return pressed(button, () -> {
            choose.run();
            dispose();
        });
    }

    static JButton pressed(JButton button, Runnable act) {
        button.setCursor(Cursor.getPredefinedCursor(Cursor.HAND_CURSOR));
        button.setFocusPainted(false);
        button.addActionListener(press -> act.run());
        return button;
    }

    /** A button as round as the app's own. */
    final class Plate extends JButton {
        private static final long serialVersionUID = 1;
        private static final int ROUND = 40, EDGE = 7;

        Plate(String text, Color colour) {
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
