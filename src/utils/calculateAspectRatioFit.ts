/** Returns the size at which a picture fits into the given bounds. Pictures are never enlarged. */
export function calculateAspectRatioFit(maxWidth: number, maxHeight: number, width: number, height: number) {
  const ratio = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: Math.floor(width * ratio), height: Math.floor(height * ratio) };
}
