import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Platform, type TextProps } from 'react-native';
import { Text, type TextHandle } from '../../../ui/components/Text';

const MINIMUM_SCALE = 0.7;

/** Texts side by side. */
class Row {
  private readonly texts = new Set<HTMLElement>();

  add(text: HTMLElement): void {
    this.texts.add(text);
  }

  remove(text: HTMLElement): void {
    this.texts.delete(text);
    this.fit();
  }

  /** All get as small as the one that has the least room. */
  fit(): void {
    const texts = [...this.texts];
    for (const { style } of texts) {
      style.fontSize = '';
    }
    const scale = Math.min(1, ...texts.map(getScale));
    if (scale < 1) {
      const sizes = texts.map((text) => Number.parseFloat(getComputedStyle(text).fontSize));
      texts.forEach(({ style }, index) => {
        style.fontSize = `${sizes[index] * scale}px`;
      });
    }
  }
}

function getScale({ clientWidth, scrollWidth }: HTMLElement): number {
  // Both widths are rounded.
  return clientWidth > 0 && scrollWidth > clientWidth
    ? Math.max(MINIMUM_SCALE, (clientWidth - 1) / scrollWidth)
    : 1;
}

const RowContext = createContext<Row | undefined>(undefined);

/** The fitting texts in it keep one size. Phones shrink each on its own. */
export function FittingRow({ children }: { children: ReactNode }) {
  const [row] = useState(() => new Row());
  return <RowContext value={row}>{children}</RowContext>;
}

/** A text on one line, which gets smaller before it is cut. Phones do it by themselves. */
export function FittingText(props: Omit<TextProps, 'onLayout'>) {
  const text = useRef<TextHandle>(null);
  const [own] = useState(() => new Row());
  const row = useContext(RowContext) ?? own;
  useEffect(() => {
    const element = asElement(text.current);
    return element ? () => row.remove(element) : undefined;
  }, [row]);
  const fit = () => {
    const element = asElement(text.current);
    if (element) {
      row.add(element);
      row.fit();
    }
  };
  useLayoutEffect(fit);
  return (
    <Text
      ref={text}
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={MINIMUM_SCALE}
      onLayout={fit}
      {...props}
    />
  );
}

const asElement = (text: unknown): HTMLElement | undefined =>
  Platform.OS === 'web' && text instanceof HTMLElement ? text : undefined;
