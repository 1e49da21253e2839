/*
 * Shows the theme row in its four states: filled, loading, failed and empty, with callbacks that
 * do nothing.
 */
import { ThemeRow } from './ThemeRow';

const act = { onRetry: () => undefined, onOpen: () => undefined };
/**
 * The constant keeps the literal types of the themes, and is spread below because the row takes a
 * mutable array.
 */
const themes = [
  { theme: 'family', code: 'T01', name: 'U en uw gezin' },
  { theme: 'mobility', code: 'T03', name: 'Mobiliteit' },
  { theme: 'work', code: 'T04', name: 'Werk, functies en mandaten' },
  { theme: 'justice', code: 'T08', name: 'Justitie en handhaving' },
] as const;

export default [
  { title: "Thema's", render: () => <ThemeRow themes={[...themes]} {...act} /> },
  { title: "Thema's laden", render: () => <ThemeRow isFetching {...act} /> },
  { title: "Thema's niet beschikbaar", render: () => <ThemeRow hasFailed {...act} /> },
  { title: "Geen thema's", render: () => <ThemeRow themes={[]} {...act} /> },
];
