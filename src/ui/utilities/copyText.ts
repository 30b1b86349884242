import { clipboard } from '../../platform/clipboard';

/** Tells whether the text has reached the clipboard. */
export async function copyText(text: string): Promise<boolean> {
  clipboard.setString(text);
  return clipboard.getString().then(
    (copied) => copied === text,
    () => false,
  );
}
