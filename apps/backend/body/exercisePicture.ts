import { createHash } from 'node:crypto';

const WORKOUTS = ['跑步', '慢跑', '快走', '骑车', '游泳', '跳绳', '椭圆机', '力量训练'];

/** What a screenshot of a workout could show. Its bytes choose, so that the same picture always shows the same. */
export function exerciseShownIn(picture: Uint8Array | string) {
  const bytes = createHash('sha256').update('exercise').update(picture).digest();
  return `${WORKOUTS[bytes[0]! % WORKOUTS.length]}${15 + (bytes[1]! % 46)}分钟`;
}
