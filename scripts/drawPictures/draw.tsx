// Draws what phones show as pictures: for them hundreds of shapes are hundreds of views. Run it after changing a
// landscape or the coast: npx tsx --tsconfig scripts/drawPictures/tsconfig.json scripts/drawPictures/draw.tsx
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import type { ReactElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import Svg from 'react-native-svg';
import { CoastPicture } from '../../src/features/home/CoastPicture';
import { type CoastMood, coastMoods } from '../../src/features/home/coastMoods';
import { COAST_FIELD } from '../../src/features/home/coastShapes';
import { LANDSCAPE_FIELD, landscapes } from '../../src/ui/components/illustrations/landscapes';
import { ensureChromium, root } from '../lib/project.mjs';

/** Sharp on phones with four dots per point, at the width of the screen. */
const LANDSCAPE_DOTS = 4;
const COAST_DOTS = 3;
/** No phone is so wide that it shows more of the coast. */
const COAST_WIDTH = 450;
const QUALITY = 0.9;

type Size = { width: number; height: number };

async function draw(page: Page, path: string, picture: ReactElement, field: Size, dots: number) {
  const size = { width: field.width * dots, height: field.height * dots };
  const image = await page.evaluate(
    async ({ drawing, width, height, quality }) => {
      const source = new Image(width, height);
      source.src = URL.createObjectURL(new Blob([drawing], { type: 'image/svg+xml' }));
      await source.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      canvas.getContext('2d')?.drawImage(source, 0, 0, width, height);
      return canvas.toDataURL('image/webp', quality);
    },
    { ...size, drawing: renderToStaticMarkup(picture), quality: QUALITY },
  );
  writeFileSync(join(root, path), Buffer.from(image.slice(image.indexOf(',') + 1), 'base64'));
  console.log(path);
}

const cut = (field: Size, left: number, children: ReactElement) => (
  <Svg
    xmlns="http://www.w3.org/2000/svg"
    width={field.width}
    height={field.height}
    viewBox={`${left} 0 ${field.width} ${field.height}`}
  >
    {children}
  </Svg>
);

async function run() {
  const browser = await chromium.launch({ executablePath: ensureChromium(), args: ['--no-sandbox'] });
  const page = await browser.newPage();
  for (const [name, Drawing] of Object.entries(landscapes)) {
    const path = `src/ui/components/illustrations/landscapes/pictures/${name}.webp`;
    await draw(page, path, cut(LANDSCAPE_FIELD, 0, <Drawing />), LANDSCAPE_FIELD, LANDSCAPE_DOTS);
  }
  const { width, height } = COAST_FIELD;
  for (const mood of Object.keys(coastMoods) as CoastMood[]) {
    const field = { width: COAST_WIDTH, height };
    const coast = (
      <Svg width={width} height={height}>
        <CoastPicture mood={mood} />
      </Svg>
    );
    await draw(
      page,
      `src/features/home/coastPictures/${mood}.webp`,
      cut(field, (width - COAST_WIDTH) / 2, coast),
      field,
      COAST_DOTS,
    );
  }
  await browser.close();
}

void run();
