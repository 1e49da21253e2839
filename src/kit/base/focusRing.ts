// Phones draw the keyboard's focus themselves. See focusRing.web.ts.
export {};
