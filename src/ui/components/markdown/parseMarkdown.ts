import MarkdownIt, { type Token } from 'markdown-it';

export type MarkdownNode = {
  type: string;
  text: string;
  /** Of a heading: 1 to 6. */
  level: number;
  /** Of a link. */
  address: string;
  children: MarkdownNode[];
};

// Translated texts use headings, lists, bold, italic and links. Any other syntax stays plain text.
const parser = new MarkdownIt('zero', { linkify: true }).enable([
  'heading',
  'list',
  'emphasis',
  'link',
  'autolink',
  'linkify',
]);
parser.linkify.set({ fuzzyLink: false, fuzzyEmail: false, fuzzyIP: false });
parser.normalizeLink = (address) => address;

/** The blocks of a text, each with its parts nested in it. */
export function parseMarkdown(source: string): MarkdownNode[] {
  return nest(parser.parse(source, {}));
}

/** The parser gives a flat list with an opening and a closing token around the parts of a block. */
function nest(tokens: Token[]): MarkdownNode[] {
  const root: MarkdownNode[] = [];
  const open = [root];
  for (const token of tokens) {
    if (token.nesting < 0) {
      open.pop();
      continue;
    }
    const node: MarkdownNode = {
      type: token.type.replace('_open', ''),
      text: token.content,
      level: Number(token.tag.slice(1)),
      address: String(token.attrGet('href') ?? ''),
      children: token.children ? nest(token.children) : [],
    };
    open.at(-1)?.push(node);
    if (token.nesting > 0) {
      open.push(node.children);
    }
  }
  return root;
}
