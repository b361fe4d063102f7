package app.mirelbexa;

import java.util.Optional;
import javax.sound.sampled.AudioSystem;
import javax.sound.sampled.LineUnavailableException;

/** Listens to the child for a moment: a high bell says "now", a low one "thank you". */
final class Microphone {
    private static final int RATE = 44100, SECONDS = 3, PIECE_BYTES = 2 * RATE / 50;

    private Microphone() {}

    /** What was said, which is empty when the child said nothing. None at all where there is no microphone. */
    static Optional<Sound> listen() throws InterruptedException {
        var format = Sound.format(RATE, 1);
        var bytes = new byte[2 * RATE * SECONDS];
        try (var line = AudioSystem.getTargetDataLine(format)) {
            line.open(format);
            Loudspeaker.play(Sound.chime(784), () -> true);
            line.start();
            line.flush();
            for (int at = 0; at < bytes.length; at += PIECE_BYTES) line.read(bytes, at, PIECE_BYTES);
        } catch (LineUnavailableException | IllegalArgumentException none) {
            return Optional.empty();
        }
        Loudspeaker.play(Sound.chime(523), () -> true);
        var heard = Sound.ofBytes(bytes, RATE, 1);
        // All zeros: nothing is plugged in. Any microphone has some noise.
        return heard.peak() == 0 ? Optional.empty() : Optional.of(heard.trimmed().levelled(1));
    }
}
