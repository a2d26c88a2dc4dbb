/** Learners without an account that can sign in. They appear in reviews and rankings. */
const names = [
  ["Lena", "Tomás", "Priya", "Oskar", "Mei", "Yusuf", "Ingrid", "Kwame", "Sofia", "Daniel"],
  ["Aiko", "Ruth", "Mateo", "Nadia", "Henri", "Zuri", "Elena", "Jamal", "Greta"],
].flat();

export const classmates = names.map((name, index) => ({ id: 121 + index, name }));
