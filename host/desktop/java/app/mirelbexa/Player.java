package app.mirelbexa;

import java.util.EnumSet;
import java.util.Set;
import java.util.concurrent.Callable;
import java.util.concurrent.Executor;
import java.util.concurrent.Executors;

/** Plays one sound at a time, on a thread of its own: a new one ends the one before. */
final class Player {
    enum Hold { GAME, BACKGROUND }

    private final Executor thread = Executors.newSingleThreadExecutor();
    private final Set<Hold> holds = EnumSet.noneOf(Hold.class);
    private int turn;   // of the sound that may play

    /** `over` runs at the sound's end, also when it can't be played; never when it was stopped. */
    synchronized void play(Callable<Sound> source, Runnable over) {
        stop();
        int mine = turn;
        thread.execute(() -> {
            try {
                if (mayGoOn(mine)) Loudspeaker.play(source.call(), () -> mayGoOn(mine));
            } catch (Exception | OutOfMemoryError failure) {
                System.out.println("The host can't play a sound: " + failure);
            }
            end(mine, over);
        });
    }

    synchronized void stop() {
        turn++;
        hold(Hold.GAME, false);
    }

    synchronized void hold(Hold why, boolean isHeld) {
        if (isHeld) holds.add(why);
        else holds.remove(why);
        notifyAll();
    }

    private synchronized boolean mayGoOn(int mine) throws InterruptedException {
        while (mine == turn && !holds.isEmpty()) wait();
        return mine == turn;
    }

    private synchronized void end(int mine, Runnable over) {
        if (mine == turn) over.run();
    }
}
