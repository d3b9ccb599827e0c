/*
 * Shows the loading placeholders one below the other: first each listed pallet under its name,
 * then a full-width bar, the empty grid and the redirect message.
 */
import { View } from 'react-native';
import { OrvContentLoader } from '../../../src/ui/orv/loaders/OrvContentLoader';
import { OrvEmptyGridLoader } from '../../../src/ui/orv/loaders/OrvEmptyGridLoader';
import { RedirectLoader } from '../../../src/ui/orv/loaders/RedirectLoader';
import { OrvText } from '../../../src/ui/orv/OrvText';

/**
 * `as const` keeps the literal names; as plain strings they would not fit a prop typed by pallet
 * name.
 */
const pallets = [
  'TEXT',
  'SINGLE_LOADING_BAR',
  'BILLING_TOTAL',
  'SHIPPING_ADDRESS',
  'THREE_DOTS',
  'FADING_LIST',
] as const;

export default function Loaders() {
  return (
    <>
      {pallets.map((pallet) => (
        <View key={pallet}>
          <OrvText>{pallet}</OrvText>
          <OrvContentLoader pallet={pallet} />
        </View>
      ))}
      <OrvContentLoader pallet="SINGLE_LOADING_BAR" width="100%" />
      <OrvEmptyGridLoader />
      <RedirectLoader message="Fetching User Info" />
    </>
  );
}
