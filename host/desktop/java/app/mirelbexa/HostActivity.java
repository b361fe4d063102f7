package app.mirelbexa;

import java.io.IOException;
import java.net.URI;
import java.net.URLEncoder;
import java.nio.charset.StandardCharsets;
import java.nio.file.Files;
import java.nio.file.Path;
import java.time.Duration;
import java.util.Map;
import java.util.Optional;
import java.util.concurrent.Callable;
import java.util.concurrent.Executor;
import java.util.concurrent.Executors;
import java.util.function.Consumer;

/**
 * The app's activity on a desktop. It loads the core and lends it the main thread. The core calls the public methods, and
 * hears the answers through the native ones: one for each call, in the order of the calls. A method that can't do what it
 * is asked throws, and the core goes on without it.
 */
public final class HostActivity {
    static final String VERSION = "1.0.0";
    static final int NO_SCREEN = 3;   // the exit status that tells so

    private static native void nativeSettle(String resources, String home);
    private static native boolean nativeOpen(boolean mayFillScreen);
    private static native void nativeLaunch(String service, String content);
    private static native void nativeRun();
    private static native void nativeResume();
    private static native int[] nativeWindowPlace();
    private static native void nativeTakeKeys();
    static native boolean nativeHasKeys();
    private static native boolean nativeIsKorean();

    static native void nativeCppEndVideo();
    static native void nativeCppGoogleTTSDone(int page, int position);
    static native void nativeCppSoundDuration(int first, int second);
    static native void nativeCppMakeFaceResult(boolean isMade);
    static native void nativeCppRecordVoiceResult(boolean isRecorded);
    static native void nativeCppResultBackup(int result);
    static native void nativeCppGetTokenInfo(String token);
    static native void nativeMessage(String name, String parameters);

    static volatile Object running;

    private static final Settings settings = new Settings();
    private final Characters characters;
    private final Player narration = new Player(), speech = new Player();
    private boolean hasConsent;   // the core asks for permissions only when it has it
    private volatile boolean isFilmHeard = true;

    /** Does what takes time, one thing after the other. */
    private final Executor helper = Executors.newSingleThreadExecutor();

    public static void main(String[] words) {
        create();
        if (!launch()) System.exit(NO_SCREEN);
        nativeRun();
        System.exit(0);
    }

    static void create() {
        System.loadLibrary("mirelbexa");
        running = new HostActivity();
        nativeSettle(settings.resources + "/", settings.home + "/");
    }

    /** While the window opens, the service gets ready. False without a screen. */
    static boolean launch() {
        try {
            if (!nativeOpen(!settings.isInWindow)) return false;
            nativeLaunch(settings.service(), settings.content());
        } catch (IllegalStateException failure) {   // of the graphics driver, or of the service
            System.err.println(failure.getMessage());
            System.exit(1);
        }
        return true;
    }

    private HostActivity() {
        characters = new Characters(settings.home, settings.kept.resolve("backup"));
    }

    /** Where the core begins to look for its host. */
    public static Object cppCall_logsth() { return running; }

    /** The window is out of sight, or back. */
    public void onPause() { holdSounds(Player.Hold.BACKGROUND, true); }
    public void onResume() { holdSounds(Player.Hold.BACKGROUND, false); }

    // Who plays. The id is made up for this app alone; a children's app reads no phone number and no mail address.

    public String getOldDeviceIdJni() { return ""; }
    public String getNewDeviceIdJni() throws IOException { return Disk.randomOnce(settings.kept.resolve("device-id")); }
    public String getDeviceVerJni() { return VERSION; }
    public String getPhoneNumberJni() { return ""; }
    public String getMailInfoJni() { return ""; }
    public String getLocalJni() { return settings.locale.getCountry(); }
    public String getLanguageJni() { return settings.locale.getLanguage(); }
    public boolean isWifiConnectedJNI() throws IOException { return Network.isHere(settings.content()) || !Network.isMobile(); }
    public boolean isSpecialCode(String name) { return Names.isSpecial(name); }

    // The start-up

    public void getBackupDataJni(int slots) { later(() -> characters.restore(slots), 0, HostActivity::nativeCppResultBackup); }

    /** Nobody pushes messages to a desktop, so the service gets nothing to send them to. */
    public void getFirebaseTokenJni() { later(() -> "", "", HostActivity::nativeCppGetTokenInfo); }

    /** A desktop has no permissions to ask for: "showPermission" is answered with what this user may do. */
    public void sendMessage(String name, String parameters) throws IOException {
        switch (name) {
            case "showPermission" -> {
                hasConsent = true;
                later(() -> Json.of(Map.of("pictures", Disk.mayWrite(settings.pictures()))), "{}", answer -> nativeMessage(name, answer));
            }
            case "showLink" -> Outside.openPage(URI.create(Json.text(parameters, "link")));
            default -> throw new IllegalArgumentException("no message is called " + name);
        }
    }

    // Pages outside

    /** Boards 2 and 3 are the help in English and in Korean; before the consent, they are what a parent consents to. */
    public void showBoardJni(int board) throws IOException {
        if (board != 2 && board != 3) showBoard(board + ".html");
        else if (hasConsent) showBoard(board + ".html#help");
        else showBoard((nativeIsKorean() ? "3.html" : "2.html") + (board == 2 ? "#terms" : "#privacy"));
    }

    public void moveGoogleStoreJni() throws IOException { showBoard("store.html"); }
    public void goMoreAppsJni(String app) throws IOException { showBoard("store.html?app=" + URLEncoder.encode(app, StandardCharsets.UTF_8)); }

    /** Without an address, the service's page tells whom to ask. */
    public void sendMailJni() throws IOException {
        if (settings.mail.isEmpty()) {
            showBoard("contact.html");
            return;
        }
        Outside.writeMail(settings.mail.get());
        stayInFront();
    }

    private void showBoard(String page) throws IOException {
        Outside.openPage(URI.create(settings.content() + "board/" + page));
        stayInFront();
    }

    /** The core pauses until the app is back from a page. Here the page opens in another window, so it goes on at once. */
    private static void stayInFront() { nativeResume(); }

    // Narration, spoken sentences and films

    public void playMusicJni(String path) { narration.play(() -> Sound.read(Path.of(path)), () -> {}); }
    public void pauseMusicJni() { holdSounds(Player.Hold.GAME, true); }
    public void resumeMusicJni() { holdSounds(Player.Hold.GAME, false); }

    public void stopMusicJni() {
        narration.stop();
        speech.stop();
    }

    public void speakTTSJni(String text, String voice, int page, int position, int delay) {
        double storyVolume = 0.8;   // that of the recordings before and after it, which the core plays
        speech.play(() -> spoken(text).levelled(storyVolume).after(Duration.ofMillis(delay)), () -> nativeCppGoogleTTSDone(page, position));
    }

    private Sound spoken(String text) throws IOException { return Sound.spoken(text, settings.resources.resolve("names")); }

    private void holdSounds(Player.Hold why, boolean isHeld) {
        narration.hold(why, isHeld);
        speech.hold(why, isHeld);
    }

    public void setVideoSoundJni(boolean isOn) { isFilmHeard = isOn; }

    public void makeVideoView(String path) {
        int[] window = nativeWindowPlace();
        later(() -> Outside.showFilm(Path.of(path), window, isFilmHeard), false, isShown -> {
            nativeTakeKeys();
            nativeCppEndVideo();
        });
    }

    // A character's faces, name and voices

    public void makeFaceDataJni(int slot, int mood) {
        boolean isKorean = nativeIsKorean();
        int[] window = nativeWindowPlace();
        later(() -> {
            var face = settings.face.isPresent() ? Optional.of(Face.of(Path.of(settings.face.get())))
                                                 : FaceChooser.ask(settings, Outside.inPoints(window), mood, isKorean);
            if (face.isPresent()) characters.setFace(slot, mood, face.get());
            return face.isPresent();
        }, false, HostActivity::nativeCppMakeFaceResult);
    }

    /** At once, since the core may put its sample faces in their place next. */
    public void removeFaceDataJni(int slot, boolean isOnlyCharacter) throws IOException { characters.remove(slot); }

    public void makeNameSoundJni(String name, boolean endsInConsonant, int slot) {
        later(() -> {
            Sound called = spoken(Names.called(name, endsInConsonant)), told = spoken(Names.told(name, endsInConsonant));
            if (called.isEmpty() || told.isEmpty()) throw new IOException("the name can't be said");
            characters.setName(slot, called, told);
            return new int[] {called.milliseconds(), told.milliseconds()};
        }, new int[2], lengths -> nativeCppSoundDuration(lengths[0], lengths[1]));
    }

    /** Nothing here depends on who a character is. */
    public void setCharDataJni(int slot, int endsInConsonant, int one) {}

    /** Where there is no microphone, a parent hears why nothing was recorded. */
    public void makeVoiceJni(int slot, int number) {
        String none = nativeIsKorean() ? "마이크가 없어요" : "There is no microphone";
        later(() -> {
            var heard = Microphone.listen();
            if (heard.isEmpty()) Loudspeaker.play(spoken(none), () -> true);
            boolean isRecorded = heard.isPresent() && !heard.get().isEmpty();
            if (isRecorded) characters.setVoice(slot, number, heard.get());
            return isRecorded;
        }, false, HostActivity::nativeCppRecordVoiceResult);
    }

    public void removeVoiceJni(int slot, int number) throws IOException { characters.removeVoice(slot, number); }

    /** Moves a picture from the app's own files to the user's pictures. Even when that fails, the app keeps none. */
    public boolean savePhotoZoneImage(String name) throws IOException {
        if (name.contains("/")) throw new IOException(name + " is no bare file name");
        Path picture = settings.home.resolve(name);
        try {
            Disk.copyBesideOthers(picture, settings.pictures().resolve("Mirel & Bexa"));
            return true;
        } finally {
            Files.deleteIfExists(picture);
        }
    }

    /** Whatever goes wrong with the work, there is an answer: a screen waits for it. */
    private <T> void later(Callable<T> work, T otherwise, Consumer<T> answer) {
        helper.execute(() -> {
            T result = otherwise;
            try {
                result = work.call();
            } catch (Exception | Error failure) {
                System.out.println("The host has failed: " + failure);
            }
            answer.accept(result);
        });
    }
}
