/** In a browser: the key only ends or gives up a word that is being composed. Safari tells so by the code alone. */
export const endsWord = ({ isComposing, keyCode }: KeyboardEvent) => isComposing || keyCode === 229;
