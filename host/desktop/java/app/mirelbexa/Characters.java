package app.mirelbexa;

import java.io.IOException;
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
        keep(files);
    }

    void setVoice(int slot, int number, Sound voice) throws IOException { keep(Map.of(CharacterFiles.voice(slot, number), voice.wav())); }

    void setName(int slot, Sound... sounds) throws IOException {
        for (String theme : CharacterFiles.THEMES)
            for (int i = 0; i < sounds.length; i++) Disk.write(home.resolve(CharacterFiles.nameSound(theme, slot, i)), sounds[i].wav());
    }

    /** From the backup first: what the child has seen go never comes back. */
    void removeVoice(int slot, int number) throws IOException {
        for (Path folder : List.of(backup, home)) Files.deleteIfExists(folder.resolve(CharacterFiles.voice(slot, number)));
    }

    /** A child who is gone leaves no photo and no recording behind. */
    void remove(int slot) throws IOException {
        for (Path folder : List.of(home, backup))
            for (Path file : filesOf(slot, folder)) Files.delete(file);
    }

    /**
     * Brings the backup into a new home, once: later the home's faces are the newer ones, decorated by the child. Tells
     * how many characters came back.
     */
    int restore(int slots) throws IOException {
        for (Path folder : List.of(backup, home)) Disk.finishWriting(folder);
        Path done = home.resolve("backup-restored");
        if (Files.exists(done)) return 0;
        int found = 0;
        for (int slot = 0; slot < slots; slot++) {
            var files = filesOf(slot, backup);
            for (Path file : files) Disk.write(home.resolve(file.getFileName()), Files.readAllBytes(file));
            if (!files.isEmpty()) found++;
        }
        Disk.write(done, new byte[0]);
        return found;
    }

    /** What fails in one place leaves the other as it was. */
    private void keep(Map<String, byte[]> files) throws IOException { Disk.writeAll(List.of(backup, home), files); }

    private static List<Path> filesOf(int slot, Path folder) throws IOException {
        return Disk.list(folder, name -> CharacterFiles.isFace(name, slot) || CharacterFiles.isVoice(name, slot));
    }
}
