const firstLetters = (text: string, count: number) => [...text].slice(0, count).join("");

/** `count` letters that stand for a title: "Advanced Physics" gives "Ad", "A Tale" gives "AT". */
export const initialsOf = (title: string, count: number): string =>
  firstLetters(
    title
      .split(" ")
      .map((word) => firstLetters(word, count))
      .join(""),
    count,
  );
