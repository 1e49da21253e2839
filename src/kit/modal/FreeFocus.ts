/** A phone leaves the focus of other windows alone. See FreeFocus.web.ts. */
export const FreeFocus = () => null;
