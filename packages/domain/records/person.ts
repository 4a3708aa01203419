/** Somebody as others see them. */
export interface Person {
  id: string;
  nickname?: string;
  avatar?: string;
}
