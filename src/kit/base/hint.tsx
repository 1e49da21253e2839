/** A hint for a text or field: `<TextInput {...hintProps} />{hintText}`. Pressables take `hint` themselves. */
export const useHint = (hint?: string) => ({ hintProps: { accessibilityHint: hint }, hintText: null });
