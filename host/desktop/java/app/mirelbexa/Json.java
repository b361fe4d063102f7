package app.mirelbexa;

import java.util.Map;
import java.util.regex.Matcher;
import java.util.regex.Pattern;
import java.util.stream.Collectors;

/** As much JSON as the parameters of a message have: one object, with nothing nested in it. */
final class Json {
    private static final Pattern ESCAPE = Pattern.compile("\\\\(u\\p{XDigit}{4}|.)");

    private Json() {}

    static String of(Map<String, Boolean> facts) {
        return facts.entrySet().stream().map(fact -> '"' + fact.getKey() + "\":" + fact.getValue()).collect(Collectors.joining(",", "{", "}"));
    }

    static String text(String object, String key) {
        var member = Pattern.compile("[{,]\\s*\"" + key + "\"\\s*:\\s*\"((?:[^\"\\\\]++|\\\\.)*+)\"").matcher(object);
        if (!member.find()) throw new IllegalArgumentException("the message has no " + key);
        return ESCAPE.matcher(member.group(1)).replaceAll(escape -> Matcher.quoteReplacement(unescaped(escape.group(1))));
    }

    private static String unescaped(String escape) {
        if (escape.length() > 1) return Character.toString(Integer.parseInt(escape.substring(1), 16));
        return escape.equals("/") ? escape : ("\\" + escape).translateEscapes();
    }
}
