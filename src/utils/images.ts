import { Dimensions } from 'react-native';
import { ResponsiveImgBreakpoint } from '../config/breakpoints';
import { ImageSizeEnum } from '../config/enums';
import { env } from '../config/env';
import type { Lot } from '../types/lot';
import type { AccountOffer } from '../types/offer';

/** One picture of a lot in all its sizes. */
export interface LotSliderImage {
  small?: string;
  medium?: string;
  large?: string;
  extraLarge?: string;
}

/** Stands for a lot without pictures. */
export const LOT_PLACEHOLDER = `${env.cloudFrontURL}/assets/images/lot/no_logo`;
const AUCTION_PLACEHOLDER = `${env.cloudFrontURL}/assets/images/onboarding/sample-lots-black-background.jpg`;

/** The suffix of the picture size that suits the window. */
export function checkForImageType(isZoomed = false): string {
  if (isZoomed) return ImageSizeEnum.zoom;
  const { width } = Dimensions.get('window');
  if (width <= ResponsiveImgBreakpoint.mobile) return ImageSizeEnum.small;
  return width <= ResponsiveImgBreakpoint.tablet ? ImageSizeEnum.medium : ImageSizeEnum.large;
}

/** Older lots name their pictures by a path or an address, newer ones by the file name alone. */
export function getFilenameForLegacyImage({ imageIdentifier }: { imageIdentifier: string }) {
  if (!imageIdentifier.includes('/')) return imageIdentifier;
  const [fileName = ''] = imageIdentifier.slice(imageIdentifier.lastIndexOf('/') + 1).split('?');
  return fileName;
}

/** A lot picture's address, to which the suffix of a size is added. */
export function getCloudFrontImageUrl({ lotId, imageName }: { lotId: string; imageName: string }) {
  return `${env.cloudFrontURL}/public/Lots/${lotId}/${imageName}`;
}

export function getImageUrl({
  lotId,
  imageIdentifier,
}: {
  lotId: string;
  imageIdentifier: string;
}): string {
  const imageName = getFilenameForLegacyImage({ imageIdentifier });
  return getCloudFrontImageUrl({ lotId, imageName });
}

export function getAuctionImageUrl({
  auctionId,
  imageName,
}: {
  auctionId: string;
  imageName?: string;
}): string {
  if (!imageName) return AUCTION_PLACEHOLDER;
  return `${env.cloudFrontURL}/public/Auctions/${auctionId}/${imageName}${checkForImageType()}`;
}

export function getBannerImageUrl({ bannerId }: { bannerId: string | number }): string {
  return `${env.cloudFrontURL}/public/CarouselImages/home/${bannerId}${checkForImageType()}`;
}

/** The small picture of a lot, or the placeholder. Names may be whole addresses already. */
export function createLotImageURL(lotId?: string, imageName?: string): string {
  if (imageName && /https?:\/\//.test(imageName)) return imageName;
  if (!lotId || !imageName) return LOT_PLACEHOLDER;
  return getCloudFrontImageUrl({ lotId, imageName }) + ImageSizeEnum.small;
}

export function createThumbnailImageURL(
  lot: Pick<Lot, 'lot_id' | 'external_images' | 'primary_image_name' | 'thumbnail_name'>,
): string {
  return (
    lot.external_images?.[0]?.small ||
    createLotImageURL(lot.lot_id, lot.primary_image_name || lot.thumbnail_name)
  );
}

/** The picture of an offer as a list of sources by width, or the lot placeholder. */
export function createOfferResponsiveImageURL({ lotImages }: Pick<AccountOffer, 'lotImages'>) {
  const { small, medium, large } = lotImages?.[0] ?? {};
  if (!small || !medium || !large) return LOT_PLACEHOLDER;
  const { mobile, tablet, desktop } = ResponsiveImgBreakpoint;
  return [`${small} ${mobile}w`, `${medium} ${tablet}w`, `${large} ${desktop}w`].join(',\n      ');
}

/** All pictures of a lot. Those hosted elsewhere take the place of the stored ones. */
export function returnLotImagesForSlider(
  lot: Pick<Lot, 'lot_id' | 'external_images' | 'images'>,
): LotSliderImage[] {
  if (lot.external_images?.length) {
    return lot.external_images.map(({ small, medium, large, xlarge }) => {
      return { small, medium, large, extraLarge: xlarge };
    });
  }
  return (lot.images ?? []).map((imageIdentifier) => {
    const address = getImageUrl({ lotId: lot.lot_id, imageIdentifier });
    return {
      small: address + ImageSizeEnum.small,
      medium: address + ImageSizeEnum.medium,
      large: address + ImageSizeEnum.large,
      extraLarge: address + ImageSizeEnum.zoom,
    };
  });
}

/** Scales a size to a target width or to a target height; given both, it stays as it is. */
export function calculateResize(
  height: number,
  width: number,
  targetWidth?: number,
  targetHeight?: number,
): { width: number; height: number } {
  if (targetWidth && !targetHeight) {
    return { width: targetWidth, height: (height * targetWidth) / width };
  }
  if (targetHeight && !targetWidth) {
    return { width: (width * targetHeight) / height, height: targetHeight };
  }
  return { width, height };
}

/** The size of a picture of the app itself. Nothing knows it before the picture is drawn. */
export function resolveAssetSourceForWeb(_source: unknown): { width: number; height: number } {
  return { width: 0, height: 0 };
}

interface ResizeOptions {
  /** A picture of the app itself. One from the network has no size until it is there. */
  source?: unknown;
  url?: string;
  myWidth?: number;
  myHeight?: number;
}

/** Scales a picture as `calculateResize` does; nothing by nothing if its size isn't known. */
export function resizeOrvImage({ source, myWidth, myHeight }: ResizeOptions) {
  const { width, height } = resolveAssetSourceForWeb(source);
  return width && height
    ? calculateResize(height, width, myWidth, myHeight)
    : { width: 0, height: 0 };
}
