import { GlobalWorkerOptions, getDocument, type PDFPageProxy, PDFWorker } from 'pdfjs-dist';
import workerAddress from 'pdfjs-dist/build/pdf.worker.min.mjs';
import { type CSSProperties, type UIEvent, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { PdfProps } from './pdfTypes';
import { usePageZoom } from './usePageZoom';

/** Browsers draw nothing on a larger canvas. */
const MAX_DOTS = 16_000_000;

GlobalWorkerOptions.workerSrc = workerAddress;

/** One for all documents, begun before the first: the next one opens without a network. */
let worker: PDFWorker | undefined = new PDFWorker();

/** Shows every page of a document, as wide as its frame. Two fingers or a double click enlarge it. */
export default function PdfView({ source, onLoad, onPage, onError }: PdfProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([]);
  const frame = useRef<HTMLDivElement>(null);
  const zoom = usePageZoom(frame);
  const reportLoaded = useEffectEvent(onLoad);
  const reportPage = useEffectEvent(onPage);
  const reportFailure = useEffectEvent(onError);

  useEffect(() => {
    worker ??= new PDFWorker();
    const task = getDocument({ url: source, worker });
    async function load() {
      const pdf = await task.promise;
      return Promise.all(Array.from({ length: pdf.numPages }, (_, index) => pdf.getPage(index + 1)));
    }
    load().then(
      (loaded) => {
        const { width, height } = loaded[0].getViewport({ scale: 1 });
        setPages(loaded);
        reportLoaded({ width, height });
        reportPage(1, loaded.length);
      },
      (error) => {
        if (!task.destroyed) {
          // It may be the worker itself that couldn't be had.
          worker?.destroy();
          worker = undefined;
          reportFailure(error);
        }
      },
    );
    return () => void task.destroy();
  }, [source]);

  const findPage = ({ currentTarget: { scrollTop, clientHeight, children } }: UIEvent<HTMLDivElement>) => {
    const middle = scrollTop + clientHeight / 2;
    const begun = [...children].filter((page) => page instanceof HTMLElement && page.offsetTop <= middle);
    onPage(Math.max(begun.length, 1), pages.length);
  };

  return (
    <div ref={frame} style={frameStyle} onScroll={findPage}>
      {pages.map((page) => (
        <Page key={page.pageNumber} page={page} zoom={zoom} />
      ))}
    </div>
  );
}

type TextContent = Awaited<ReturnType<PDFPageProxy['getTextContent']>>;

/** `getTextContent` loops over the stream, which Safari can't. */
async function readText(page: PDFPageProxy): Promise<string> {
  const reader: ReadableStreamDefaultReader<TextContent> = page.streamTextContent().getReader();
  const texts: string[] = [];
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    texts.push(...part.value.items.map((item) => ('str' in item ? item.str : '')));
  }
  return texts.join(' ');
}

/** Drawn anew for each zoom, in as many dots as the screen has. Until then the last drawing stands there, stretched. */
function Page({ page, zoom }: { page: PDFPageProxy; zoom: number }) {
  const place = useRef<HTMLDivElement>(null);
  const [text, setText] = useState<string>();
  const { width, height } = page.getViewport({ scale: 1 });

  useEffect(() => {
    const canvas = document.createElement('canvas');
    const shownWidth = (place.current?.parentElement?.clientWidth ?? 0) * zoom;
    const scale = Math.min(
      (shownWidth * window.devicePixelRatio) / width,
      Math.sqrt(MAX_DOTS / (width * height)),
    );
    const viewport = page.getViewport({ scale });
    Object.assign(canvas, { width: Math.round(viewport.width), height: Math.round(viewport.height) });
    Object.assign(canvas.style, { display: 'block', width: '100%', height: '100%' });
    const task = page.render({ canvas, viewport });
    task.promise.then(
      () => place.current?.replaceChildren(canvas),
      () => undefined, // The next zoom has cancelled it.
    );
    return () => task.cancel();
  }, [page, zoom, width, height]);

  // A drawing can't be read out.
  useEffect(() => {
    readText(page).then(setText, () => undefined);
  }, [page]);

  return (
    <div
      ref={place}
      role="img"
      aria-label={text}
      style={{ width: `${zoom * 100}%`, aspectRatio: `${width} / ${height}` }}
    />
  );
}

const frameStyle: CSSProperties = {
  flex: 1,
  // The pages tell their places in it.
  position: 'relative',
  overflow: 'auto',
  // Two fingers enlarge the document, not the page of the browser.
  touchAction: 'pan-x pan-y',
};
