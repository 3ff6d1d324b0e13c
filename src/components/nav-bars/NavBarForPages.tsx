import { type BarProps, useBar } from './ScreenFrame';
import { SearchBar } from './SearchBar';

interface Props extends Omit<BarProps, 'SearchBar'> {
  searchBar?: boolean;
}

/** Draws nothing in the page: it keeps the screen's top bar equal to its properties. */
export function NavBarForPages({ searchBar, ...bar }: Props) {
  useBar({ ...bar, SearchBar: searchBar ? SearchBar : undefined });
  return null;
}

export { NavBarForPages as NavBarForModals };
