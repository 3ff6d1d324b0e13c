import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { useAutosave } from './useAutosave';

const wrapper = ({ children }: { children: ReactNode }) => <IntlProvider locale="en">{children}</IntlProvider>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a burst of changes is saved once, later changes after it, and nothing after the page has gone', async () => {
  const save = jest.fn(async () => {});
  const { result, unmount } = renderHook(() => useAutosave({ isOn: false, role: 'members' }, save), { wrapper });
  const change = (part: Parameters<(typeof result.current)[1]>[0]) => act(() => result.current[1](part));
  const wait = (msec: number) => act(() => jest.advanceTimersByTimeAsync(msec));

  await wait(1000);
  expect(save).not.toHaveBeenCalled();
  change({ isOn: true });
  await wait(150);
  change({ role: 'public' });
  await wait(150);
  expect(save).not.toHaveBeenCalled();
  await wait(50);
  expect(save.mock.calls).toEqual([[{ isOn: true, role: 'public' }]]);

  change({ isOn: false });
  unmount();
  await wait(1000);
  expect(save).toHaveBeenCalledTimes(1);
});
