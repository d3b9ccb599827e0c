/*
 * Builds the search address from the lot's condition, picture and title. Each part is encoded on
 * its own, so characters such as & in a title can't split the query.
 */
import { ImageSizeEnum } from '../../../config/enums';
import { env } from '../../../config/env';
import { appI18n } from '../../../i18n/i18n';
import { translationKeys } from '../../../i18n/laterTexts';
import type { Lot } from '../../../types/lot';

type SearchedLot = Pick<
  Lot,
  'title' | 'grading_company' | 'grade' | 'external_images' | 'images' | 'primary_image_name'
>;

/** The partner site's search for sales of cards like this one. */
export function getSalesHistoryUrl(lot: SearchedLot): string {
  const host = appI18n.string(translationKeys.singleLot.bidlotInfo.bidlotInfoKeys.vistrumURL);
  // 'GGS' and '9.5' give 'GGS 9.5'. A missing part takes its space with it, and without both the
  // condition is empty.
  const condition = [lot.grading_company, lot.grade].filter(Boolean).join(' ');
  const query = [
    `condition=${encodeURIComponent(condition)}`,
    `image=${getEncodedPicture(lot)}`,
    `title=${encodeURIComponent(lot.title ?? '')}`,
  ];
  return `https://${host}/search?${query.join('&')}`;
}

/**
 * The first external picture wins, then the first of `images` with the size suffix, then the
 * primary image without one.
 */
function getEncodedPicture({ external_images, images, primary_image_name }: SearchedLot): string {
  const external = external_images?.[0];
  if (external) return encodeURIComponent(external.xlarge ?? external.large ?? '');
  const name = images?.[0] ? `${images[0]}${ImageSizeEnum.large}` : (primary_image_name ?? '');
  return `${encodeURIComponent(env.cloudFrontURL)}/${encodeURIComponent(name)}`;
}
