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

const styles = new Html(`<style>
:root { --ink: #1f2b3d; --soft: #5d6b7e; --line: #dfe5ec; --ground: #f3f6f9; --brand: #0a6ebd; --warm: #e4572e; }
* { box-sizing: border-box; }
body { margin: 0; color: var(--ink); background: var(--ground); font: 16px/1.45 "Open Sans", "Segoe UI", system-ui, sans-serif; }
h1 { margin: 0 0 4px; font-size: 26px; line-height: 1.2; }
p { margin: 0 0 16px; }
a { color: var(--brand); }
.soft { color: var(--soft); }
.small { font-size: 14px; }
.card { background: #fff; border-radius: 16px; padding: 24px; box-shadow: 0 1px 2px #1f2b3d14, 0 8px 24px #1f2b3d0f; }
button, .button { min-height: 48px; padding: 0 20px; border: 0; border-radius: 24px; background: var(--brand); color: #fff; font: inherit; font-weight: 600; cursor: pointer; }
button:hover { filter: brightness(1.06); }
:focus-visible { outline: 3px solid #ffb703; outline-offset: 2px; }
.logo { display: flex; align-items: center; gap: 10px; font-weight: 700; font-size: 20px; }
.logo svg { width: 32px; height: 32px; }
</style>`);

export const logo = new Html(
  '<div class="logo"><svg viewBox="0 0 32 32" aria-hidden="true"><rect width="32" height="32" rx="9" fill="#0a6ebd"/><path d="M7 10h5l4 10 4-10h5l-7 15h-4z" fill="#fff"/></svg>Vantoro</div>',
);

/** A web page of the brand. */
export function page(title: string, content: Html): string {
  return html`<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
${styles}
</head>
<body>${content}</body>
</html>`.text;
}
