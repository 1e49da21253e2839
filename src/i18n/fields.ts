/** A form field's label, and what to say when the field stays empty. */
export const field = (label: string) => ({ label, required: `${label} is verplicht` });
