/*
 * Draws the home banner, badges, the bulk-bid toast and the footer under one store, with banner
 * pictures made in code.
 */
import { useWindowDimensions, View } from 'react-native';
import { Provider } from 'react-redux';
import { Badges } from '../../../src/screens/home/banners/Badges';
import { Banner } from '../../../src/screens/home/banners/Banner';
import { Footer } from '../../../src/screens/home/footer/Footer';
import { BulkBidToast } from '../../../src/screens/lot/bulk/BulkBidToast';
import { createStore } from '../../../src/store/store';
import { Shelf } from '../Shelf';

const store = createStore();

/**
 * The title goes into the SVG as it stands, so it must not contain & or <, which would break the
 * markup. The encoding protects the address, above all the # of the colour.
 */
const banner = (id: string, title: string, fill: string) => ({
  id,
  title,
  url: '/buy',
  src: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="1600" height="500">
      <rect width="100%" height="100%" fill="${fill}"/>
      <text x="50%" y="50%" fill="white" font-size="90" text-anchor="middle">${title}</text>
    </svg>`,
  )}`,
});
const banners = [banner('1', 'Icons of the Game', '#BC5A41'), banner('2', 'Comics', '#50A36C')];

/** What stands at the head and the foot of the site's pages. */
export default function Site() {
  // Follows the window as it is resized; the banner gets 32 points less, so 358 in a window of
  // 390.
  const { width } = useWindowDimensions();
  // One badge is a lone space, and the remaining bid power is below zero: two odd inputs on
  // purpose-built props.
  return (
    <Provider store={store}>
      <Banner backgroundImgs={banners} width={width - 32} />
      <Shelf title="Badges">
        <Badges title="Grade" badges={['Rookie', ' ', 'Auto']} onClick={() => undefined} />
      </Shelf>
      <View style={{ height: 200 }}>
        <BulkBidToast
          bulkBidQueue={[{ lotId: '1', bidAmount: 250 }]}
          bidPowerRemainingAmount={-250}
        />
      </View>
      <Footer />
    </Provider>
  );
}
