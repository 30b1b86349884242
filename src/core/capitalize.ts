export function capitalize(text: string): string {
  const [first = ''] = text;
  return first.toUpperCase() + text.slice(first.length);
}

export function capitalizeAllWords(text: string): string {
  return text.split(' ').map(capitalize).join(' ');
}
