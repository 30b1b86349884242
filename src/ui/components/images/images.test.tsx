import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Text } from '../Text';
import { CVFastImage } from './CVFastImage';
import { FastImageWithPlaceholder, FastImageWithPlaceholderType } from './FastImageWithPlaceholder';
import { ImagePlaceholder } from './ImagePlaceholder';

const picture = () => screen.UNSAFE_getByType(Image);
const hasPlaceholder = () => screen.UNSAFE_queryByType(ImagePlaceholder) !== null;
const draw = (source: string | undefined) => <CVFastImage source={source} placeholder="aIconsAccount" />;

test('a placeholder stands in for the picture that failed, not for the next one', async () => {
  const { rerender } = await render(draw('https://pictures.example/gone.png'));
  await fireEvent(picture(), 'error', { error: '404' });
  await rerender(draw('https://pictures.example/gone.png'));
  expect(hasPlaceholder()).toBe(true);
  await rerender(draw('https://pictures.example/there.png'));
  expect(picture().props.source).toEqual({ uri: 'https://pictures.example/there.png' });
  await fireEvent(picture(), 'load', { source: { width: 1, height: 1 } });
  expect(hasPlaceholder()).toBe(false);
});

test.each(['https://pictures.example/room.png', undefined])(
  'what lies over a picture waits for the end of its loading (%p)',
  async (source) => {
    const onLoadEnd = jest.fn();
    await render(
      <FastImageWithPlaceholder
        type={FastImageWithPlaceholderType.Card}
        source={source}
        onLoadEnd={onLoadEnd}
      >
        <Text>1/12</Text>
      </FastImageWithPlaceholder>,
    );
    if (source) {
      expect(screen.queryByText('1/12')).toBeNull();
      await fireEvent(picture(), 'loadEnd');
    }
    expect(screen.getByText('1/12')).toBeOnTheScreen();
    expect(onLoadEnd).toHaveBeenCalledTimes(1);
  },
);

test('a photo fades in the first time only', async () => {
  const photo = (
    <FastImageWithPlaceholder
      type={FastImageWithPlaceholderType.Card}
      source="https://pictures.example/sea.png"
    />
  );
  const { unmount } = await render(photo);
  expect(picture().props.transition).toBeGreaterThan(0);
  await fireEvent(picture(), 'load', { source: { width: 1, height: 1 } });
  await unmount();
  await render(photo);
  expect(picture().props.transition).toBe(0);
});
