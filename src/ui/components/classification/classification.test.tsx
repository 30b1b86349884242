import { render, screen } from '@testing-library/react-native';
import { StarClassification } from './StarClassification';
import { getStarClassificationType, StarClassificationType } from './starClassificationType';

test.each([
  ['de', StarClassificationType.Suns],
  ['en', StarClassificationType.Stars],
  ['fr', StarClassificationType.Stars],
])('%s knows a hotel by %p', (code, type) =>
  expect(getStarClassificationType({ getCurrentDisplayedLanguageCode: () => code })).toBe(type),
);

test.each([
  { stars: 5, icons: 5 },
  { stars: 4.5, icons: 4 },
  { stars: 0, icons: 0 },
  { stars: undefined, icons: 0 },
])('draws $icons icons for $stars', async ({ stars, icons }) => {
  await render(<StarClassification stars={stars} />);
  expect(screen.queryByRole('img')?.children ?? []).toHaveLength(icons);
});
