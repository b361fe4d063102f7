package app.mirelbexa;

/** How a child's name is written and said. */
final class Names {
    private Names() {}

    /** A name has letters of any alphabet, digits, spaces, hyphens and apostrophes: what a voice can say. */
    static boolean isSpecial(String name) {
        return !name.matches("[\\p{L}\\p{M}\\p{N} '-]*");
    }

    static boolean isKorean(String text) {
        return text.codePoints().anyMatch(c -> Character.UnicodeScript.of(c) == Character.UnicodeScript.HANGUL);
    }

    /** The vocative, for calling the child: 하늘아, 무아야. */
    static String called(String name, boolean endsInConsonant) {
        return isKorean(name) ? name + (endsInConsonant ? "아" : "야") : name;
    }

    /** For speaking about the child: 하늘이, 무아. */
    static String told(String name, boolean endsInConsonant) {
        return isKorean(name) && endsInConsonant ? name + "이" : name;
    }
}
