import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery } from 'react-native-zoom-toolkit';
import { OrvImage } from '../../../ui/orv/OrvImage';
import { color } from '../../../ui/theme/tokens';

export interface ZoomViewProps {
  pictures: (string | undefined)[];
  /** The same in their largest size, which takes the place of the smaller one once it is there. */
  largePictures: (string | undefined)[];
  index: number;
  onIndexChange: (index: number) => void;
}

/** Pictures to pinch, to tap twice, and to swipe through. */
export function ZoomView({ pictures, largePictures, index, onIndexChange }: ZoomViewProps) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  return (
    <GestureHandlerRootView
      style={styles.view}
      onLayout={({ nativeEvent: { layout } }) => {
        // As a style, its place would move each picture.
        setSize({ width: layout.width, height: layout.height });
      }}
    >
      {size ? (
        <Gallery
          data={pictures}
          initialIndex={index}
          onIndexChange={onIndexChange}
          keyExtractor={(_, place) => String(place)}
          renderItem={(picture, place) => (
            <ZoomedPicture src={picture} largeSrc={largePictures[place]} style={size} />
          )}
        />
      ) : null}
    </GestureHandlerRootView>
  );
}

interface ZoomedPictureProps {
  src?: string;
  largeSrc?: string;
  style: { width: number; height: number };
}

/** The largest size that can be loaded; without any, the placeholder. */
function ZoomedPicture({ src, largeSrc, style }: ZoomedPictureProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed || !largeSrc) return <OrvImage src={src} style={style} />;
  return (
    <Image
      source={{ uri: largeSrc }}
      placeholder={{ uri: src }}
      placeholderContentFit="contain"
      contentFit="contain"
      onError={() => setHasFailed(true)}
      style={style}
    />
  );
}

const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: color.white } });
