/*
 * Shows parts of the checkout with fixed data, without a store or a server. One shelf holds the
 * options for sending and paying in their different states, the other a coupon, a card and badges.
 */
import { View } from 'react-native';
import { CheckoutHeader } from '../../../src/screens/checkout/sections/CheckoutHeader';
import BuyNowCouponRow from '../../../src/screens/marketplace/BuyNowCouponRow';
import { CreditCardPreview } from '../../../src/screens/marketplace/CreditCardPreview';
import { BalanceSection } from '../../../src/screens/paying/BalanceSection';
import { CheckoutSectionAccordian } from '../../../src/screens/paying/CheckoutSectionAccordian';
import { AddressInfo } from '../../../src/ui/orv/info/AddressInfo';
import { OrvStatusBadge } from '../../../src/ui/orv/info/OrvStatusBadge';
import { Shelf } from '../Shelf';

/**
 * For callbacks that the widgets are given but whose effect doesn't matter here.
 */
const ignore = () => undefined;

/**
 * The details sit one level down, under a second card, and the whole object is what the preview is
 * given.
 */
const card = {
  card: { brand: 'visa', last4: '4242', exp_month: 4, exp_year: 2030 },
};

/**
 * The columns fill the row up to 560. On a page 412 wide, the gallery's padding of 16 on either
 * side leaves 380, and at 1280 the limit of 560 applies. The balance of 350 differs from the
 * applicable 120.5, so the two amounts can be told apart. Its box is passed as checked, and the
 * handler changes nothing.
 */
export default function Checkout() {
  return (
    <>
      <Shelf title="Options: chosen, not chosen, locked">
        <View style={{ width: '100%', maxWidth: 560 }}>
          <CheckoutHeader sectionNumber={1} title="Select Destination" />
          <CheckoutSectionAccordian title="Send to Address" icon="shipping-address" state>
            <AddressInfo
              name="Dana Reed"
              addressLine1="12 Oak St"
              city="Springfield"
              state="IL"
              zipcode="62701"
              country="US"
            />
          </CheckoutSectionAccordian>
          <CheckoutSectionAccordian title="Send to the Vault" icon="drop-off-pick-up" />
          <CheckoutSectionAccordian
            title="Cryptocurrency"
            icon="crypto"
            disableClick
            greyOutWhenDisabled
            greyTextWhenDisabled
          />
          <BalanceSection
            totalBalance={350}
            applicableBalance={120.5}
            useBalanceChecked
            setUseBalanceChecked={ignore}
          />
        </View>
      </Shelf>
      <Shelf title="Coupon, card, badges">
        <View style={{ width: '100%', maxWidth: 560, gap: 12 }}>
          <BuyNowCouponRow coupon={{ code: 'welcome10', value: 10 }} removeCoupon={ignore} />
          <CreditCardPreview card={card} />
          <OrvStatusBadge mainText="Payouts" status="Complete" icon="Checkmark-Circle-1" />
          <OrvStatusBadge mainText="No address" status="" delimiter=" " icon="Error-Circle-1" />
        </View>
      </Shelf>
    </>
  );
}
