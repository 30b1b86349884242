type Value = string | number | false | undefined | Html | readonly Html[];

/** Markup that is safe to send: every text put into it has been escaped. */
export class Html {
  constructor(readonly text: string) {}
}

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

function toText(value: Value): string {
  if (value instanceof Html) {
    return value.text;
  }
  if (typeof value === 'object') {
    return value.map(toText).join('');
  }
  return String(value === false ? '' : (value ?? '')).replace(/[&<>"']/g, (character) => entities[character]);
}

export function html(markup: TemplateStringsArray, ...values: Value[]): Html {
  return new Html(markup.reduce((text, part, index) => text + toText(values[index - 1]) + part));
}

const fontFaces = [
  ['Ubuntu-Regular', 400],
  ['Ubuntu-Bold', 700],
]
  .map(
    ([file, weight]) =>
      `@font-face { font-family: "Ubuntu"; font-weight: ${weight}; src: url(/~/www.vantoro.example/fonts/${file}.latin.woff2) format("woff2"); font-display: swap; }`,
  )
  .join('\n');

/** The app's own font, colours and corners. */
const styles = new Html(`<style>
${fontFaces}
:root { --ink: #3c3c3c; --soft: #6b6b73; --line: #eaeaeb; --ground: #f5f5f5; --brand: #0063be; }
* { box-sizing: border-box; }
body { margin: 0; color: var(--ink); background: var(--ground); font: 16px/1.45 "Ubuntu", system-ui, sans-serif; }
h1 { margin: 0 0 4px; font-size: 24px; line-height: 1.2; }
p { margin: 0 0 16px; }
a { color: var(--brand); }
.soft { color: var(--soft); }
.small { font-size: 14px; }
.card { background: #fff; border-radius: 8px; padding: 24px 16px; box-shadow: 0 1px 2px #0000000a, 0 6px 16px #0000000d; }
button, .button { min-height: 48px; padding: 0 20px; border: 0; border-radius: 4px; background: var(--brand); box-shadow: 0 3px 20px #0063be3d; color: #fff; font: inherit; cursor: pointer; }
button:hover { filter: brightness(1.06); }
:focus-visible { outline: 3px solid #85b5e0; outline-offset: 2px; }
.logo { display: flex; align-items: center; gap: 10px; font-weight: 700; font-size: 20px; }
.logo svg { width: 32px; height: 32px; }
</style>`);

export const logo = new Html(
  '<div class="logo"><svg viewBox="0 0 32 32" aria-hidden="true"><rect width="32" height="32" rx="9" fill="#0063be"/><path d="M7 10h5l4 10 4-10h5l-7 15h-4z" fill="#fff"/></svg>Vantoro</div>',
);

/** A web page of the brand. */
export function page(title: string, content: Html, language = 'en'): string {
  return html`<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
${styles}
</head>
<body>${content}</body>
</html>`.text;
}
