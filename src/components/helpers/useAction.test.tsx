/*
 * Checks that `useAction` drops a second run with the same key while the first is under way.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { useAction } from './useAction';

const wrapper = ({ children }: { children: ReactNode }) => <IntlProvider locale="en">{children}</IntlProvider>;

test('two taps in the same moment run an action once, and a later one runs it again', async () => {
  const action = jest.fn(async (_id: string) => undefined);
  const { result } = renderHook(() => useAction(action, { key: (id) => id }), { wrapper });
  // Taken once and used for all taps, so the lock can't depend on a new render.
  const { run } = result.current;
  // "soup" has a key of its own and isn't held up by "tea".
  await act(() => Promise.all([run('tea'), run('tea'), run('soup')]));
  expect(action.mock.calls).toEqual([['tea'], ['soup']]);
  await act(() => run('tea'));
  expect(action).toHaveBeenCalledTimes(3);
});
