// Phones move the focus themselves when its view leaves. See keepFocus.web.ts.
export {};
