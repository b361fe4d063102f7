package app.mirelbexa;

import android.Manifest;
import android.app.Dialog;
import android.content.ActivityNotFoundException;
import android.content.ContentValues;
import android.content.Intent;
import android.content.pm.PackageManager;
import android.graphics.Bitmap;
import android.media.MediaMetadataRetriever;
import android.media.MediaPlayer;
import android.net.ConnectivityManager;
import android.net.NetworkCapabilities;
import android.net.Uri;
import android.os.Bundle;
import android.provider.MediaStore;
import android.util.Log;
import android.view.Gravity;
import android.view.ViewGroup;
import android.widget.TextView;
import android.widget.VideoView;

import org.json.JSONException;
import org.json.JSONObject;
import org.libsdl.app.SDLActivity;

import java.io.File;
import java.io.IOException;
import java.io.OutputStream;
import java.nio.file.Files;
import java.nio.file.StandardCopyOption;
import java.util.Locale;
import java.util.UUID;

/**
 * The app's activity. The app calls the methods ending in Jni from a thread of its own, and hears the answers through the
 * native methods, each once for each call. A page that can't open throws, and the app then goes on without it.
 */
public class HostActivity extends SDLActivity {
    // What a release sets: where parents read and write.
    private static final String BOARDS = "https://www.example.com/board/", MAIL = "parents@example.com";

    private static final int PHOTO = 1, PERMISSIONS = 2;

    private static native void nativeCppEndVideo();
    private static native void nativeCppGoogleTTSDone(int page, int position);
    private static native void nativeCppSoundDuration(int first, int second);
    private static native void nativeCppMakeFaceResult(boolean isMade);
    private static native void nativeCppRecordVoiceResult(boolean isRecorded);
    private static native void nativeCppResultBackup(int result);
    private static native void nativeCppGetTokenInfo(String token);
    private static native void nativeMessage(String name, String parameters);

    private Speaker speaker;
    private MediaPlayer narration;
    private boolean isNarrationHeld;
    private VideoView film;
    private int photoSlot, photoFace;

    /** Where the app begins to look for its host. */
    public static Object cppCall_logsth() {
        return mSingleton;
    }

    @Override protected void onCreate(Bundle state) {
        super.onCreate(state);
        speaker = new Speaker(this);
    }

    @Override protected void onPause() {
        isNarrationHeld = narration != null && narration.isPlaying();
        if (isNarrationHeld) narration.pause();
        endFilm();
        super.onPause();
    }

    @Override protected void onResume() {
        super.onResume();
        if (isNarrationHeld && narration != null) narration.start();
    }

    @Override protected void onDestroy() {
        endNarration();
        speaker.close();
        super.onDestroy();
    }

    // Who plays. The id is made up for this app alone; a children's app reads no phone number and no mail address.

    public String getOldDeviceIdJni() { return ""; }
    public String getPhoneNumberJni() { return ""; }
    public String getMailInfoJni() { return ""; }
    public String getLocalJni() { return Locale.getDefault().getCountry(); }
    public String getLanguageJni() { return Locale.getDefault().getLanguage(); }

    public String getNewDeviceIdJni() {
        String id = getPreferences(MODE_PRIVATE).getString("id", null);
        if (id == null) {
            id = UUID.randomUUID().toString();
            getPreferences(MODE_PRIVATE).edit().putString("id", id).apply();
        }
        return id;
    }

    public String getDeviceVerJni() throws PackageManager.NameNotFoundException {
        return getPackageManager().getPackageInfo(getPackageName(), 0).versionName;
    }

    public boolean isWifiConnectedJNI() {
        ConnectivityManager network = getSystemService(ConnectivityManager.class);
        NetworkCapabilities now = network.getNetworkCapabilities(network.getActiveNetwork());
        return now != null && (now.hasTransport(NetworkCapabilities.TRANSPORT_WIFI)
            || now.hasTransport(NetworkCapabilities.TRANSPORT_ETHERNET));
    }

    public boolean isSpecialCode(String name) { return Names.isSpecial(name); }

    // The start-up road

    /** Android itself brings back the files of a lost device, before the app's first start; nothing is left to fetch. */
    public void getBackupDataJni(int slots) {
        nativeCppResultBackup(0);
    }

    /** No messages are pushed yet: that takes a service of the maker's choice. */
    public void getFirebaseTokenJni() {
        nativeCppGetTokenInfo("");
    }

    /** Messages by name: "showPermission", which is answered, and "showLink". */
    public void sendMessage(String name, String parameters) throws JSONException {
        if (name.equals("showLink")) show(new JSONObject(parameters).getString("link"));
        if (name.equals("showPermission"))
            runOnUiThread(() -> requestPermissions(new String[] {Manifest.permission.RECORD_AUDIO}, PERMISSIONS));
    }

    @Override public void onRequestPermissionsResult(int request, String[] permissions, int[] results) {
        super.onRequestPermissionsResult(request, permissions, results);
        if (request == PERMISSIONS) nativeMessage("showPermission", "{}");
    }

    // Pages outside

    public void showBoardJni(int board) { show(BOARDS + board + ".html"); }
    public void moveGoogleStoreJni() { showStore(getPackageName()); }

    public void goMoreAppsJni(String app) {
        Intent start = getPackageManager().getLaunchIntentForPackage(app);
        if (start != null) startActivity(start);
        else showStore(app);
    }

    public void sendMailJni() {
        startActivity(new Intent(Intent.ACTION_SENDTO, Uri.fromParts("mailto", MAIL, null)));
    }

    private void showStore(String app) {
        startActivity(new Intent(Intent.ACTION_VIEW, Uri.parse("market://details?id=" + Uri.encode(app))));
    }

    private void show(String address) {
        if (!address.matches("https?://.*")) throw new ActivityNotFoundException(address);
        startActivity(new Intent(Intent.ACTION_VIEW, Uri.parse(address)));
    }

    // Narration, films and spoken sentences

    public void playMusicJni(String path) {
        runOnUiThread(() -> {
            endNarration();
            narration = new MediaPlayer();
            narration.setOnCompletionListener(player -> endNarration());
            try {
                narration.setDataSource(path);
                narration.prepare();
                narration.start();
            } catch (IOException missing) {
                Log.w("Host", "can't play " + path, missing);
                endNarration();
            }
        });
    }

    public void pauseMusicJni() {
        runOnUiThread(() -> {
            if (narration != null) narration.pause();
        });
    }

    public void resumeMusicJni() {
        runOnUiThread(() -> {
            if (narration != null) narration.start();
        });
    }

    public void stopMusicJni() {
        runOnUiThread(() -> {
            endNarration();
            speaker.stop();
        });
    }

    private void endNarration() {
        if (narration != null) narration.release();
        narration = null;
    }

    public void speakTTSJni(String text, String voice, int page, int position, int delay) {
        runOnUiThread(() -> speaker.say(text, delay, isSaid -> nativeCppGoogleTTSDone(page, position)));
    }

    /** The film covers the game until it is over, or until a child has seen enough and taps it. */
    public void makeVideoView(String path) {
        runOnUiThread(() -> {
            film = new VideoView(this);
            film.setZOrderOnTop(true);
            film.setOnCompletionListener(player -> endFilm());
            film.setOnErrorListener((player, what, extra) -> {
                endFilm();
                return true;
            });
            film.setOnClickListener(view -> endFilm());
            int all = ViewGroup.LayoutParams.MATCH_PARENT;
            addContentView(film, new ViewGroup.LayoutParams(all, all));
            film.setVideoPath(path);
            film.start();
        });
    }

    private void endFilm() {
        if (film == null) return;
        film.stopPlayback();
        ((ViewGroup) film.getParent()).removeView(film);
        film = null;
        nativeCppEndVideo();
    }

    // Faces

    /** The camera's own app takes the photo, so that ours needs no leave to look. */
    public void makeFaceDataJni(int slot, int face) {
        photoSlot = slot;
        photoFace = face;
        startActivityForResult(new Intent(MediaStore.ACTION_IMAGE_CAPTURE), PHOTO);
    }

    @Override protected void onActivityResult(int request, int result, Intent data) {
        super.onActivityResult(request, result, data);
        if (request != PHOTO) return;
        Bitmap photo = result == RESULT_OK && data != null ? data.getParcelableExtra("data") : null;
        try {
            if (photo != null) FacePhoto.write(photo, getFilesDir(), photoSlot, photoFace);
            nativeCppMakeFaceResult(photo != null);
        } catch (IOException full) {
            Log.w("Host", "can't keep the photo", full);
            nativeCppMakeFaceResult(false);
        }
    }

    /** A child who is gone leaves no photo behind. */
    public void removeFaceDataJni(int slot, boolean isOnlyCharacter) {
        FacePhoto.remove(getFilesDir(), slot);
    }

    // Names and voices

    public void makeNameSoundJni(String name, boolean endsInConsonant, int slot) {
        String called = Names.called(name, endsInConsonant), told = Names.told(name, endsInConsonant);
        runOnUiThread(() -> speaker.write(called, nameSound("mirel", slot, 0), isCalled ->
            speaker.write(told, nameSound("mirel", slot, 1), isTold -> {
                boolean isDone = isCalled && isTold;
                nativeCppSoundDuration(isDone ? shareName(slot, 0) : 0, isDone ? shareName(slot, 1) : 0);
            })));
    }

    private File nameSound(String theme, int slot, int number) {
        File sound = new File(getFilesDir(), CharacterFiles.nameSound(theme, slot, number));
        sound.getParentFile().mkdirs();
        return sound;
    }

    /** Both themes know the child. Tells how many ms the name takes; 0 when it can't be heard. */
    private int shareName(int slot, int number) {
        File sound = nameSound("mirel", slot, number);
        try (MediaMetadataRetriever about = new MediaMetadataRetriever()) {
            Files.copy(sound.toPath(), nameSound("bexa", slot, number).toPath(), StandardCopyOption.REPLACE_EXISTING);
            about.setDataSource(sound.getPath());
            return Integer.parseInt(about.extractMetadata(MediaMetadataRetriever.METADATA_KEY_DURATION));
        } catch (IOException | RuntimeException unreadable) {
            return 0;
        }
    }

    /** Nothing here depends on who a character is. */
    public void setCharDataJni(int slot, int endsInConsonant, int one) {}

    /** While the microphone is on the screen, it listens. A tap beside it ends the recording. */
    public void makeVoiceJni(int slot, int voice) {
        runOnUiThread(() -> {
            TextView microphone = new TextView(this);
            microphone.setText("🎤");
            microphone.setTextSize(120);
            microphone.setGravity(Gravity.CENTER);
            Dialog listening = new Dialog(this);
            listening.setContentView(microphone);

            VoiceRecorder recorder = new VoiceRecorder(
                new File(getFilesDir(), CharacterFiles.voice(slot, voice)),
                isRecorded -> runOnUiThread(() -> {
                    listening.dismiss();
                    nativeCppRecordVoiceResult(isRecorded);
                }));
            listening.setOnCancelListener(dialog -> recorder.end());
            listening.show();
            recorder.start();
        });
    }

    /** The app has deleted the recording; there is no other. */
    public void removeVoiceJni(int slot, int voice) {}

    /** A picture among the app's files goes into the family's gallery. */
    public boolean savePhotoZoneImage(String name) throws IOException {
        ContentValues about = new ContentValues();
        about.put(MediaStore.Images.Media.DISPLAY_NAME, name);
        about.put(MediaStore.Images.Media.MIME_TYPE, "image/jpeg");
        Uri place = getContentResolver().insert(MediaStore.Images.Media.EXTERNAL_CONTENT_URI, about);
        if (place == null) return false;
        try (OutputStream out = getContentResolver().openOutputStream(place)) {
            Files.copy(new File(getFilesDir(), name).toPath(), out);
            return true;
        }
    }
}
