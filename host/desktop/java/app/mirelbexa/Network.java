package app.mirelbexa;

import java.io.IOException;
import java.nio.file.Files;
import java.nio.file.Path;
import java.util.Comparator;
import java.util.List;

/** The default route of this machine. */
final class Network {
    private static final int NAME = 0, DESTINATION = 1, METRIC = 6;

    private Network() {}

    /** Whether a server runs on this very machine: what it sends costs nothing. */
    static boolean isHere(String address) { return address.matches("https?://(127\\.0\\.0\\.1|localhost)[:/].*"); }

    /** Whether downloads would cost mobile data. */
    static boolean isMobile() throws IOException { return isMobile(Files.readAllLines(Path.of("/proc/net/route"))); }

    static boolean isMobile(List<String> routes) {
        return routes.stream().map(line -> line.split("\\s+"))
            .filter(route -> route.length > METRIC && route[DESTINATION].equals("00000000"))
            .min(Comparator.comparingLong(route -> Long.parseLong(route[METRIC])))
            .map(route -> route[NAME].matches("(ww|ppp|rmnet|usb|bnep).*")).orElse(false);
    }
}
