// Most entries are a text and its accessibility label. Pass the label only where it differs.
export const value = (text: string, a11yLabel = text) => ({ value: text, a11yLabel });
export const title = (text: string, a11yLabel = text) => ({ title: text, a11yLabel });
export const label = (text: string, a11yLabel = text) => ({ label: text, a11yLabel });
/** A form field's label and its "required" message. */
export const field = (label: string) => ({ label, required: `${label} is verplicht` });
