export function findBrowser(): string | undefined;
/** Where the MiniBrowser of WebKit is, if it and its driver are installed. */
export function findWebKit(): string | undefined;
