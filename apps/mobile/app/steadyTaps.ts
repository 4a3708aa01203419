/** A phone presses what the finger touched, wherever that has moved by then. */
export const pressWhatWasTouched = () => {};
