package app.mirelbexa;

import java.io.ByteArrayInputStream;
import java.io.ByteArrayOutputStream;
import java.io.IOException;
import java.nio.ByteBuffer;
import java.nio.ByteOrder;
import java.nio.charset.StandardCharsets;
import java.nio.file.Files;
import java.nio.file.Path;
import java.text.Normalizer;
import java.time.Duration;
import java.util.Arrays;
import java.util.Locale;
import java.util.Map;
import java.util.stream.Collectors;
import javax.sound.sampled.AudioFileFormat;
import javax.sound.sampled.AudioFormat;
import javax.sound.sampled.AudioInputStream;
import javax.sound.sampled.AudioSystem;
import javax.sound.sampled.UnsupportedAudioFileException;

/** A few seconds of sound, in one channel. */
record Sound(short[] samples, int rate) {
    private static final int HEARD = 500;   // of 32767; what stays below is silence

    /** A WAV file, or an MP3, which the JDK can't read by itself. */
    static Sound read(Path file) throws IOException {
        boolean isMp3 = file.toString().endsWith(".mp3");
        return ofWav(isMp3 ? Outside.filter(new byte[0], "lame", "--quiet", "--decode", file.toAbsolutePath().toString(), "-")
                           : Files.readAllBytes(file));
    }

    /** espeak-ng's voices for names that the English narrator can't read. */
    private static final Map<String, String> VOICES = Map.of("CYRILLIC", "ru", "GREEK", "el", "ARABIC", "ar", "HEBREW", "he",
        "DEVANAGARI", "hi", "THAI", "th", "HAN", "cmn", "HIRAGANA", "ja", "KATAKANA", "ja");

    /** As the narrator has recorded it, if it is in this folder. Else a machine says it, in the language of its script or in English. */
    static Sound spoken(String text, Path recordings) throws IOException {
        if (text.isBlank()) return new Sound(new short[0], 22050);
        String name = text.replaceAll("[^\\p{L}\\p{N} '-]", "").strip().toLowerCase(Locale.ROOT);   // without its signs, however it was typed
        Path recording = recordings.resolve(name + ".mp3");
        if (Files.exists(recording)) return read(recording).trimmed();
        if (Names.isKorean(text)) return inVoice("ko", text).trimmed().levelled(1);
        var script = text.codePoints().filter(Character::isLetter).mapToObj(Character.UnicodeScript::of)
            .filter(one -> one != Character.UnicodeScript.LATIN).findFirst();
        return (script.isPresent() ? inVoice(VOICES.getOrDefault(script.get().name(), "en"), text) : inEnglish(text)).trimmed().levelled(1);
    }

    private static Sound inVoice(String language, String text) throws IOException {
        byte[] written = text.getBytes(StandardCharsets.UTF_8);
        return ofWav(Outside.filter(written, "espeak-ng", "-b", "1", "-v", language + "+f3", "-p", "66", "-s", "140", "--stdout"));
    }

    private static final double THROAT = 0.9;   // flite speaks faster and higher, then is slowed down: only the timbre gets deeper

    /** Those that Unicode doesn't take apart into a plain letter and a mark. */
    private static final Map<Character, String> LATIN_LETTERS =
        Map.of('ı', "i", 'ø', "o", 'ł', "l", 'ß', "ss", 'đ', "d", 'ð', "d", 'þ', "th", 'æ', "ae", 'œ', "oe");

    /** As flite can read it: Søren is Soren. */
    private static String inAscii(String text) {
        return Normalizer.normalize(text, Normalizer.Form.NFD).replace('\u2019', '\'').replaceAll("\\p{M}", "").chars()
            .mapToObj(one -> LATIN_LETTERS.getOrDefault(Character.toLowerCase((char) one), "" + (char) one)).collect(Collectors.joining())
            .replaceAll("[^ -~]", " ");
    }

    /** Like the games' narrator. flite can't write to a pipe. */
    private static Sound inEnglish(String text) throws IOException {
        String plain = inAscii(text).replace("Bexa", "Becksa").replace("Mirel", "Mirelle");
        Path file = Files.createTempFile("spoken", ".wav");
        try {
            Outside.filter(new byte[0], "flite", "-voice", "slt", "--setf", "duration_stretch=" + 1.15 * THROAT, "--setf",
                           "int_f0_target_mean=" + 220 / THROAT, "--setf", "int_f0_target_stddev=" + 55 / THROAT, "-t", plain, "-o", file.toString());
            return read(file).drawnOut(THROAT);
        } finally {
            Files.deleteIfExists(file);
        }
    }

    /** A soft bell. */
    static Sound chime(double hertz) {
        var samples = new short[6000];
        for (int i = 0; i < samples.length; i++)
            samples[i] = (short) (7000 * Math.sin(2 * Math.PI * hertz * i / 22050) * Math.min(1, i / 100.0) * Math.pow(1 - i / 6000.0, 2));
        return new Sound(samples, 22050);
    }

    static Sound ofBytes(byte[] bytes, int rate, int channels) {
        var all = ByteBuffer.wrap(bytes).order(ByteOrder.LITTLE_ENDIAN).asShortBuffer();
        var samples = new short[all.remaining() / channels];
        for (int i = 0; i < samples.length * channels; i++) samples[i / channels] += (short) (all.get(i) / channels);
        return new Sound(samples, rate);
    }

    private static Sound ofWav(byte[] wav) throws IOException {
        try (var stored = AudioSystem.getAudioInputStream(new ByteArrayInputStream(wav))) {
            int rate = (int) stored.getFormat().getSampleRate(), channels = stored.getFormat().getChannels();
            return ofBytes(AudioSystem.getAudioInputStream(format(rate, channels), stored).readAllBytes(), rate, channels);
        } catch (UnsupportedAudioFileException | IllegalArgumentException unknown) {
            throw new IOException("that is no sound", unknown);
        }
    }

    static AudioFormat format(int rate, int channels) { return new AudioFormat(rate, 16, channels, true, false); }
    AudioFormat format() { return format(rate, 1); }
    boolean isEmpty() { return samples.length == 0; }
    int milliseconds() { return (int) (1000L * samples.length / rate); }

    int peak() {
        int peak = 0;
        for (short sample : samples) peak = Math.max(peak, Math.abs(sample));
        return peak;
    }

    /** Resampled to this pace, and so lower in pitch. */
    private Sound drawnOut(double pace) throws IOException {
        try (var slow = new AudioInputStream(new ByteArrayInputStream(bytes()), format((int) (pace * rate), 1), samples.length)) {
            return ofBytes(AudioSystem.getAudioInputStream(format(), slow).readAllBytes(), rate, 1);
        }
    }

    /** Without the silence before and after it, but for a breath; empty when all is silence. */
    Sound trimmed() {
        int first = 0, last = samples.length, breath = rate / 20;
        while (first < last && Math.abs(samples[first]) < HEARD) first++;
        while (last > first && Math.abs(samples[last - 1]) < HEARD) last--;
        if (first == last) return new Sound(new short[0], rate);
        return new Sound(Arrays.copyOfRange(samples, Math.max(0, first - breath), Math.min(samples.length, last + breath)), rate);
    }

    /** The mean level (RMS) without the pauses. */
    private double strength() {
        int step = rate / 10;
        var powers = new double[samples.length / step + 1];
        for (int i = 0; i < samples.length; i++) powers[i / step] += (double) samples[i] * samples[i] / step;
        double loudest = Arrays.stream(powers).max().orElse(0);
        return Math.sqrt(Arrays.stream(powers).filter(power -> power > loudest / 16).average().orElse(0));
    }

    /** As loud as the app's own voices are at this volume, whoever speaks, and however far from the microphone. */
    Sound levelled(double volume) {
        double gain = Math.min(8, Math.min(volume * 5800 / Math.max(1, strength()), 32000.0 / Math.max(1, peak())));
        var level = new short[samples.length];
        for (int i = 0; i < level.length; i++) level[i] = (short) (samples[i] * gain);
        return new Sound(level, rate);
    }

    Sound after(Duration silence) {
        int wait = (int) (Math.max(0, silence.toMillis()) * rate / 1000);
        var all = new short[wait + samples.length];
        System.arraycopy(samples, 0, all, wait, samples.length);
        return new Sound(all, rate);
    }

    byte[] bytes() {
        var bytes = ByteBuffer.allocate(2 * samples.length).order(ByteOrder.LITTLE_ENDIAN);
        bytes.asShortBuffer().put(samples);
        return bytes.array();
    }

    byte[] wav() throws IOException {
        var file = new ByteArrayOutputStream();
        AudioSystem.write(new AudioInputStream(new ByteArrayInputStream(bytes()), format(), samples.length), AudioFileFormat.Type.WAVE, file);
        return file.toByteArray();
    }
}
