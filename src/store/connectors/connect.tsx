import { type ComponentType, type FunctionComponent, memo } from 'react';
import { useAppSelector, useOperations } from '../hooks';
import type { AppDispatch, RootState } from '../store';

/** Props of which a connector gives some: those it gives must take what it gives. */
type PropsTaking<Given, Props> = {
  [Name in keyof Props]: Name extends keyof Given
    ? Given[Name] extends Props[Name]
      ? Props[Name]
      : Given[Name]
    : Props[Name];
};

/**
 * Makes a connector: `withHome(Screen)` draws the screen with the prop `home` and the operations of
 * that slice. It redraws when what `select` gives changes, so `select` must not make a new record
 * each time.
 */
export function connect<Name extends string, Slice, Operations extends object>(
  name: Name,
  select: (state: RootState) => Slice,
  createOperations: (dispatch: AppDispatch) => Operations,
) {
  type Given = Record<Name, Slice> & Operations;

  return function withSlice<Props extends PropsTaking<Given, Props>>(
    Component: ComponentType<Props>,
  ): FunctionComponent<Omit<Props, keyof Given>> {
    function Connected(props: Omit<Props, keyof Given>) {
      const slice = useAppSelector(select);
      const operations = useOperations(createOperations);
      const all = { ...props, [name]: slice, ...operations } as unknown as Props;
      return <Component {...all} />;
    }
    Connected.displayName = `${name}(${Component.displayName ?? Component.name})`;
    return memo(Connected);
  };
}
