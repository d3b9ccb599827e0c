/*
 * Shows the widgets for choosing, explaining and paging, followed by the toasts. The values are
 * fixed and the handlers passed in do nothing, so this component keeps no state of its own.
 * Variants of a widget stand next to each other on a shelf, and the shelf's title names them in
 * the same order.
 */
import { View } from 'react-native';
import { OrvIcomoonIcon } from '../../../src/ui/icons/OrvIcomoonIcon';
import { OrvAccordion } from '../../../src/ui/orv/controls/OrvAccordion';
import { OrvRadioButton } from '../../../src/ui/orv/controls/OrvRadioButton';
import { SwitchButton } from '../../../src/ui/orv/controls/SwitchButton';
import { InfoRow } from '../../../src/ui/orv/info/InfoRow';
import { OrvPopup } from '../../../src/ui/orv/info/OrvPopup';
import { OrvText } from '../../../src/ui/orv/OrvText';
import { ErrorToast } from '../../../src/ui/orv/toasts/ErrorToast';
import { InfoToast } from '../../../src/ui/orv/toasts/InfoToast';
import { SuccessToast } from '../../../src/ui/orv/toasts/SuccessToast';
import { QuorPagination } from '../../../src/ui/quor/QuorPagination';
import { color } from '../../../src/ui/theme/tokens';
import { Shelf } from '../Shelf';

/**
 * Serves both the page bars and the toasts: a tap on either changes nothing in the values passed
 * here.
 */
const ignore = () => undefined;

/**
 * No choice is passed along with these two, so the radio buttons appear in their initial state.
 */
const sorts = [
  { value: 'ending', title: 'Ending soon' },
  { value: 'new', title: 'Newly listed' },
];

/**
 * Shared by the two switches with texts, which differ only in startOnLeft. The fixed button width
 * of 125 is half the switch's 250, so the button covers one of the two sides. The texts on the
 * button and on the track are the same pairs.
 */
const shopSwitch = {
  buttonWidth: 40,
  fixedButtonWidth: 125,
  switchWidth: 250,
  buttonPadding: 0,
  buttonBorderWidth: 1,
  buttonBorderColor: color.lightStroke1,
  switchBorderWidth: 1,
  switchBorderColor: color.lightStroke1,
  switchBackgroundColor: color.lightBackground2,
  buttonTextLeft: 'Auction',
  buttonTextRight: 'Marketplace',
  switchLeftText: 'Auction',
  switchRightText: 'Marketplace',
};

/**
 * The page bars are chosen by their numbers. 100 entries at 10 a page make 10 pages, so page 5 has
 * neighbours on both sides and page 1 has none before it. 12 entries at 12 a page make a single
 * page, with nowhere to go in either direction.
 */
export default function Choices() {
  return (
    <>
      <Shelf title="Radio buttons">
        <OrvRadioButton options={sorts} />
      </Shelf>
      <Shelf title="Accordion: open, closed">
        <OrvAccordion title="Category" state>
          <OrvText>Comics</OrvText>
        </OrvAccordion>
        <OrvAccordion title="Grade">
          <OrvText>Mint</OrvText>
        </OrvAccordion>
      </Shelf>
      <Shelf title="Switch: plain, and with texts at either end">
        <SwitchButton />
        <SwitchButton startOnLeft />
        <SwitchButton {...shopSwitch} />
        <SwitchButton {...shopSwitch} startOnLeft />
      </Shelf>
      <Shelf title="Info row, popup">
        <View style={{ width: 380 }}>
          <InfoRow title="Hammer price">
            <OrvText>$1,250</OrvText>
          </InfoRow>
          <InfoRow title="Buyer's premium">
            <OrvPopup content={<OrvText>20% of the hammer price</OrvText>} pallet="WITHBUTTON">
              <OrvIcomoonIcon name="question-circle-o" size={16} accessibilityLabel="Help" />
            </OrvPopup>
          </InfoRow>
        </View>
      </Shelf>
      <Shelf title="Page bar: full, first page and compact, arrows only">
        <QuorPagination currentPage={5} totalCount={100} pageSize={10} onPageChange={ignore} />
        <QuorPagination
          currentPage={1}
          totalCount={100}
          pageSize={10}
          onPageChange={ignore}
          compactView
        />
        <QuorPagination
          currentPage={1}
          totalCount={12}
          pageSize={12}
          onPageChange={ignore}
          onlyPrevNext
        />
      </Shelf>
      <Shelf title="Toasts">
        <SuccessToast text1="Account successfully verified" hide={ignore} />
        <ErrorToast text1="Your bid wasn't placed" text2="The lot has ended." hide={ignore} />
        <InfoToast text1="Bidding has been extended" hide={ignore} />
      </Shelf>
    </>
  );
}
