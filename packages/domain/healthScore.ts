/** What a score of the health index means, of 100. */
export const toneOfScore = (score: number) =>
  score >= 78 ? 'positive' : score >= 60 ? 'neutral' : score >= 42 ? 'warning' : 'danger';
