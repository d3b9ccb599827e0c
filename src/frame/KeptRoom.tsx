import type { ReactNode } from 'react';
import { View } from 'react-native';
import { storageOperations } from '../store/connectors/withStorage';
import { useAppSelector, useOperations } from '../store/hooks';

interface KeptRoomProps {
  /** Tells the parts of all pages apart. */
  name: string;
  isLoading: boolean;
  /** The height that it has for most people, for the first time. */
  usualHeight: number;
  children?: ReactNode;
}

/**
 * Around a part of a page that loads. Until it is there it has the room that it took the last time,
 * so that what follows needn't move.
 */
export function KeptRoom({ name, isLoading, usualHeight, children }: KeptRoomProps) {
  const { setPartHeight } = useOperations(storageOperations);
  const height = useAppSelector(({ storage }) => storage.partHeights?.[name] ?? usualHeight);
  return (
    <View
      style={isLoading && { height }}
      testID={`room-${name}`}
      onLayout={({ nativeEvent }) => {
        if (!isLoading) setPartHeight(name, nativeEvent.layout.height);
      }}
    >
      {children}
    </View>
  );
}
