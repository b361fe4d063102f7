package app.mirelbexa;

import javax.sound.sampled.AudioSystem;
import javax.sound.sampled.LineUnavailableException;
import javax.sound.sampled.SourceDataLine;

/** Plays a sound to its end. Without a loudspeaker that takes just as long, so that a story keeps its pace. */
final class Loudspeaker {
    private static final int PIECES_A_SECOND = 50, PIECES_AHEAD = 5;

    /** Is asked before each piece, and may keep it waiting. */
    interface Gate {
        boolean mayGoOn() throws InterruptedException;
    }

    private Loudspeaker() {}

    /** Tells whether it was played to its end. */
    static boolean play(Sound sound, Gate gate) throws InterruptedException {
        byte[] bytes = sound.bytes();
        int piece = 2 * (sound.rate() / PIECES_A_SECOND);
        try (SourceDataLine line = open(sound, piece * PIECES_AHEAD)) {
            for (int at = 0; at < bytes.length; at += piece) {
                if (!gate.mayGoOn()) return false;
                if (line != null) line.write(bytes, at, Math.min(piece, bytes.length - at));
                else Thread.sleep(1000 / PIECES_A_SECOND);
            }
            if (line != null) line.drain();
            return true;
        }
    }

    private static SourceDataLine open(Sound sound, int bufferBytes) {
        try {
            var line = AudioSystem.getSourceDataLine(sound.format());
            line.open(sound.format(), bufferBytes);
            line.start();
            return line;
        } catch (LineUnavailableException | IllegalArgumentException none) {
            return null;
        }
    }
}
