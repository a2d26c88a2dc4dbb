const firstLetters = (text: string, count: number) => [...text].slice(0, count).join("");

/**
 * Returns the first `count` letters of a title without its spaces. With a count of 2, "Advanced Physics" gives "Ad",
 * and "A Tale" gives "AT".
 */
export const initialsOf = (title: string, count: number): string =>
  firstLetters(
    title
      .split(" ")
      .map((word) => firstLetters(word, count))
      .join(""),
    count,
  );
