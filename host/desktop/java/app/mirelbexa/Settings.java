package app.mirelbexa;

import java.io.IOException;
import java.io.UncheckedIOException;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.Locale;
import java.util.Optional;
import java.util.regex.Pattern;
import java.util.stream.Collectors;
import java.util.stream.Stream;

/** What the environment says: our own settings, which the README lists, and those of any desktop. */
final class Settings {
    private final Path user = path("HOME", Path.of(System.getProperty("user.home")));

    final Path resources = path("MIREL_BEXA_PACKAGE", Path.of("build/content/package"));
    final Path home = path("MIREL_BEXA_HOME", path("XDG_DATA_HOME", user.resolve(".local/share")).resolve("mirel-bexa"));
    final String mail = text("MIREL_BEXA_MAIL").orElse("parents@example.com");
    final Optional<Path> face = text("MIREL_BEXA_FACE").map(Path::of);

    /** For what outlives the home: the device's id and the backup. */
    final Path kept = path("XDG_STATE_HOME", user.resolve(".local/state")).resolve("mirel-bexa");
    final Path pictures = picturesFolder();

    /** As the user says it, ko_KR.UTF-8, also where that locale isn't installed. */
    final Locale locale = Stream.of("LC_ALL", "LC_MESSAGES", "LANG").flatMap(name -> text(name).stream())
        .filter(name -> name.matches("[a-z]{2,3}_[A-Z]{2}.*")).findFirst()
        .map(name -> Locale.forLanguageTag(name.replaceAll("[.@].*", "").replace('_', '-'))).orElse(Locale.US);

    private String service;

    /** One that starts beside the activity says where it is once it is ready, on a pipe that is named in place of an address. */
    synchronized String service() {
        if (service == null) service = address(text("MIREL_BEXA_SERVICE").map(place -> place.startsWith("/") ? heardOn(Path.of(place)) : place).orElse("http://127.0.0.1:8080"));
        return service;
    }

    String content() { return text("MIREL_BEXA_CONTENT").map(Settings::address).orElseGet(this::service); }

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

    private Path picturesFolder() {
        try {
            var folders = Files.readString(path("XDG_CONFIG_HOME", user.resolve(".config")).resolve("user-dirs.dirs"));
            var line = Pattern.compile("(?m)^XDG_PICTURES_DIR=\"(?:\\$HOME/)?(.*)\"").matcher(folders);
            if (line.find()) return user.resolve(line.group(1));
        } catch (IOException | IllegalArgumentException untold) {
            // Then it has its usual name.
        }
        return user.resolve("Pictures");
    }

    private static Optional<String> text(String name) { return Optional.ofNullable(System.getenv(name)).filter(value -> !value.isEmpty()); }
    private static Path path(String name, Path otherwise) { return text(name).map(Path::of).orElse(otherwise).toAbsolutePath(); }
    private static String address(String root) { return root.endsWith("/") ? root : root + "/"; }
}
