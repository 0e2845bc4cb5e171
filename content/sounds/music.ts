// The street's tune: eight bars and what can be made of them. It goes round without a seam.
import type { Note, Player } from "./synth";

const beat = 60 / 118;
const bar = 4 * beat;
/** Off-beats come a little late: the street strolls. */
const swing = (quarter: number) => (quarter % 1 === 0.5 ? quarter + 0.08 : quarter);

/** A bar's chord: bass note and the notes above it. */
type Chord = [bass: number, ...notes: number[]];
const C: Chord = [48, 64, 67, 72];
const Am: Chord = [45, 64, 69, 72];
const F: Chord = [41, 65, 69, 72];
const G: Chord = [43, 62, 67, 71];
const Em: Chord = [40, 64, 67, 71];
const Dm: Chord = [50, 62, 65, 69];

/** Beat, pitch, length in beats. */
type Phrase = [at: number, pitch: number, length: number][][];
const theme: Phrase = [
  [
    [0, 76, 0.5],
    [0.5, 79, 0.5],
    [1, 84, 1],
    [2.5, 81, 0.5],
    [3, 79, 1],
  ],
  [
    [0, 76, 0.5],
    [0.5, 74, 0.5],
    [1, 72, 1],
    [2.5, 69, 0.5],
    [3, 67, 1],
  ],
  [
    [0, 69, 0.5],
    [0.5, 72, 0.5],
    [1, 77, 1],
    [2, 76, 0.5],
    [2.5, 74, 0.5],
    [3, 72, 1],
  ],
  [
    [0, 74, 1.5],
    [2, 71, 0.5],
    [2.5, 74, 0.5],
    [3, 79, 1],
  ],
];
const answer: Phrase = [
  [
    [0, 76, 0.5],
    [0.5, 79, 0.5],
    [1, 84, 1],
    [2.5, 86, 0.5],
    [3, 88, 1],
  ],
  [
    [0, 84, 0.5],
    [0.5, 81, 0.5],
    [1, 79, 1],
    [2.5, 76, 0.5],
    [3, 72, 1],
  ],
  [
    [0, 74, 0.5],
    [0.5, 77, 0.5],
    [1, 76, 0.5],
    [1.5, 74, 0.5],
    [2, 71, 1],
    [3, 74, 1],
  ],
  [
    [0, 72, 2],
    [2.5, 79, 0.5],
    [3, 84, 1],
  ],
];
const evening: Phrase = [
  [
    [0, 72, 1.5],
    [1.5, 74, 0.5],
    [2, 76, 2],
  ],
  [
    [0, 79, 1.5],
    [1.5, 76, 0.5],
    [2, 74, 2],
  ],
  [
    [0, 72, 1],
    [1, 69, 1],
    [2, 72, 1],
    [3, 77, 1],
  ],
  [
    [0, 76, 1],
    [1, 74, 1],
    [2, 71, 2],
  ],
  [
    [0, 72, 1.5],
    [1.5, 74, 0.5],
    [2, 76, 2],
  ],
  [
    [0, 81, 1.5],
    [1.5, 79, 0.5],
    [2, 76, 2],
  ],
  [
    [0, 74, 1],
    [1, 77, 1],
    [2, 76, 1],
    [3, 74, 1],
  ],
  [[0, 74, 3]],
];

const lunch: Phrase = [
  [
    [0, 81, 0.5],
    [0.5, 77, 0.5],
    [1, 81, 0.5],
    [1.5, 84, 0.5],
    [2, 81, 1],
  ],
  [
    [0, 79, 0.5],
    [0.5, 74, 0.5],
    [1, 79, 0.5],
    [1.5, 83, 0.5],
    [2, 79, 1],
  ],
  [
    [0, 79, 0.5],
    [0.5, 76, 0.5],
    [1, 79, 0.5],
    [1.5, 83, 0.5],
    [2, 79, 0.5],
    [2.5, 76, 0.5],
    [3, 74, 1],
  ],
  [
    [0, 72, 1],
    [1, 76, 0.5],
    [1.5, 79, 0.5],
    [2, 81, 2],
  ],
  [
    [0, 81, 0.5],
    [0.5, 77, 0.5],
    [1, 81, 0.5],
    [1.5, 84, 0.5],
    [2, 86, 1],
  ],
  [
    [0, 83, 0.5],
    [0.5, 79, 0.5],
    [1, 83, 0.5],
    [1.5, 86, 0.5],
    [2, 88, 1],
  ],
  [
    [0, 84, 1],
    [1, 79, 0.5],
    [1.5, 76, 0.5],
    [2, 72, 1],
    [3, 76, 1],
  ],
  [
    [0, 74, 0.5],
    [0.5, 76, 0.5],
    [1, 77, 0.5],
    [1.5, 78, 0.5],
    [2, 79, 2],
  ],
];

interface Part {
  chords: Chord[];
  tune: Phrase;
  by: Player;
  /** Some notes come with a grace note before and an octave above them. */
  lively?: boolean;
  /** Who plays along. */
  band: ("bass" | "ukulele" | "accordion" | "drums" | "blocks")[];
}
const turn = [C, Am, F, G];
const home = [C, Am, Dm, C];
const parts: Part[] = [
  { chords: [...turn, ...home], tune: [...theme, ...answer], by: "marimba", band: ["bass", "ukulele", "drums"] },
  {
    chords: [Am, Em, F, G, Am, Em, Dm, G],
    tune: evening,
    by: "whistle",
    band: ["bass", "ukulele", "accordion", "blocks"],
  },
  {
    chords: [...turn, ...home],
    tune: [...theme, ...answer],
    by: "marimba",
    lively: true,
    band: ["bass", "ukulele", "accordion", "drums", "blocks"],
  },
  { chords: [F, G, Em, Am, F, G, C, G], tune: lunch, by: "marimba", band: ["bass", "accordion", "drums"] },
];

const band: Record<Part["band"][number], (chord: Chord, n: number) => Note[]> = {
  bass: ([root], n) => [
    { by: "bass", at: 0, pitch: root - 12, length: beat * 0.9, volume: 0.75 },
    { by: "bass", at: 2 * beat, pitch: root - 5, length: beat * 0.9, volume: 0.65 },
    ...(n % 4 === 3
      ? [{ by: "bass" as const, at: swing(3.5) * beat, pitch: root - 7, length: beat * 0.4, volume: 0.5 }]
      : []),
  ],
  ukulele: ([, ...notes]) =>
    [1, 3, 3.5].flatMap((q) =>
      notes.map(
        (pitch, i): Note => ({ by: "ukulele", at: swing(q) * beat + i * 0.014, pitch, length: 0.05, volume: 0.2 }),
      ),
    ),
  accordion: ([, ...notes]) =>
    notes.map((pitch): Note => ({ by: "accordion", at: 0, pitch: pitch - 12, length: 3.8 * beat, volume: 0.16 })),
  drums: (_, n) => [
    { by: "kick", at: 0, volume: 0.6 },
    { by: "kick", at: 2 * beat, volume: 0.5 },
    { by: "clap", at: 1 * beat, volume: 0.22 },
    { by: "clap", at: 3 * beat, volume: 0.26 },
    ...[0, 0.5, 1, 1.5, 2, 2.5, 3, 3.5].map(
      (q): Note => ({ by: "shaker", at: swing(q) * beat, volume: q % 1 ? 0.3 : 0.16 }),
    ),
    ...(n === 7 ? [{ by: "clap" as const, at: swing(3.5) * beat, volume: 0.2 }] : []),
  ],
  blocks: (_, n) =>
    (n % 2 ? [0.5, 1.5, 2] : [1, 2.5]).map(
      (q): Note => ({ by: "block", at: swing(q) * beat, pitch: n % 2 ? 84 : 79, volume: 0.22 }),
    ),
};

function play(part: Part, start: number): Note[] {
  const later = (from: number) => (n: Note) => ({ ...n, at: n.at + from });
  return part.chords.flatMap((chord, n) => {
    const tune = part.tune[n]!.flatMap(([at, pitch, length], i): Note[] => {
      const volume = part.by === "whistle" ? 0.4 : 0.62;
      const note: Note = { by: part.by, at: swing(at) * beat, pitch, length: length * beat * 0.92, volume };
      if (!part.lively || i % 3 !== 2) return [note];
      const grace: Note = { ...note, at: note.at - 0.06, pitch: pitch - 2, length: 0.04, volume: 0.3 };
      return [grace, note, { ...note, pitch: pitch + 12, volume: 0.14 }];
    });
    const along = part.band.flatMap((who) => band[who](chord, n));
    return [...tune, ...along].map(later(start + n * bar));
  });
}

export const street = {
  notes: parts.flatMap((part, i) => play(part, i * 8 * bar)),
  seconds: parts.length * 8 * bar,
};
