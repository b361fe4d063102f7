package app.mirelbexa;

import android.media.AudioFormat;
import android.media.AudioRecord;
import android.media.MediaRecorder;

import java.io.File;
import java.io.FileOutputStream;
import java.io.IOException;
import java.nio.ByteBuffer;
import java.nio.ByteOrder;
import java.util.function.Consumer;

/** Records a few seconds of a child's voice into a WAV file, on a thread of its own. */
final class VoiceRecorder extends Thread {
    private static final int RATE = 44100, SECONDS = 3, HEADER = 44;

    private final File file;
    private final Consumer<Boolean> done;
    private volatile boolean isEnding;

    VoiceRecorder(File file, Consumer<Boolean> done) {
        this.file = file;
        this.done = done;
    }

    /** Ends the recording early; what was said so far is kept. */
    void end() {
        isEnding = true;
    }

    @Override public void run() {
        boolean isRecorded = false;
        try {
            isRecorded = record();
        } catch (IOException | RuntimeException noMicrophone) {
            // Without the parents' leave, or while another app listens, there is nothing to record.
        }
        done.accept(isRecorded);
    }

    /** The old recording stays until the new one is whole. */
    private boolean record() throws IOException {
        ByteBuffer wave = ByteBuffer.allocate(HEADER + 2 * RATE * SECONDS).order(ByteOrder.LITTLE_ENDIAN);
        int size = listen(wave.array());
        if (size == 0) return false;
        wave.put("RIFF".getBytes()).putInt(HEADER - 8 + size).put("WAVEfmt ".getBytes()).putInt(16)
            .putShort((short) 1).putShort((short) 1).putInt(RATE).putInt(2 * RATE).putShort((short) 2).putShort((short) 16)
            .put("data".getBytes()).putInt(size);
        File fresh = new File(file.getPath() + ".new");
        try (FileOutputStream out = new FileOutputStream(fresh)) {
            out.write(wave.array(), 0, HEADER + size);
        }
        return fresh.renameTo(file);
    }

    private int listen(byte[] wave) {
        int room = 4 * AudioRecord.getMinBufferSize(RATE, AudioFormat.CHANNEL_IN_MONO, AudioFormat.ENCODING_PCM_16BIT);
        AudioRecord microphone = new AudioRecord(
            MediaRecorder.AudioSource.MIC, RATE, AudioFormat.CHANNEL_IN_MONO, AudioFormat.ENCODING_PCM_16BIT, room);
        try {
            microphone.startRecording();
            int size = 0;
            while (!isEnding && HEADER + size < wave.length) {
                int more = microphone.read(wave, HEADER + size, Math.min(4096, wave.length - HEADER - size));
                if (more <= 0) break;
                size += more;
            }
            return size;
        } finally {
            microphone.release();
        }
    }
}
