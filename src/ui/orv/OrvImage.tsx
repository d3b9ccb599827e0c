import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';

const missingPicture = require('../../../assets/images/missing.png');

export interface OrvImageProps {
  src?: string;
  /** Stands in for a missing `src`. */
  srcSet?: string;
  alt?: string;
  /** The picture's box never changes, whatever loads into it: without a height it is a square. */
  style?: StyleProp<ImageStyle>;
  width?: number;
  /** "blur" lets the picture appear softly. */
  effect?: 'blur';
  /** Covers its box, and is cut where it doesn't fit. */
  isCropped?: boolean;
  /** Lies behind other things: covers its box, and leaves it empty instead of the placeholder. */
  isBackdrop?: boolean;
  onError?: () => void;
}

/** A picture from the network, or the placeholder when there is none. */
export function OrvImage({
  src,
  srcSet,
  alt,
  style,
  width,
  effect,
  isCropped,
  isBackdrop,
  onError,
}: OrvImageProps) {
  const uri = src || srcSet;
  const [missingUri, setMissingUri] = useState<string>();
  const isMissing = !uri || uri === missingUri;

  const fail: ImageProps['onError'] = () => {
    if (isMissing) return;
    setMissingUri(uri);
    onError?.();
  };

  return (
    <Image
      source={isMissing ? (isBackdrop ? null : missingPicture) : { uri }}
      // A recycled row must not show the picture of the row that it was before.
      recyclingKey={uri ?? 'missing'}
      alt={alt}
      accessibilityLabel={alt}
      contentFit={isMissing || isCropped || isBackdrop ? 'cover' : 'contain'}
      transition={effect === 'blur' ? 200 : 0}
      cachePolicy="memory-disk"
      onError={fail}
      style={[width ? [styles.square, { width }] : undefined, style]}
    />
  );
}

const styles = StyleSheet.create({ square: { aspectRatio: 1 } });
