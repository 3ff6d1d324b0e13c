/*
 * Stacks the sections in one scroll view, with the navigation bar outside it so that the bar stays
 * put while they scroll. No props pass from the page to the sections, so they can be reordered or
 * removed one by one.
 */
import { PageBodySafeAreaScrollView } from '../bodies/PageBodySafeAreaScrollView';
import { NavBarForPages } from '../nav-bars/NavBarForPages';
import { KitBodies } from './KitBodies';
import { KitButtons } from './KitButtons';
import { KitCards } from './KitCards';
import { KitComments } from './KitComments';
import { KitFields } from './KitFields';
import { KitPickers } from './KitPickers';
import { KitPictures } from './KitPictures';
import { KitRows } from './KitRows';
import { KitTexts } from './KitTexts';

/** Every component of the kit in its states, for whoever changes one. Only development builds have this page. */
export default function PageKit() {
  return (
    <>
      <NavBarForPages titleText="Kit" />
      <PageBodySafeAreaScrollView>
        <KitRows />
        <KitFields />
        <KitButtons />
        <KitTexts />
        <KitCards />
        <KitComments />
        <KitPickers />
        <KitPictures />
        <KitBodies />
      </PageBodySafeAreaScrollView>
    </>
  );
}
