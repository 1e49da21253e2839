import { page } from '../routing.ts';

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (character) => entities[character]!);

const styles = `
  * { box-sizing: border-box }
  body { margin: 0; font: 1.125rem/1.5 "Source Sans Pro", "Source Sans 3", system-ui, sans-serif; color: #333332; background: #eceff4 }
  header { padding: 1rem 1.5rem; font-weight: 700; color: #fff; background: #16152c }
  main { max-width: 32rem; margin: 0 auto; padding: 1.5rem; background: #fff }
  h1 { margin: 0 0 1rem; font-size: 1.625rem; line-height: 1.25; overflow-wrap: anywhere }
  p { margin: 0 0 1rem; overflow-wrap: anywhere }
  fieldset { margin: 0 0 1.5rem; padding: 0; border: 0 }
  legend { margin-bottom: 0.5rem; padding: 0; font-weight: 700 }
  label { display: flex; gap: 0.75rem; align-items: center; min-height: 3.25rem; padding: 0.5rem 1rem; border: 1px solid #8695a8; overflow-wrap: anywhere }
  label + label { border-top: 0 }
  label:has(:checked) { background: #eceff4 }
  input { flex: none; width: 1.25rem; height: 1.25rem; margin: 0; accent-color: #16152c }
  small { display: block; font-size: 1rem; color: #5f6364 }
  label:has(:checked) small { color: #333332 }
  button, a.button { display: block; width: 100%; min-height: 3rem; margin-top: 0.75rem; padding: 0.5rem 1rem; font: inherit; font-weight: 700; color: #16152c; background: #fff; border: 2px solid #16152c; text-align: center; text-decoration: none; cursor: pointer }
  button.main, a.main { color: #fff; background: #16152c }
  :focus-visible { outline: 3px solid #0055cc; outline-offset: 2px }
`;

/** A plain Dutch page; `content` is HTML. */
export const document = (title: string, content: string) =>
  page(`<!doctype html>
<html lang="nl">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>${styles}</style>
<header class="ks-header__container">Mijn Civalto</header>
<main>
<h1>${escapeHtml(title)}</h1>
${content}
</main>
`);
