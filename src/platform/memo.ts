// eslint-disable-next-line no-restricted-imports -- This is what everyone else uses.
import { memo as memoAsReactDoes, type ComponentType } from 'react';
import { shallowEqual } from 'react-redux';

/**
 * React's `memo`, told how to compare. Without that, React 19.2 draws the component in a way of its own, in
 * which `useEffectEvent` goes on reading the properties and state of the first time.
 */
export const memo = <Component extends ComponentType<any>>(component: Component) =>
  memoAsReactDoes(component, shallowEqual);
