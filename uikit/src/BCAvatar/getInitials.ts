/** Returns the first letters of the first and last word, e.g. "AB" for "Ana Maria Braga". */
export function getInitials(name: string) {
  const letters = name.split(' ').flatMap((word) => Array.from(word).slice(0, 1));
  return (letters.length > 2 ? [letters.at(0), letters.at(-1)] : letters).join('').toUpperCase();
}
