import { prefetchImages } from './imagePrefetch';

it('asks for pictures once the frame that is being made has been drawn', () => {
  jest.useFakeTimers();
  const asked: string[] = [];
  const frames: (() => void)[] = [];
  class PictureOfPage {
    set src(address: string) {
      asked.push(address);
    }
  }
  const { Image, requestAnimationFrame } = globalThis;
  Object.assign(globalThis, {
    Image: PictureOfPage,
    requestAnimationFrame: (draw: () => void) => frames.push(draw),
  });
  try {
    prefetchImages(['https://images.example/1.jpg', 'https://images.example/2.jpg']);
    jest.runAllTimers();
    frames.forEach((draw) => void draw());
    expect(asked).toEqual([]);
    jest.runAllTimers();
    expect(asked).toEqual(['https://images.example/1.jpg', 'https://images.example/2.jpg']);
  } finally {
    Object.assign(globalThis, { Image, requestAnimationFrame });
    jest.useRealTimers();
  }
});
