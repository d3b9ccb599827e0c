/*
 * Shows the app's buttons and links side by side in their colours, shapes and states. OrvButton is
 * drawn once for each pallet and state, while the Quor widgets run through a list of colours and
 * then add a few single cases.
 */
import { View } from 'react-native';
import { OrvIcomoonIcon } from '../../../src/ui/icons/OrvIcomoonIcon';
import { OrvButton } from '../../../src/ui/orv/OrvButton';
import { type OrvButtonPallet, pallets } from '../../../src/ui/orv/OrvButton.pallets';
import { QuorButton } from '../../../src/ui/quor/QuorButton';
import { QuorLink } from '../../../src/ui/quor/QuorLink';
import { Shelf } from '../Shelf';

/**
 * One element shared by the icon examples of all pallets.
 */
const icon = (
  <OrvIcomoonIcon name="Checkmark-Circle-1" color="#829BA0" style={{ marginHorizontal: 6 }} />
);
/**
 * Kept by hand, unlike the pallets: a new colour appears here only once it is added. The const
 * assertion keeps the literal names, where a plain array would widen them to string.
 */
const colors = ['red', 'black', 'white', 'gray', 'empty'] as const;

/**
 * The pallets come from the keys of their own table, so a new one gets a shelf without a change
 * here. Each shelf spreads four sets of props over the same button, the empty set being the plain
 * one. The index can serve as key because the order of the states never changes.
 */
export default function Buttons() {
  return (
    <>
      {(Object.keys(pallets) as OrvButtonPallet[]).map((pallet) => (
        <Shelf key={pallet} title={`OrvButton ${pallet}: plain, icon, disabled, loading`}>
          {[
            {},
            { showIcon: true, customIcon: icon },
            { isDisabled: true },
            { isLoading: true },
          ].map((state, index) => (
            <View key={index} style={{ width: 180 }}>
              <OrvButton title="Place Bid" pallet={pallet} {...state} />
            </View>
          ))}
        </Shelf>
      ))}
      <Shelf title="QuorButton">
        {colors.map((color) => (
          <QuorButton
            key={color}
            title="Save Search"
            size="smallMedium"
            shape="pill"
            withBorder
            color={color}
          />
        ))}
        <QuorButton
          title="Apply"
          size="medium"
          shape="rounded"
          color="black"
          iconLeading={<OrvIcomoonIcon name="search" color="white" />}
        />
        <QuorButton title="Apply" size="medium" shape="rounded" color="black" disabled />
        <QuorButton title="Apply" size="medium" shape="rounded" color="black" isLoading />
      </Shelf>
      <Shelf title="QuorLink">
        {colors.map((color) => (
          <QuorLink
            key={color}
            title="Sales History"
            url="/"
            size="medium"
            shape="default"
            withBorder
            color={color}
          />
        ))}
        <QuorLink
          title="Sales History"
          url="/"
          size="full"
          shape="square"
          withBorder
          color="white"
        />
        <QuorLink title="Sales History" url="/" size="full" shape="square" disabled color="white" />
      </Shelf>
    </>
  );
}
