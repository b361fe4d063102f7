package app.mirelbexa;

import java.awt.Dialog;
import java.awt.FileDialog;
import java.awt.Frame;
import java.awt.GraphicsEnvironment;
import java.awt.Rectangle;
import java.io.IOException;
import java.lang.ProcessBuilder.Redirect;
import java.net.URI;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.ArrayList;
import java.util.Arrays;
import java.util.List;
import java.util.Optional;
import javax.swing.Timer;

/** The other programs and windows of the desktop. */
final class Outside {
    private Outside() {}

    /** Addresses come from the service, too: only the web's are opened, never a file or a program. */
    static void openPage(URI address) throws IOException {
        if (!address.toString().matches("(?i)https?://.+")) throw new IOException(address + " is no page of the web");
        start("xdg-open", address.toASCIIString());
    }

    static void writeMail(String to) throws IOException { start("xdg-open", "mailto:" + to); }

    /** Over the app's window (left, top, width, height; null: the whole screen), until its end, a click or Esc. Tells whether it was shown. */
    static boolean showFilm(Path film, int[] window, boolean isHeard) throws IOException, InterruptedException {
        boolean hasScreen = System.getenv("DISPLAY") != null || System.getenv("WAYLAND_DISPLAY") != null;
        if (!hasScreen || !Files.isRegularFile(film)) return false;
        var words = new ArrayList<>(List.of("ffplay", "-loglevel", "quiet", "-autoexit", "-exitonmousedown", "-window_title", "Mirel & Bexa"));
        if (window == null) words.add("-fs");
        else words.addAll(List.of("-noborder", "-alwaysontop", "-left", "" + window[0], "-top", "" + window[1], "-x", "" + window[2], "-y", "" + window[3]));
        if (!isHeard) words.add("-an");
        words.add(film.toAbsolutePath().toString());
        return start(words.toArray(String[]::new)).waitFor() == 0;
    }

    /** A window's place in Java's coordinates, which are scaled as the desktop says, or else for a large screen. */
    static Rectangle inPoints(int[] window) {
        int large = 1000, screen = window[4];
        if (System.getenv("GDK_SCALE") == null && screen >= 2 * large) System.setProperty("sun.java2d.uiScale", "" + screen / large);
        double pixels = GraphicsEnvironment.getLocalGraphicsEnvironment().getDefaultScreenDevice().getDefaultConfiguration().getDefaultTransform().getScaleX();
        return new Rectangle((int) (window[0] / pixels), (int) (window[1] / pixels), (int) (window[2] / pixels), (int) (window[3] / pixels));
    }

    /** Empty when the parent cancels. */
    static Optional<Path> choosePicture(Path folder, Rectangle window, boolean isKorean) {
        var dialog = new FileDialog((Frame) null, isKorean ? "사진을 골라 주세요" : "Choose a photo");
        dialog.setLocation(window.getLocation());
        dialog.setDirectory(folder.toString());
        dialog.setFilenameFilter((in, name) -> name.matches("(?i).*\\.(jpe?g|png|gif|bmp)"));
        showInFront(dialog);
        return Arrays.stream(dialog.getFiles()).findFirst().map(file -> file.toPath());
    }

    /**
     * Returns when the dialog is closed. The app waits for it, and a click on the app's window would hide it. So it is raised again
     * every second, but only while the app has the keyboard: a parent may be typing elsewhere.
     */
    static void showInFront(Dialog dialog) {
        var raising = new Timer(1000, second -> {
            if (HostActivity.nativeHasKeys()) dialog.toFront();
        });
        try {
            raising.start();
            dialog.setVisible(true);
        } finally {
            raising.stop();
            dialog.dispose();
        }
    }

    /** A program that goes on writing until it is ended. */
    static Process listenTo(String... words) throws IOException { return new ProcessBuilder(words).redirectError(Redirect.DISCARD).start(); }

    /** What a program writes for this input. That must be short: until all of it is written, nobody reads the output. */
    static byte[] filter(byte[] input, String... words) throws IOException {
        var program = new ProcessBuilder(words).redirectError(Redirect.DISCARD).start();
        try (var in = program.getOutputStream()) {
            in.write(input);
        }
        try (var out = program.getInputStream()) {
            byte[] output = out.readAllBytes();
            if (program.onExit().join().exitValue() != 0) throw new IOException(words[0] + " has failed");
            return output;
        }
    }

    private static Process start(String... words) throws IOException {
        var program = new ProcessBuilder(words).redirectOutput(Redirect.DISCARD).redirectError(Redirect.DISCARD).start();
        program.getOutputStream().close();
        return program;
    }
}
