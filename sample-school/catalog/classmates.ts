/** Learners who only appear in reviews and rankings. Nobody can sign in as one of them. */
const names = [
  ["Lena", "Tomás", "Priya", "Oskar", "Mei", "Yusuf", "Ingrid", "Kwame", "Sofia", "Daniel"],
  ["Aiko", "Ruth", "Mateo", "Nadia", "Henri", "Zuri", "Elena", "Jamal", "Greta"],
].flat();

export const classmates = names.map((name, index) => ({ id: 121 + index, name }));
