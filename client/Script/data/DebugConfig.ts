/** Switches for developers. Nothing reads them yet. */
export default { deBugMode: 0 };
