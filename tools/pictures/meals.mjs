// A table for several dishes, as somebody photographs it who is about to eat.
import { dishes } from './dishes.mjs';
import { AWAY, UPRIGHT } from './film.mjs';

/** How large each course is served, and where: x and y in parts of the table, y away from the eye. */
const COURSES = [
  [['bowl', 'main', 'porridge'], 0.92, -0.06, 0.5],
  [['soup', 'side', 'bite'], 0.78, 0.5, -0.5],
  [['staple'], 0.7, -0.55, -0.45],
  [['treat', 'fruit', 'egg'], 0.66, -0.5, -0.6],
  [['drink'], 0.86, 0.62, 0.4],
];
const SMALL = 3;
const WIDE = 300;
const DEEP = 280;
/** How far food looks out of its tableware. */
const HEAPED = 18;

/** Dishes that would stand in each other are pushed apart, those with room come closer. */
function arranged(placed) {
  for (let round = 0; round < 400; round++)
    for (const one of placed) {
      one.x *= 0.996;
      one.y *= 0.996;
      for (const other of placed) {
        const far = Math.hypot(one.x - other.x, one.y - other.y) || 1;
        const over = one.radius + other.radius + 5 - far;
        if (other === one || over <= 0) continue;
        const [x, y] = [((one.x - other.x) / far) * over * 0.5, ((one.y - other.y) / far) * over * 0.5];
        one.x += x;
        one.y += y;
        other.x -= x;
        other.y -= y;
      }
    }
  return placed;
}

/** `foods` are pairs of a picture's name and a course; gives what stands on a table of 640 × 480. */
export function layTable(foods) {
  const taken = new Set();
  const placed = foods.map(([id, course, portions]) => {
    const found = COURSES.findIndex(([courses]) => courses.includes(course));
    // What is no course of its own, such as peanut butter, comes in something small.
    const row = found < 0 ? SMALL : found;
    // A second main dish takes the place of a side dish, and so on.
    let spot = row;
    while (taken.has(spot) && spot < COURSES.length - 1) spot++;
    taken.add(spot);
    // An egg or a bun comes on a little plate, a bowl of rice is a small bowl.
    const little = dishes[id][0].wide < 120 && row !== 4;
    const size = COURSES[row][1] * (found < 0 ? 0.5 : little ? 1.15 : 1);
    const [, , x, y] = COURSES[spot];
    return { id, portions, size, radius: dishes[id][0].wide * size, x: x * WIDE, y: y * DEEP };
  });
  // Two stand side by side, so that a strip shows both whole.
  if (placed.length === 2)
    for (const [i, side] of [-1, 1].entries()) {
      placed[i].x = side * 0.5 * WIDE;
      placed[i].y = side * -0.1 * DEEP;
    }
  const table = arranged(placed);
  const edge = (measure) => Math.max(...table.map(measure));
  const [left, right] = [edge(({ x, radius }) => radius - x), edge(({ x, radius }) => radius + x)];
  const below = edge(({ y, radius }) => (radius - y) * AWAY);
  const above = edge(
    ({ id, size, y, radius }) => (radius + y) * AWAY + (dishes[id][0].tall + HEAPED) * size * UPRIGHT,
  );
  const [wide, high] = placed.length === 2 ? [570, 400] : [620, 470];
  const zoom = Math.min(wide / (left + right), high / (below + above), 2);
  return table.map((dish) => ({
    ...dish,
    size: dish.size * zoom,
    radius: dish.radius * zoom,
    x: (dish.x + (left - right) / 2) * zoom,
    y: (dish.y + (below - above) / 2 / AWAY) * zoom,
  }));
}

const EATEN_WITH_STICKS = /^(cooked|mixed-grain)-rice|noodle|dumpling|wonton|liangpi|maocai|hotpot|udon/;
/** Length of a chopstick, and how far both lie from plates. */
const [LONG, FREE] = [250, 14];

/** Where chopsticks find room, as x, y and their turn; nothing for what is eaten by hand. */
export function sticksBeside(table) {
  if (!table.some(({ id }) => EATEN_WITH_STICKS.test(id))) return undefined;
  let best;
  for (let x = -290; x <= 290; x += 10)
    for (let y = -230; y <= 230; y += 10)
      for (const turn of [0.24, -0.2, 1.25, 1.8]) {
        const along = [-0.5, -0.25, 0, 0.25, 0.5].map((t) => [
          x + Math.cos(turn) * t * LONG,
          y + Math.sin(turn) * t * LONG,
        ]);
        const isFree = along.every(([a, b]) =>
          table.every((dish) => Math.hypot(a - dish.x, b - dish.y) > dish.radius + FREE),
        );
        const away = Math.hypot(x, y * 1.2);
        if (isFree && (!best || away < best.away)) best = { x, y, turn, away };
      }
  return best;
}
