package app.mirelbexa;

import java.io.IOException;
import java.nio.charset.StandardCharsets;
import java.nio.file.FileAlreadyExistsException;
import java.nio.file.Files;
import java.nio.file.Path;
import java.nio.file.StandardCopyOption;
import java.nio.file.StandardOpenOption;
import java.util.HashMap;
import java.util.List;
import java.util.Map;
import java.util.UUID;
import java.util.function.Predicate;

/** Files, written so that nothing is lost. */
final class Disk {
    private Disk() {}

    /** Atomic, also when the power fails. Only this user can read the file. */
    static void write(Path file, byte[] bytes) throws IOException {
        Path unfinished = Files.createTempFile(Files.createDirectories(file.getParent()), ".", null);
        try {
            Files.move(Files.write(unfinished, bytes, StandardOpenOption.DSYNC), file, StandardCopyOption.ATOMIC_MOVE);
        } finally {
            Files.deleteIfExists(unfinished);
        }
    }

    private static final String COMING = ".coming", ARRIVED = ".arrived";

    /** All of them in all folders, or none: they take their places only when the last one is written. */
    static void writeAll(List<Path> folders, Map<String, byte[]> files) throws IOException {
        try {
            for (Path folder : folders) {
                finishWriting(folder);
                for (var file : files.entrySet()) write(folder.resolve(COMING).resolve(file.getKey()), file.getValue());
            }
            for (Path folder : folders) Files.move(folder.resolve(COMING), folder.resolve(ARRIVED), StandardCopyOption.ATOMIC_MOVE);
        } finally {   // also after a failure: what didn't fit must not go on filling the disk
            for (Path folder : folders) finishWriting(folder);
        }
    }

    /** Ends a `writeAll` that was interrupted: a complete set of files moves to its place, an incomplete one is deleted. */
    static void finishWriting(Path folder) throws IOException {
        for (Path file : list(folder.resolve(ARRIVED), name -> true))
            Files.move(file, folder.resolve(file.getFileName()), StandardCopyOption.ATOMIC_MOVE);
        for (Path unfinished : list(folder.resolve(COMING), name -> true)) Files.delete(unfinished);
        for (String done : List.of(ARRIVED, COMING)) Files.deleteIfExists(folder.resolve(done));
    }

    private static final Map<Path, String> unsaved = new HashMap<>();

    /** A random id that is made once and kept in the file; where that can't be written, until the app ends. */
    static synchronized String randomOnce(Path file) {
        try {
            if (!Files.exists(file) || Files.size(file) == 0) write(file, UUID.randomUUID().toString().getBytes(StandardCharsets.UTF_8));
            return Files.readString(file).strip();
        } catch (IOException refused) {
            System.out.println("The host can't keep " + file.getFileName() + ": " + refused);
            return unsaved.computeIfAbsent(file, unknown -> UUID.randomUUID().toString());
        }
    }

    /** Where the name is taken, the copy gets a number: photo-2.jpg. */
    static void copyBesideOthers(Path file, Path folder) throws IOException {
        String name = file.getFileName().toString();
        if (!Files.isRegularFile(file)) throw new IOException("there is no " + name);
        Files.createDirectories(folder);
        for (int number = 1;; number++)
            try {
                Files.copy(file, folder.resolve(number == 1 ? name : name.replaceFirst("(\\.[^.]*)?$", "-" + number + "$1")));
                return;
            } catch (FileAlreadyExistsException taken) {
                // Then the next number.
            }
    }

    static List<Path> list(Path folder, Predicate<String> isWanted) throws IOException {
        if (!Files.isDirectory(folder)) return List.of();
        try (var files = Files.list(folder)) {
            return files.filter(file -> isWanted.test(file.getFileName().toString())).toList();
        }
    }

    /** Also a folder that has yet to be made. */
    static boolean mayWrite(Path folder) { return Files.exists(folder) ? Files.isWritable(folder) : mayWrite(folder.getParent()); }
}
