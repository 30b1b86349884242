import { _buildGalleryImages } from './buildGalleryImages';
import { groupImages } from './useGalleryGrouper';
import { getTurnedPages, isClosingDrag, isVerticalDrag } from './viewerGesture';

const images = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ url: `${index}`, thumbnailUrl: '' }));

test.each([
  { pattern: [[1], [1, 2, 3], [1, 2, 3]], count: 10, lengths: [1, 3, 3, 1, 2] },
  { pattern: [[1, 2], [], [1]], count: 5, lengths: [2, 1, 2] },
  { pattern: [[]], count: 4, lengths: [1, 3] },
  { pattern: [], count: 0, lengths: [] },
])('$count pictures form groups of $lengths', ({ pattern, count, lengths }) => {
  const groups = groupImages(pattern, images(count));
  expect(groups.map(({ length }) => length)).toEqual(lengths);
  expect(groups.flat().map(({ imageIndex }) => imageIndex)).toEqual([...Array(count).keys()]);
});

test('gallery images have a secure address, and there are none without addresses', () => {
  const secure = (url: string) => `https:${url}`;
  expect(_buildGalleryImages(secure, ['//a.example/1.jpg'])).toEqual([
    { url: 'https://a.example/1.jpg', thumbnailUrl: 'https://a.example/1.jpg' },
  ]);
  expect(_buildGalleryImages(secure, undefined)).toEqual([]);
});

describe('a drag over the full-screen picture', () => {
  test.each([
    { translationY: 399, velocityY: 0, closes: false },
    { translationY: 60, velocityY: 1200, closes: true },
    { translationY: 500, velocityY: -400, closes: false },
    { translationY: -300, velocityY: -3000, closes: false },
  ])('closes it when it would end below the middle: %p', ({ closes, ...drag }) =>
    expect(isClosingDrag(drag, 800)).toBe(closes),
  );

  test('follows the direction in which it is going', () => {
    const drag = { translationX: 12, translationY: 10, velocityX: 0, velocityY: 100 };
    expect(isVerticalDrag(drag)).toBe(true);
    expect(isVerticalDrag({ ...drag, velocityX: -200 })).toBe(false);
  });

  test.each([
    { translationX: -199, velocityX: 0, pages: 0 },
    { translationX: -200, velocityX: 0, pages: 1 },
    { translationX: 50, velocityX: 600, pages: -1 },
  ])('turns $pages pages at $translationX', ({ pages, ...drag }) =>
    expect(getTurnedPages(drag, 400)).toBe(pages),
  );
});
