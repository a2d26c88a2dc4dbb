/*
 * Derives the questions of a test from a small fixed bank. questionsOf needs just the test's id
 * and its number of questions, so repeated calls give equal questions with the same ids, and
 * answers can be matched to them by id. Nothing is stored per test.
 */
import type { Quiz } from "./quizzes";

export interface Question {
  id: number;
  text: string;
  options: string[];
  /** The position of the correct option. */
  right: number;
  /**
   * A plain sentence that explains the right answer.
   */
  why: string;
}

type Entry = [text: string, options: [string, string, string, string], right: number, why: string];

/**
 * The order matters. Test 6001 starts at position 1, so its questions 7002 and 7003 are the ones
 * about green leaves and mosses, and the explanation slides for these ids fit only while the
 * entries stay in place.
 */
const bank: Entry[] = [
  [
    "What lets water into a plant cell?",
    ["Osmosis", "Photosynthesis", "Gravity", "Pollination"],
    0,
    "Water moves to where more is dissolved in it.",
  ],
  [
    "Which part of a cell holds most of its DNA?",
    ["The wall", "The nucleus", "The vacuole", "The membrane"],
    1,
    "The nucleus keeps it apart from the rest of the cell.",
  ],
  [
    "Why do leaves look green?",
    ["They take in green light", "They are full of water", "They throw green light back", "They are young"],
    2,
    "Chlorophyll takes in red and blue, and has no use for green.",
  ],
  [
    "What do mosses lack that ferns have?",
    ["Spores", "Green leaves", "Cells", "Vessels for water"],
    3,
    "A moss drinks with its whole surface.",
  ],
  [
    "What does a barometer measure?",
    ["The pressure of the air", "Its warmth", "Its moisture", "Its speed"],
    0,
    "Falling pressure often brings rain.",
  ],
  [
    "Which cloud brings thunder?",
    ["Cirrus", "Cumulonimbus", "Stratus", "Fog"],
    1,
    "It is tall enough for ice and water to rub against each other.",
  ],
  [
    "Which star stands almost still above the north?",
    ["Sirius", "Vega", "Polaris", "Betelgeuse"],
    2,
    "The Earth's axis points close to it.",
  ],
  [
    "What makes the Moon show phases?",
    ["The Earth's shadow", "Clouds", "Its own turning", "Where the Sun lights it from"],
    3,
    "One half is always lit. We see it from changing sides.",
  ],
  [
    "What turns milk into yoghurt?",
    ["Bacteria", "Salt", "Cold", "Light"],
    0,
    "They feed on its sugar and make it sour.",
  ],
  [
    "Why does bread rise?",
    ["The flour melts", "Yeast makes gas", "Water boils", "Salt swells"],
    1,
    "The dough holds the gas in small bubbles.",
  ],
  [
    "Which animal hears with its jaw?",
    ["The owl", "The mole", "The snake", "The frog"],
    2,
    "The ground's trembling reaches the inner ear through the bones.",
  ],
  ["How many legs has a spider?", ["Four", "Six", "Ten", "Eight"], 3, "Insects have six, spiders eight."],
];

/** The questions of a test. Each test begins at a different position in the question bank. */
export const questionsOf = ({ id, questions }: Quiz): Question[] =>
  Array.from({ length: questions }, (_, place) => {
    // Wraps around at the end of the bank, so a test with more than twelve questions repeats
    // texts: places 0 and 12 show the same one under different ids.
    const [text, options, right, why] = bank[(id + place) % bank.length];
    // Test 6001 has ids from 7001 on. Others combine test and place: the first question of test
    // 6101 is 6101000. This keeps ids distinct for up to 1000 questions per test.
    return { id: id === 6001 ? 7001 + place : id * 1000 + place, text, options, right, why };
  });
