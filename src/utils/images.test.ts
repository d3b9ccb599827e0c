/*
 * Checks how picture addresses are built from lot, auction and offer records, and how sizes are
 * scaled. Expected addresses start from the configured host, so they hold whatever that is set to.
 * Only the choice of a suffix by window width needs a faked window.
 */
import { Dimensions } from 'react-native';
import { env } from '../config/env';
import {
  calculateResize,
  checkForImageType,
  createLotImageURL,
  createOfferResponsiveImageURL,
  createThumbnailImageURL,
  getAuctionImageUrl,
  getFilenameForLegacyImage,
  returnLotImagesForSlider,
} from './images';

const LOT_FOLDER = `${env.cloudFrontURL}/public/Lots/L1`;
const PLACEHOLDER = `${env.cloudFrontURL}/assets/images/lot/no_logo`;

function setWindowWidth(width: number) {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });
}

afterEach(() => jest.restoreAllMocks());

// Both limits are inclusive: 640 still takes the small picture and 1007 the medium one. Zoom
// ignores the width.
test.each([
  [640, '@1x'],
  [641, '@2x'],
  [1007, '@2x'],
  [1008, '@3x'],
])('a window %p wide takes pictures of the size %s', (width, suffix) => {
  setWindowWidth(width);
  expect(checkForImageType()).toBe(suffix);
  expect(checkForImageType(true)).toBe('@4x');
  expect(getAuctionImageUrl({ auctionId: 'A1', imageName: 'a.jpg' })).toBe(
    `${env.cloudFrontURL}/public/Auctions/A1/a.jpg${suffix}`,
  );
});

// The text after the last slash is "front.jpg?v=3", which is then cut at the question mark.
test.each([
  ['front.jpg', 'front.jpg'],
  ['lots/old/front.jpg?v=3', 'front.jpg'],
])('the picture %s has the file name %s', (imageIdentifier, fileName) => {
  expect(getFilenameForLegacyImage({ imageIdentifier })).toBe(fileName);
});

// Whole addresses pass through without a size suffix; an empty name counts as a missing one.
test.each([
  ['https://elsewhere.test/a.jpg', 'https://elsewhere.test/a.jpg'],
  ['http://localhost:4100/a.jpg', 'http://localhost:4100/a.jpg'],
  ['a.jpg', `${LOT_FOLDER}/a.jpg@1x`],
  ['', PLACEHOLDER],
  [undefined, PLACEHOLDER],
])('the picture name %p leads to %s', (imageName, address) => {
  expect(createLotImageURL('L1', imageName)).toBe(address);
});

test('pictures hosted elsewhere take the place of the stored ones', () => {
  const stored = { lot_id: 'L1', images: ['x/a.jpg'], primary_image_name: '', thumbnail_name: 'b' };
  const external = { small: 's', medium: 'm', large: 'l', xlarge: 'x' };

  expect(returnLotImagesForSlider({ ...stored, external_images: [external] })).toEqual([
    { small: 's', medium: 'm', large: 'l', extraLarge: 'x' },
  ]);
  expect(createThumbnailImageURL({ ...stored, external_images: [external] })).toBe('s');

  // An empty external list counts as none, and the folder in "x/a.jpg" is dropped.
  expect(returnLotImagesForSlider({ ...stored, external_images: [] })).toEqual([
    {
      small: `${LOT_FOLDER}/a.jpg@1x`,
      medium: `${LOT_FOLDER}/a.jpg@2x`,
      large: `${LOT_FOLDER}/a.jpg@3x`,
      extraLarge: `${LOT_FOLDER}/a.jpg@4x`,
    },
  ]);
  // The empty primary name gives way to the thumbnail name "b".
  expect(createThumbnailImageURL({ ...stored, external_images: [] })).toBe(`${LOT_FOLDER}/b@1x`);
});

test('an offer has a picture for each width only when all sizes exist', () => {
  const sizes = { small: 's', medium: 'm', large: 'l' };
  // The line break and six spaces are part of the separator, so the text must match exactly.
  expect(createOfferResponsiveImageURL({ lotImages: [sizes] })).toBe(
    's 640w,\n      m 1007w,\n      l 1366w',
  );
  expect(createOfferResponsiveImageURL({ lotImages: [{ ...sizes, large: undefined }] })).toBe(
    PLACEHOLDER,
  );
});

// The height comes first in the call. A target width of 100 gives a height of 100 * 100 / 200 =
// 50, while two targets change nothing.
test.each([
  [undefined, 50, { width: 100, height: 50 }],
  [100, undefined, { width: 100, height: 50 }],
  [10, 10, { width: 200, height: 100 }],
])('a picture of 200 by 100 resized to %p by %p', (targetWidth, targetHeight, size) => {
  expect(calculateResize(100, 200, targetWidth, targetHeight)).toEqual(size);
});
