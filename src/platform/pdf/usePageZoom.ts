import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';

const MAX_ZOOM = 5;
const DOUBLE_CLICK_ZOOM = 2.5;
const WHEEL_SPEED = 0.01;

type Point = { clientX: number; clientY: number };

const distance = (a: Point, b: Point) => Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY);
const middle = (a: Point, b: Point): Point => ({
  clientX: (a.clientX + b.clientX) / 2,
  clientY: (a.clientY + b.clientY) / 2,
});

/**
 * How far two fingers, a double click or a trackpad have enlarged what scrolls inside the frame. The point under them
 * stays in its place. 1 is as wide as the frame.
 */
export function usePageZoom(frame: RefObject<HTMLElement | null>): number {
  const [zoom, setZoom] = useState(1);
  const shown = useRef({ zoom: 1, x: 0, y: 0 });

  useEffect(() => {
    const element = frame.current;
    let fingers: { distance: number; zoom: number } | undefined;

    const zoomTo = (target: number, { clientX, clientY }: Point) => {
      const { left, top } = element?.getBoundingClientRect() ?? { left: 0, top: 0 };
      shown.current.x = clientX - left;
      shown.current.y = clientY - top;
      setZoom(Math.min(Math.max(target, 1), MAX_ZOOM));
    };
    const onWheel = (event: WheelEvent) => {
      // Browsers tell a pinch on a trackpad this way.
      if (event.ctrlKey) {
        event.preventDefault();
        zoomTo(shown.current.zoom * Math.exp(-event.deltaY * WHEEL_SPEED), event);
      }
    };
    const onTouchStart = ({ touches: [first, second] }: TouchEvent) => {
      fingers = second && { distance: distance(first, second), zoom: shown.current.zoom };
    };
    const onTouchMove = (event: TouchEvent) => {
      const [first, second] = event.touches;
      if (fingers && second) {
        event.preventDefault();
        zoomTo((fingers.zoom * distance(first, second)) / fingers.distance, middle(first, second));
      }
    };
    const onDoubleClick = (event: MouseEvent) =>
      zoomTo(shown.current.zoom > 1 ? 1 : DOUBLE_CLICK_ZOOM, event);

    element?.addEventListener('wheel', onWheel, { passive: false });
    element?.addEventListener('touchstart', onTouchStart, { passive: true });
    element?.addEventListener('touchmove', onTouchMove, { passive: false });
    element?.addEventListener('dblclick', onDoubleClick);
    return () => {
      element?.removeEventListener('wheel', onWheel);
      element?.removeEventListener('touchstart', onTouchStart);
      element?.removeEventListener('touchmove', onTouchMove);
      element?.removeEventListener('dblclick', onDoubleClick);
    };
  }, [frame]);

  useLayoutEffect(() => {
    const { zoom: before, x, y } = shown.current;
    const growth = zoom / before;
    shown.current.zoom = zoom;
    frame.current?.scrollTo(
      (frame.current.scrollLeft + x) * growth - x,
      (frame.current.scrollTop + y) * growth - y,
    );
  }, [zoom, frame]);

  return zoom;
}
