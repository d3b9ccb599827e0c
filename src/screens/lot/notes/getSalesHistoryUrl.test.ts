/*
 * Checks the whole query for each source of the picture: the lot's own images, its primary image
 * and an external one.
 */
import { env } from '../../../config/env';
import { getSalesHistoryUrl } from './getSalesHistoryUrl';

/**
 * Has `images` in each row but the second, so the third shows that an external picture goes first.
 */
const card = { title: 'Ace & Co', grading_company: 'GGS', grade: '9.5', images: ['a/b', 'c'] };
const cdn = encodeURIComponent(env.cloudFrontURL);

test.each([
  [card, `${cdn}/a%2Fb%403x`],
  [{ ...card, images: [], primary_image_name: 'front' }, `${cdn}/front`],
  [{ ...card, external_images: [{ large: 'https://x.test/l' }] }, 'https%3A%2F%2Fx.test%2Fl'],
])('sales of %j are searched with the picture %s', (lot, picture) => {
  const query = `condition=GGS%209.5&image=${picture}&title=Ace%20%26%20Co`;
  expect(getSalesHistoryUrl(lot)).toMatch(new RegExp(`^https://[\\w.-]+/search\\?${query}$`));
});
