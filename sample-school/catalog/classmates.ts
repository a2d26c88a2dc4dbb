/** Learners without an account of their own: they learn, review and stand in rankings. */
const names = [
  ["Lena", "Tomás", "Priya", "Oskar", "Mei", "Yusuf", "Ingrid", "Kwame", "Sofia", "Daniel"],
  ["Aiko", "Ruth", "Mateo", "Nadia", "Henri", "Zuri", "Elena", "Jamal", "Greta"],
].flat();

export const classmates = names.map((name, index) => ({ id: 121 + index, name }));
