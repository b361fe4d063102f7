package app.mirelbexa;

import java.util.LinkedHashMap;
import java.util.Map;

/** The names under which the app looks for a character's faces and sounds, in the folder of its own files. */
final class CharacterFiles {
    static final int FACE_PIXELS = 256;

    /** The last byte of a face's file tells the app how far to shift the face on its wearer. Ours are centred. */
    static final int FACE_OFFSET = 0;

    /** Both themes know the child. */
    static final String[] THEMES = {"mirel", "bexa"};

    static final int MOODS = 5, FIRST_EXPRESSION = 10, EXPRESSIONS = 4;

    private CharacterFiles() {}

    /**
     * The files that a new photo is written to, each with the number of its face. Face `mood` is the smiling, happy, sad, angry or
     * surprised one, and has a second file five numbers on. The first photo stands for all moods, and for the face editor's expressions.
     */
    static Map<String, Integer> faces(int slot, int mood) {
        Map<String, Integer> names = new LinkedHashMap<>();
        for (int i = mood; i < (mood == 0 ? MOODS : mood + 1); i++) {
            names.put(face(slot, i), i);
            names.put(face(slot, i + MOODS), i);
            names.put("origin_" + face(slot, i), i);
        }
        for (int i = FIRST_EXPRESSION; mood == 0 && i < FIRST_EXPRESSION + EXPRESSIONS; i++) {
            names.put(face(slot, i), i);
            names.put("origin_" + face(slot, i), i);
        }
        return names;
    }

    static boolean isFace(String name, int slot) { return name.matches("(origin_)?face" + slot + "_\\d+\\.png") || isTinted(name, slot); }

    /** A face tinted for the stories. The app makes it anew where it is missing. */
    static boolean isTinted(String name, int slot) { return name.matches("[ybrg]_face" + slot + "_\\d+\\.png"); }

    static String voice(int slot, int number) { return "voiceData" + slot + "_" + number + ".wav"; }
    static boolean isVoice(String name, int slot) { return name.matches("voiceData" + slot + "_\\d+\\.wav"); }
    static String nameSound(String theme, int slot, int number) { return theme + "/name" + slot + "_" + number + ".wav"; }

    private static String face(int slot, int number) { return "face" + slot + "_" + number + ".png"; }
}
