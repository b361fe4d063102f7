package app.mirelbexa;

import java.io.IOException;
import java.nio.file.Files;
import java.nio.file.Path;

/** What a character looks like: the file of each face, by its number. */
interface Face {
    byte[] file(int number) throws IOException;

    static Face drawn(Path folder) { return number -> Files.readAllBytes(folder.resolve(number + ".png")); }

    /** From a drawn child's folder, or from the middle of a photo. */
    static Face of(Path place) throws IOException { return Files.isDirectory(place) ? drawn(place) : new FacePhoto(place).face(); }
}
