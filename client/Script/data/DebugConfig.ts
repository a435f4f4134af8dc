/** Switches for developers. */
export default { deBugMode: 0 };
