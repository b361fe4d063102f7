// MP3, written by lame.
import { library } from '../formats/library.mjs'

const lame = library('libmp3lame.so.0', `
  void *lame_init()
  int lame_set_num_channels(void *, int)
  int lame_set_out_samplerate(void *, int)
  int lame_set_brate(void *, int)
  int lame_set_quality(void *, int)
  int lame_init_params(void *)
  int lame_encode_buffer(void *, const int16_t *left, const int16_t *right, int count, _Out_ uint8_t *, int size)
  int lame_encode_flush(void *, _Out_ uint8_t *, int size)
  size_t lame_get_lametag_frame(void *, _Out_ uint8_t *, size_t size)
  int lame_close(void *)`)

/** A file of one or two channels of 16 bits at 44,100 Hz. It notes its exact length, which loops need. */
export function mp3(channels, kbps) {
  const writer = lame.lame_init(), spare = 7200, { length } = channels[0]
  lame.lame_set_num_channels(writer, channels.length)
  lame.lame_set_out_samplerate(writer, 44100)   // or lame chooses a lower one
  lame.lame_set_brate(writer, kbps)
  lame.lame_set_quality(writer, 7)
  lame.lame_init_params(writer)
  const written = Buffer.alloc(Math.ceil(1.25 * length) + spare), end = Buffer.alloc(spare), head = Buffer.alloc(spare)
  const size = lame.lame_encode_buffer(writer, channels[0], channels.at(-1), length, written, written.length)
  const file = Buffer.concat([written.subarray(0, size), end.subarray(0, lame.lame_encode_flush(writer, end, spare))])
  head.copy(file, 0, 0, Number(lame.lame_get_lametag_frame(writer, head, spare)))
  lame.lame_close(writer)
  return file
}
