package app.mirelbexa;

import android.content.Context;
import android.os.Bundle;
import android.os.Handler;
import android.os.Looper;
import android.speech.tts.TextToSpeech;
import android.speech.tts.UtteranceProgressListener;

import java.io.File;
import java.util.ArrayList;
import java.util.HashMap;
import java.util.List;
import java.util.Locale;
import java.util.Map;
import java.util.function.Consumer;
import java.util.function.ToIntFunction;

/**
 * The device's own voice, in Korean and English. Used on the main thread, and answers there: once for each request, true
 * when it was said, false when the device can't. Only what `stop` ends has no answer.
 */
final class Speaker extends UtteranceProgressListener {
    private enum State { Starting, Ready, Mute }

    private final Handler main = new Handler(Looper.getMainLooper());
    private final Map<String, Consumer<Boolean>> waiting = new HashMap<>();
    private final List<Runnable> early = new ArrayList<>();
    private final TextToSpeech speech;
    private State state = State.Starting;
    private int requests;

    Speaker(Context context) {
        speech = new TextToSpeech(context, status -> main.post(() -> begin(status == TextToSpeech.SUCCESS)));
    }

    private void begin(boolean works) {
        state = works ? State.Ready : State.Mute;
        speech.setOnUtteranceProgressListener(this);
        early.forEach(Runnable::run);
        early.clear();
    }

    void say(String text, int delay, Consumer<Boolean> said) {
        request(text, said, id -> {
            speech.playSilentUtterance(delay, TextToSpeech.QUEUE_FLUSH, null);
            return speech.speak(text, TextToSpeech.QUEUE_ADD, new Bundle(), id);
        });
    }

    void write(String text, File file, Consumer<Boolean> written) {
        request(text, written, id -> speech.synthesizeToFile(text, new Bundle(), file, id));
    }

    private void request(String text, Consumer<Boolean> done, ToIntFunction<String> order) {
        if (state == State.Starting) {
            early.add(() -> request(text, done, order));
            return;
        }
        String id = String.valueOf(requests++);
        waiting.put(id, done);
        if (state == State.Ready) speech.setLanguage(Names.isKorean(text) ? Locale.KOREAN : Locale.ENGLISH);
        if (state == State.Mute || order.applyAsInt(id) != TextToSpeech.SUCCESS) answer(id, false);
    }

    void stop() {
        early.clear();
        waiting.clear();
        speech.stop();
    }

    void close() {
        speech.shutdown();
    }

    private void answer(String id, boolean done) {
        main.post(() -> {
            Consumer<Boolean> asker = waiting.remove(id);
            if (asker != null) asker.accept(done);
        });
    }

    @Override public void onStart(String id) {}
    @Override public void onDone(String id) { answer(id, true); }
    @Override public void onError(String id) { answer(id, false); }
}
