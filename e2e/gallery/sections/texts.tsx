/*
 * Shows the text styles, links, composed sentences, reserve labels, empty states and arrows in one
 * column. The data is fixed and written in place, apart from the type scale, which is read from
 * the theme. Handlers do nothing, while the links carry real targets.
 */
import { View } from 'react-native';
import { CheckSVG } from '../../../src/ui/icons/CheckSVG';
import { EmptyStateText } from '../../../src/ui/orv/info/EmptyStateText';
import { renderCurrentBidTextWithReserve } from '../../../src/ui/orv/info/renderCurrentBidTextWithReserve';
import { LinkButton } from '../../../src/ui/orv/LinkButton';
import { OrvAnchorButton } from '../../../src/ui/orv/OrvAnchorButton';
import { OrvArrows } from '../../../src/ui/orv/OrvArrows';
import { OrvDivider } from '../../../src/ui/orv/OrvDivider';
import { OrvText } from '../../../src/ui/orv/OrvText';
import { OrvActionForEmptyLot } from '../../../src/ui/orv/sentences/OrvActionForEmptyLot';
import { OrvTextWithActionItem } from '../../../src/ui/orv/sentences/OrvTextWithActionItem';
import { OrvTextWithMultipleLinks } from '../../../src/ui/orv/sentences/OrvTextWithMultipleLinks';
import { CommonTextStyles } from '../../../src/ui/theme/textStyles';
import { Shelf } from '../Shelf';

/**
 * Keeps the styles that set a font size themselves, so a style that only decorates text is left
 * out of the scale. The test looks for the key, and the name stays paired with its style for use
 * as label and React key.
 */
const scale = Object.entries(CommonTextStyles).filter(([, style]) => 'fontSize' in style);

/**
 * The joined sentences carry their own spaces: 'Please email ' ends with one and ' to complete
 * your payment.' begins with one, so trimming these strings would change what is being shown.
 */
export default function Texts() {
  // Both link texts occur word for word in the sentence they belong to, in the same order; change
  // one together with the other. One leads to a path in the app, the other is marked as an anchor
  // to an outside address. The reserve label is drawn for a met reserve, an unmet one and an empty
  // string.
  return (
    <>
      <Shelf title="Type scale">
        {scale.map(([name, style]) => (
          <OrvText key={name} style={style}>
            {name} 1952 Rookie Card
          </OrvText>
        ))}
      </Shelf>
      <Shelf title="Links">
        <LinkButton to="/buy">
          <OrvText style={CommonTextStyles.underlineText}>LinkButton</OrvText>
        </LinkButton>
        <OrvAnchorButton callBack={() => undefined}>
          <OrvText>OrvAnchorButton</OrvText>
        </OrvAnchorButton>
      </Shelf>
      <OrvDivider />
      <OrvTextWithMultipleLinks
        sentence="Your consignment of Rookie Card 1952 was sold. See the lot and the statement for what you get."
        splitSentence={[
          { text: 'Rookie Card 1952', linkData: { link: '/item/1' } },
          { text: 'statement', linkData: { link: 'https://example.com', useAnchor: true } },
        ]}
      />
      <OrvActionForEmptyLot
        firstSentence="You have no bids yet. See what is on auction "
        actionItem="here"
        lastSentence="."
        link="/buy"
      />
      <OrvTextWithActionItem
        firstSentence="Please email "
        actionItem="payments@example.com"
        lastSentence=" to complete your payment."
        link="mailto:payments@example.com"
      />
      <Shelf title="Reserve">
        {renderCurrentBidTextWithReserve('Current Bid', 'Reserve Met')}
        {renderCurrentBidTextWithReserve('Current Bid', 'Reserve Not Met')}
        {renderCurrentBidTextWithReserve('Current Bid', '')}
        <View style={{ backgroundColor: 'black', padding: 8 }}>
          <CheckSVG SVGFill="white" SVGWidth={24} SVGHeight={17} />
        </View>
      </Shelf>
      <EmptyStateText title="No purchases" subtitle="Won lots show up here." />
      <EmptyStateText title="No purchases" isLoading />
      <View style={{ height: 80, backgroundColor: '#eee', justifyContent: 'center' }}>
        <OrvArrows leftPress={() => undefined} rightPress={() => undefined} />
      </View>
    </>
  );
}
