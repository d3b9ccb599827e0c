import { fireEvent, render, screen } from '@testing-library/react-native';
import { BalanceSection } from './BalanceSection';

const [tick, reportFees, reportTax] = [jest.fn(), jest.fn(), jest.fn()];

const props = {
  totalBalance: 350,
  applicableBalance: 120.5,
  useBalanceChecked: false,
  setUseBalanceChecked: tick,
  setPaymentFees: reportFees,
  setTaxFee: reportTax,
};

test('the tick is the caller’s: a press only asks for it', () => {
  render(<BalanceSection {...props} isActive={false} sectionFees={5} />);
  const box = screen.getByRole('checkbox');
  expect(box).toHaveTextContent('Use $120.50 of your $350.00 Velmor balance');
  fireEvent.press(box);
  fireEvent.press(box);
  expect(tick.mock.calls).toEqual([[true], [true]]);
  expect(reportFees).not.toHaveBeenCalled();
});

test('its costs are told while it pays, 0 included, and again to whoever lost them', () => {
  const { rerender } = render(<BalanceSection {...props} isActive sectionFees={0} />);
  expect(reportFees).toHaveBeenCalledWith(0);
  expect(reportTax).not.toHaveBeenCalled();
  const again = jest.fn();
  rerender(
    <BalanceSection {...props} isActive sectionFees={0} taxFee={8} setPaymentFees={again} />,
  );
  expect(again).toHaveBeenCalledWith(0);
  expect(reportTax).toHaveBeenCalledWith(8);
});
