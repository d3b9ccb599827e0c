import { OrvEmptyGridLoader } from '../../../src/ui/orv/loaders/OrvEmptyGridLoader';
import { RedirectLoader } from '../../../src/ui/orv/loaders/RedirectLoader';
import { OrvContentLoader } from '../../../src/ui/orv/OrvContentLoader';
import { Shelf } from '../Shelf';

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
        <Shelf key={pallet} title={pallet}>
          <OrvContentLoader pallet={pallet} />
        </Shelf>
      ))}
      <Shelf title="A bar as wide as its parent">
        <OrvContentLoader pallet="SINGLE_LOADING_BAR" width="100%" />
      </Shelf>
      <OrvEmptyGridLoader />
      <RedirectLoader message="Fetching User Info" />
    </>
  );
}
