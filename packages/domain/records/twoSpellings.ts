/** 'meal_type' gives 'mealType'. */
type CamelCase<Key> = Key extends `${infer Start}_${infer Rest}`
  ? `${Start}${Capitalize<CamelCase<Rest>>}`
  : Key;

export type CamelCased<Fields> = { [Key in keyof Fields as CamelCase<Key>]: Fields[Key] };

/** Fields that arrive in snake or in camel case, depending on which part of the backend wrote them. */
export type TwoSpellings<Fields> = Partial<Fields & CamelCased<Fields>>;
