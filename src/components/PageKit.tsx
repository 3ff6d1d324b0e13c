import { NavBarForPages, PageBodySafeAreaScrollView } from '.';
import { KitBodies } from './kit-page/KitBodies';
import { KitButtons } from './kit-page/KitButtons';
import { KitCards } from './kit-page/KitCards';
import { KitFields } from './kit-page/KitFields';
import { KitPickers } from './kit-page/KitPickers';
import { KitPictures } from './kit-page/KitPictures';
import { KitRows } from './kit-page/KitRows';
import { KitTexts } from './kit-page/KitTexts';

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
        <KitPickers />
        <KitPictures />
        <KitBodies />
      </PageBodySafeAreaScrollView>
    </>
  );
}
