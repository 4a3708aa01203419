/** Some colours of nutrients are too pale for words; a little of the text's own makes them readable. */
export function readableColor(color: string, ink: string) {
  const part = (of: string, at: number) => parseInt(of.slice(at, at + 2), 16);
  const parts = [1, 3, 5].map((at) => Math.round(part(color, at) * 0.72 + part(ink, at) * 0.28));
  return `rgb(${parts.join(', ')})`;
}
