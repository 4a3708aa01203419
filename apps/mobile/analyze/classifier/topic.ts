/** What people call the goose legs that everybody talks about. */
export const TOPIC = '网红鹅腿';

export const PICTURE_HINT = `鹅腿、鸭腿、鸡腿，或“${TOPIC}”同款图都可以`;
