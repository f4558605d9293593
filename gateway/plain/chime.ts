/*
 * Computes two fading tones sample by sample and puts a 44-byte WAV header before them, so the
 * sound needs no file on disk.
 */
import type { Answer } from '../exchange';

const RATE = 8000;
const NOTES = [784, 1047];
const SECONDS = 0.3;

/** Two notes, each fading away, as an uncompressed sound file. */
export function chime(): Answer {
  const length = RATE * SECONDS;
  const samples = NOTES.flatMap((pitch) =>
    Array.from({ length }, (_, at) => {
      const tone = Math.sin((2 * Math.PI * pitch * at) / RATE);
      // Swings by at most 100 around 128, the silent level of unsigned 8-bit sound, so each value
      // stays within 28 to 228 and fits a byte.
      return 128 + Math.round(100 * tone * (1 - at / length));
    }),
  );
  const header = Buffer.alloc(44);
  header.write('RIFF');
  // Counts what follows this field: the other 36 header bytes and the samples, 4836 for two notes
  // of 2400.
  header.writeUInt32LE(36 + samples.length, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20); // uncompressed
  header.writeUInt16LE(1, 22); // one channel
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE, 28);
  header.writeUInt16LE(1, 32);
  header.writeUInt16LE(8, 34);
  header.write('data', 36);
  header.writeUInt32LE(samples.length, 40);
  return { status: 200, type: 'audio/wav', body: Buffer.from([...header, ...samples]) };
}
