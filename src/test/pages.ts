import { act, screen } from '@testing-library/react-native';
import { resetOpenGuard } from '@/navigation/open-guard';
import { getParams, getRoot, openRoute, popToRoot } from '@/navigation/stacks';

export const getTopId = () => {
  const top = getRoot()?.routes.at(-1)?.state?.routes.at(-1);
  return (top && getParams(top)?.id) ?? '';
};

/** Opens the page of a link over the first one, without those that were opened before. */
export async function openAlone(path: string) {
  resetOpenGuard();
  await act(async () => popToRoot(getTopId()));
  await act(async () => openRoute(path));
}

/** Every text that is in view. */
export const getTexts = () =>
  screen.queryAllByText(/./).map(({ children }) => children.filter((each) => typeof each === 'string').join(''));
