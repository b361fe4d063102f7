package app.mirelbexa;

import java.io.IOException;
import java.io.RandomAccessFile;
import java.nio.charset.StandardCharsets;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.HashMap;
import java.util.List;
import java.util.Map;

/**
 * The faces and sounds of the child's characters, among the app's own files. What can't be made again, photos and
 * recordings, also lies in a backup on this machine.
 */
record Characters(Path home, Path backup) {
    void setFace(int slot, int mood, Face face) throws IOException {
        Map<String, byte[]> files = new HashMap<>();
        for (var file : CharacterFiles.faces(slot, mood).entrySet()) files.put(file.getKey(), face.file(file.getValue()));
        forget(tinted(slot));   // first: if the app ends now, its stories don't show the old face
        keep(files);
    }

    void setVoice(int slot, int number, Sound voice) throws IOException { keep(Map.of(CharacterFiles.voice(slot, number), voice.wav())); }

    void setName(int slot, Sound... sounds) throws IOException {
        for (String theme : CharacterFiles.THEMES)
            for (int i = 0; i < sounds.length; i++) Disk.write(home.resolve(CharacterFiles.nameSound(theme, slot, i)), sounds[i].wav());
    }

    /** From the backup first: if the app ends in between, the next start must not restore the recording. */
    void removeVoice(int slot, int number) throws IOException {
        for (Path folder : List.of(backup, home)) Files.deleteIfExists(folder.resolve(CharacterFiles.voice(slot, number)));
    }

    /** A child who is gone leaves no photo, no recording and no name behind. */
    void remove(int slot) throws IOException {
        for (Path folder : List.of(backup, home)) forget(filesOf(slot, folder));
        for (String theme : CharacterFiles.THEMES)
            forget(Disk.list(home.resolve(theme), name -> name.startsWith("name" + slot + "_")));
    }

    /**
     * Brings the backup into a new home, and tells how many characters came back. Later the home's faces are the newer ones,
     * decorated by the child: then only what is lost or damaged comes back.
     */
    int restore(int slots) throws IOException {
        for (Path folder : List.of(backup, home)) Disk.finishWriting(folder);
        Path done = home.resolve("backup-restored");
        boolean isNewHome = !Files.exists(done);
        int found = 0;
        for (int slot = 0; slot < slots; slot++) {
            var files = filesOf(slot, backup).stream().filter(Characters::isWhole).toList();
            for (Path file : files) {
                Path own = home.resolve(file.getFileName());
                if (isNewHome || !isWhole(own)) Disk.write(own, Files.readAllBytes(file));
            }
            if (!tinted(slot).stream().allMatch(Characters::isWhole)) forget(tinted(slot));
            if (isNewHome && !files.isEmpty()) found++;
        }
        if (isNewHome) Disk.write(done, new byte[0]);
        return found;
    }

    /** After a power failure, a file may be cut short or empty. */
    private static boolean isWhole(Path path) {
        try (var file = new RandomAccessFile(path.toFile(), "r")) {
            var end = new byte[16];
            file.seek(file.length() - end.length);
            file.readFully(end);
            return !path.toString().endsWith(".png") || new String(end, StandardCharsets.ISO_8859_1).contains("IEND");
        } catch (IOException missing) {
            return false;
        }
    }

    /** In both places, or in neither. */
    private void keep(Map<String, byte[]> files) throws IOException { Disk.writeAll(List.of(backup, home), files); }

    private static void forget(List<Path> files) throws IOException {
        for (Path file : files) Files.delete(file);
    }

    private List<Path> tinted(int slot) throws IOException { return Disk.list(home, name -> CharacterFiles.isTinted(name, slot)); }

    private static List<Path> filesOf(int slot, Path folder) throws IOException {
        return Disk.list(folder, name -> CharacterFiles.isFace(name, slot) || CharacterFiles.isVoice(name, slot));
    }
}
