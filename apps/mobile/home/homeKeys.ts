/** What the home shows from the backend. A pull at the page loads again whatever of it is old. */
const SERVER = ['home', 'server'];

export const homeKeys = {
  all: SERVER,
  day: (date: string) => [...SERVER, 'day', date],
  pet: (date: string) => [...SERVER, 'pet', date],
  week: [...SERVER, 'week'],
  body: [...SERVER, 'body'],
  mealSuggestions: [...SERVER, 'meal suggestions'],
};

/** What looks different once a meal, a weight or the like of a day was saved. All else stays as it is. */
export const changedWith = (date: string) => [
  homeKeys.day(date),
  homeKeys.pet(date),
  homeKeys.week,
  homeKeys.body,
  homeKeys.mealSuggestions,
];
