/** How the demo account of a new data folder signs in. Plain JavaScript, as `npm start` prints it without a compiler. */
export const { DEMO_PHONE = '13800000001', DEMO_PASSWORD = 'yinshi2026' } = process.env;
