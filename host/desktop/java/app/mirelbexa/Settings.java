package app.mirelbexa;

import java.io.IOException;
import java.io.UncheckedIOException;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.Locale;
import java.util.Optional;
import java.util.regex.Pattern;
import java.util.stream.Collectors;

/**
 * Settings from the environment: our own, which the README lists, and the desktop's. The fields are read before the window opens,
 * so they do without streams and lambdas, whose first use in a JVM is slow.
 */
final class Settings {
    private final Path user = path("HOME", Path.of(System.getProperty("user.home")));

    final Path resources = path("MIREL_BEXA_PACKAGE", Path.of("build/content/package"));
    final Path home = path("MIREL_BEXA_HOME", path("XDG_DATA_HOME", user.resolve(".local/share")).resolve("mirel-bexa"));
    final Optional<String> mail = text("MIREL_BEXA_MAIL");
    final Optional<String> face = text("MIREL_BEXA_FACE");
    final boolean isInWindow = text("MIREL_BEXA_WINDOW").isPresent();

    /** For what outlives the home: the device's id and the backup. */
    final Path kept = path("XDG_STATE_HOME", user.resolve(".local/state")).resolve("mirel-bexa");

    /** Of the user's session (ko_KR.UTF-8), also where that locale isn't installed. */
    final Locale locale = sessionLocale();

    private String service;

    /** The setting is an address, or a pipe: there a service that is still starting writes its address once it is ready. */
    synchronized String service() {
        if (service == null) service = address(saidService());
        return service;
    }

    private static String saidService() {
        String place = text("MIREL_BEXA_SERVICE").orElse("http://127.0.0.1:8080");
        return place.startsWith("/") ? heardOn(Path.of(place)) : place;
    }

    String content() {
        var said = text("MIREL_BEXA_CONTENT");
        return said.isPresent() ? address(said.get()) : service();
    }

    private static String heardOn(Path pipe) {
        String greeting = "listening on ";
        try (var said = Files.newBufferedReader(pipe)) {
            String first = said.readLine();
            if (first != null && first.startsWith(greeting)) return first.substring(greeting.length());
            throw new IllegalStateException("The service doesn't start:\n" + first + said.lines().map(line -> "\n" + line).collect(Collectors.joining()));
        } catch (IOException failure) {
            throw new UncheckedIOException(failure);
        }
    }

    private static Locale sessionLocale() {
        for (var name : new String[] {"LC_ALL", "LC_MESSAGES", "LANG"}) {
            String said = text(name).orElse("");
            int underline = said.indexOf('_');   // 2 or 3 letters before it, and 2 capitals behind it
            if (underline != 2 && underline != 3 || said.length() < underline + 3) continue;
            String language = said.substring(0, underline), country = said.substring(underline + 1, underline + 3);
            if (isBetween('a', 'z', language) && isBetween('A', 'Z', country)) return new Locale(language, country);
        }
        return Locale.US;
    }

    private static boolean isBetween(char first, char last, String letters) {
        for (char letter : letters.toCharArray()) if (letter < first || letter > last) return false;
        return true;
    }

    Path pictures() {
        try {
            var folders = Files.readString(path("XDG_CONFIG_HOME", user.resolve(".config")).resolve("user-dirs.dirs"));
            var line = Pattern.compile("(?m)^XDG_PICTURES_DIR=\"(?:\\$HOME/)?(.*)\"").matcher(folders);
            if (line.find()) return user.resolve(line.group(1));
        } catch (IOException | IllegalArgumentException untold) {
            // Then it has its usual name.
        }
        return user.resolve("Pictures");
    }

    private static Optional<String> text(String name) { return "".equals(System.getenv(name)) ? Optional.empty() : Optional.ofNullable(System.getenv(name)); }
    private static Path path(String name, Path otherwise) { return (text(name).isPresent() ? Path.of(text(name).get()) : otherwise).toAbsolutePath(); }

    /** A device's number goes over no open line. */
    private static String address(String root) {
        String address = root.endsWith("/") ? root : root + "/";
        if (address.startsWith("https://") || Network.isHere(address)) return address;
        throw new IllegalStateException("Another machine's service needs https, unlike " + root);
    }
}
