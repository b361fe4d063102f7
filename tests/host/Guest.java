package app.mirelbexa;

import java.util.Arrays;
import java.util.List;

/** Starts the true activity with the true core, and hands the main thread to a library of the tests: Guest tour|host-tests ... */
public final class Guest {
    private static native int visit(String[] words);

    public static void main(String[] words) {
        HostActivity.create();
        System.loadLibrary(words[0]);
        System.exit(visit(words));
    }

    // For the guests, who can't speak Java.

    static boolean launch() { return HostActivity.launch(); }
    static boolean isMobile(String routes) { return Network.isMobile(List.of(routes.split("\n"))); }

    private static Object activity;

    /** In the activity's place stands something without any of its methods, or nothing at all; or it is back. */
    static void replaceActivity(String by) {
        if (activity == null) activity = HostActivity.running;
        HostActivity.running = by.equals("itself") ? activity : by.equals("a stranger") ? new Object() : null;
    }

    /** Every answer there is, many times, from many threads, without anybody having asked. */
    static void answerUnasked() {
        Arrays.stream(new int[200]).parallel().forEach(i -> {
            HostActivity.nativeCppEndVideo();
            HostActivity.nativeCppGoogleTTSDone(1, 2);
            HostActivity.nativeCppSoundDuration(1, 2);
            HostActivity.nativeCppMakeFaceResult(true);
            HostActivity.nativeCppRecordVoiceResult(true);
            HostActivity.nativeCppResultBackup(1);
            HostActivity.nativeCppGetTokenInfo(null);
            HostActivity.nativeMessage("showPermission", "no JSON");
        });
    }
}
