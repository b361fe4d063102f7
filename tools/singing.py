"""The voices of tools/record can sing, too: the model is told when each phone sounds, and at which pitch.

A line is spoken first, already at the pitch of its notes, and its vowels are found in the sound. Then what the mouth did is bent in time, so that
each vowel begins on its note and its middle is held, and the throat makes the sound anew.
"""
import re, sys
from concurrent.futures import ThreadPoolExecutor
import numpy as np, onnx, onnxruntime
from onnx.utils import Extractor
from scipy.signal import butter, sosfiltfilt

RATE = 24000
STEP, LOOK = 300 / RATE, 120 / RATE                                 # seconds that the mouth takes for a step, and between two looks at the sound
VOWEL = 'ɯi|[AIOQWYaeiouɑɐɒæɔəɚɛɜɪʊʌɯᵊᵻ]'
CLEAR = butter(2, [350, 2500], 'band', fs=RATE, output='sos')       # where vowels are strongest
BRIGHT = butter(1, 1500, 'high', fs=RATE, output='sos')

# What the parts of the model hand on.
TIMES, PITCH, STRENGTH = '/encoder/Clip_output_0', '/encoder/Reshape_output_0', '/encoder/Reshape_1_output_0'
MOUTH = '/decoder/decoder/decode.3/Div_4_output_0'

def seen(wave): return np.convolve(wave, np.hanning(480) / 240, 'same')[::round(LOOK * RATE)]
def decibels(power): return 10 * np.log10(power + 1e-7)

def firmness(wave, pitch):
    """How loud the voice is. Only what repeats with the pitch counts: no breath and no burst."""
    wave, at = sosfiltfilt(CLEAR, wave), np.arange(len(wave))
    before = wave[np.clip(at - np.round(RATE / np.interp(at / RATE, np.arange(len(pitch)) * STEP, pitch)).astype(int), 0, None)]
    power = seen(wave ** 2)
    power *= np.clip(seen(wave * before) / np.sqrt(power * seen(before ** 2) + 1e-12), 0.05, 1) ** 2
    return decibels(power + power.max() / 2000)

def vowels_in(loud, guesses):
    """When each vowel begins and ends: where the voice swells or fades most, near where it is guessed."""
    at, swell = np.arange(len(loud)) * LOOK, np.zeros_like(loud)
    swell[3:-3] = loud[6:] - loud[:-6]
    def nearest(guess, sign): return at[np.argmax(np.clip(sign * swell, -3, 12) / 3 - ((at - guess) / 0.045) ** 2 / 2)]
    vowels = [[nearest(begin, 1), nearest(end, -1)] for begin, end in guesses]
    for vowel, following in zip(vowels, [*vowels[1:], [at[-1], 0]]):
        following[0] = max(following[0], vowel[0] + 0.05)
        heard = loud[(vowel[0] <= at) & (at < following[0])]
        died = vowel[0] + LOOK * (1 + np.flatnonzero(heard > heard.max() - 9)[-1])
        vowel[1] = min(max(min(vowel[1], died), vowel[0] + 0.05), following[0])
    return vowels

def bent(notes, vowels, rests):
    """When each vowel is sung, and moments of the song, each with its moment of the speech. Only the middles of vowels are stretched, and the
    rests between consonants."""
    sung, path = [], [(notes[0][1] - vowels[0][0] + rests[0], rests[0])]
    for (_, on, length), (begin, end), (_, following, _), (onset, _), rest in zip(notes, vowels, notes[1:], vowels[1:], rests[1:]):
        consonants = onset - end
        off = max(on + 0.08, min(on + length, following - min(consonants, (following - on) / 2)))
        edge = min(0.35 * (end - begin), 0.4 * (off - on))
        path += (on, begin), (on + edge, begin + edge), (off - edge, end - edge), (off, end)
        if following - off > consonants: path += (off + rest - end, rest), (following + rest - onset, rest)
        sung.append((on, off))
    return sung, np.array(path).T

def melody(sung, hertz, at):
    """The pitch at each of these moments: it glides to the next note, shoots over lightly, is never quite still, and trembles late on long notes."""
    notes = np.log2(hertz)[np.searchsorted([on - 0.05 for on, _ in sung[1:]], at)]
    swing = np.arange(0, 0.25, at[1] - at[0])
    swing = np.exp(-23 * swing) * np.sin(30 * swing)
    pitch = np.convolve(np.pad(notes, (len(swing) - 1, 0), 'edge'), swing / swing.sum(), 'valid')
    pitch += 0.003 * np.convolve(np.random.default_rng(1).standard_normal(len(at)), np.hanning(25) / 3, 'same')
    for on, off in sung:
        if off - on > 0.4: pitch += 0.017 * np.clip((at - on - 0.22) / 0.3, 0, 1) * np.clip((off + 0.04 - at) / 0.1, 0, 1) * np.sin(34 * (at - on - 0.22))
    return 2 ** pitch

def syllables(phones): return list(re.finditer(VOWEL, phones))

def cleared(wave, pitch, isVoiced):
    """High up, this throat's beats are strong and weak by turns, which sounds hoarse: each is mixed with those before and after it."""
    at, steps = np.arange(len(wave)), np.arange(len(pitch)) * STEP * RATE
    beat, much = RATE / np.interp(at, steps, pitch), np.interp(at, steps, isVoiced & (pitch > 380)) / 2
    return (1 - much) * wave + much / 2 * (np.interp(at - beat, at, wave) + np.interp(at + beat, at, wave))

def silenced(wave, at, song, speech):
    """Where the mouth stands still there is a rest, or an m would be hummed through it. The wave begins at this second."""
    moments, loud = at + np.arange(len(wave)) / RATE, np.ones(len(wave))
    for begin, end in zip(song[:-1][np.diff(speech) == 0], song[1:][np.diff(speech) == 0]):
        if end - begin > 0.35: loud *= np.interp(moments, [begin, begin + 0.05, end - 0.03, end], [1, 0, 0, 1])
    return wave * loud

def evened(wave, at, sung):
    """Its notes alike in loudness, by and large. It begins at this second."""
    loud = decibels(seen(sosfiltfilt(CLEAR, wave) ** 2))
    looks = at + np.arange(len(loud)) * LOOK
    levels = np.array([np.percentile(loud[(looks > on) & (looks < off)], 70) for on, off in sung])
    gain = np.clip(0.6 * (np.median(levels) - levels), -6, 6)
    return wave * 10 ** (np.interp(at + np.arange(len(wave)) / RATE, [(on + off) / 2 for on, off in sung], gain) / 20)

class Singer:
    def __init__(self, model, options):
        whole = Extractor(onnx.load_from_string(model))
        def part(inputs, *outputs):
            session = onnxruntime.InferenceSession(whole.extract_model(inputs, outputs).SerializeToString(), options)
            return lambda known: known.update(zip(outputs, session.run(None, {name: known[name] for name in inputs})))
        self.time = part(['tokens', 'style', 'speed'], TIMES)
        self.intone = part(['tokens', 'style', TIMES], PITCH, STRENGTH)
        self.articulate = part(['tokens', 'style', TIMES, PITCH, STRENGTH], MOUTH)
        self.sound = part(['style', MOUTH, PITCH], 'audio')

    def verse(self, lines, breath, notes):
        """Sings lines, each its phones and the model's order, on notes: [hertz, second, how long]. The breath is an order, too."""
        counts = [len(syllables(phones)) for phones, _ in lines]
        if sum(counts) != len(notes): sys.exit(f'{len(notes)} notes, but {sum(counts)} syllables: {" + ".join(map(str, counts))}')
        parts = [notes[end - count:end] for end, count in zip(np.cumsum(counts), counts)]
        with ThreadPoolExecutor() as choir: sung = list(choir.map(self.line, lines, parts))
        wave, air, end = np.zeros(round((sum(notes[-1][1:]) + 1) * RATE)), self.breath(breath), 0
        for sound, at in sung:
            begin = round(at * RATE)
            drawn = air[max(0, len(air) - max(0, begin - end)):]
            end = begin + len(sound)
            wave[begin - len(drawn):begin] += drawn
            wave[begin:end] += sound
        return wave

    def breath(self, known):
        """A whisper, backwards and softly, is a breath that is drawn."""
        self.plan(known)
        whisper = self.speak(known, 0)
        heard = np.flatnonzero(np.abs(whisper) > 0.002)
        return 0.25 * sosfiltfilt(BRIGHT, whisper[heard[0]:heard[-1]])[::-1]

    def plan(self, known):
        self.time(known)
        times = known[TIMES][0]
        times[0], times[-1] = min(times[0], 13), min(times[-1], 5)                      # after a longer silence it says something of its own
        self.intone(known)

    def speak(self, known, pitch):
        """Says what is planned, and where it isn't voiceless, at this pitch."""
        known[PITCH] = np.where(known[PITCH] > 60, pitch, known[PITCH]).astype(np.float32)
        self.articulate(known)
        self.sound(known)
        return known['audio'].ravel()

    def rehearse(self, phones, known, hertz):
        """Says a line at the pitch of its notes. Answers when each vowel begins and ends, and the quietest moments around them."""
        self.plan(known)
        ends = np.cumsum(known[TIMES]) * 2 * STEP - 0.09                                # the sound runs ahead of the phones' own times
        guesses = [(ends[one.start() - (phones[one.start() - 1] in 'ˈˌ')], ends[one.end()]) for one in syllables(phones)]
        pitch = hertz[np.searchsorted([begin - 0.04 for begin, _ in guesses[1:]], np.arange(known[PITCH].size) * STEP)]
        spoken = self.speak(known, pitch)
        vowels, power = vowels_in(firmness(spoken, pitch), guesses), seen(spoken ** 2)
        def quietest(begin, end): return begin + LOOK * np.argmin(power[round(begin / LOOK):round(end / LOOK) + 1])
        begin, end, heard = vowels[0][0], vowels[-1][1], np.flatnonzero(np.abs(spoken) > 0.01) / RATE
        return vowels, [max(heard[0] - 0.03, begin - 0.35), *(quietest(one[1], following[0]) for one, following in zip(vowels, vowels[1:])),
                        max(end + 0.02, min(heard[-1] + 0.03, end + 0.35))]

    def line(self, line, notes):
        """Answers the sound, and when it begins."""
        phones, known = line
        hertz = np.array([note[0] for note in notes])
        vowels, rests = self.rehearse(phones, known, hertz)
        hz, on, length = notes[-1]                                                      # ends early, for a breath
        sung, (song, speech) = bent([*notes[:-1], (hz, on, length - min(0.16, length / 4)), (0, on + length, 0)], [*vowels, (rests[-1], 0)], rests)

        at = np.arange(song[0] - 0.05, song[-1] + 0.1, STEP)
        at = at[:len(at) // 2 * 2]
        mouth, isVoiced = known[MOUTH], known[PITCH][0] > 60
        step = np.interp(at, song, speech, 0, len(isVoiced) * STEP) / STEP
        early = np.clip(step.astype(int), 0, len(isVoiced) - 2)
        known[MOUTH] = (mouth[..., early] + np.clip(step - early, 0, 1) * (mouth[..., early + 1] - mouth[..., early])).astype(np.float32)
        nearest = np.clip(np.round(step).astype(int), 0, len(isVoiced) - 1)
        pitch = melody(sung, hertz, at)
        known[PITCH] = np.where(isVoiced[nearest], pitch, 0).astype(np.float32)[None]
        self.sound(known)
        wave = silenced(cleared(known['audio'].ravel(), pitch, isVoiced[nearest]), at[0], song, speech)
        return evened(wave + 0.78 * sosfiltfilt(BRIGHT, wave), at[0], sung), at[0]
