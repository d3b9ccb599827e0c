import { View } from 'react-native';
import { Provider } from 'react-redux';
import { BulkBidModal } from '../../../src/screens/lot/bulk/BulkBidModal';
import { createStore } from '../../../src/store/store';

const store = createStore();

/** On a phone a modal, in a wide window a panel beside the lot's card. */
export default function BulkBid() {
  return (
    <Provider store={store}>
      <View style={{ height: 700 }}>
        <BulkBidModal lotId="1" lotPrice={100} lotNumberOfBids={3} onClose={() => undefined} />
      </View>
    </Provider>
  );
}
