/**
 * Makes the launcher icons, the splash image and the picture shown for missing ones from the brand's
 * sign: `npx tsx scripts/makeBrandImages.ts`.
 */
import { chromium } from '@playwright/test';
import { brandSign } from '../src/ui/icons/brandPaths';
import { findChromium } from './chromium.mjs';

interface Picture {
  file: string;
  size: number;
  /** Width of the sign as a share of the picture's. */
  share: number;
  sign: string;
  background?: string;
  /** Rounded corners, as a share of the size. */
  corner?: number;
}

const onBlack = { sign: '#FFFFFF', background: '#000000' };

const pictures: Picture[] = [
  { file: 'icon.png', size: 1024, share: 0.56, ...onBlack },
  // Launchers crop this one to a circle of two thirds of its width.
  { file: 'adaptive-icon.png', size: 1024, share: 0.4, sign: '#FFFFFF' },
  { file: 'splash.png', size: 512, share: 0.5, sign: '#FFFFFF' },
  { file: 'favicon.png', size: 48, share: 0.7, corner: 0.2, ...onBlack },
  {
    file: 'images/missing.png',
    size: 400,
    share: 0.3,
    sign: '#DCE0E7',
    background: '#F5F6F8',
  },
];

function draw({ size, share, sign, background = 'none', corner = 0 }: Picture) {
  const scale = (size * share) / 96;
  const offset = (size * (1 - share)) / 2;
  return `<svg width="${size}" height="${size}" style="display:block">
    <rect width="${size}" height="${size}" rx="${size * corner}" fill="${background}"/>
    <path d="${brandSign}" fill="${sign}" transform="translate(${offset} ${offset}) scale(${scale})"/>
  </svg>`;
}

async function make() {
  const browser = await chromium.launch({ executablePath: await findChromium() });
  const page = await browser.newPage();
  for (const picture of pictures) {
    const { size, file } = picture;
    await page.setViewportSize({ width: size, height: size });
    await page.setContent(`<body style="margin:0">${draw(picture)}</body>`);
    await page.screenshot({ path: `assets/${file}`, omitBackground: true });
  }
  await browser.close();
}

make();
