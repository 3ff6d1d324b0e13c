import { PageBodySafeAreaScrollView } from '.';
import { KitBodies } from './kit-page/KitBodies';
import { KitButtons } from './kit-page/KitButtons';
import { KitFields } from './kit-page/KitFields';
import { KitPickers } from './kit-page/KitPickers';
import { KitPictures } from './kit-page/KitPictures';
import { KitRows } from './kit-page/KitRows';
import { KitTexts } from './kit-page/KitTexts';

const sections = [KitRows, KitFields, KitButtons, KitTexts, KitPickers, KitPictures, KitBodies];

/** Every component of the kit in its states, for whoever changes one. Only development builds have this page. */
export default function PageKit() {
  return (
    <PageBodySafeAreaScrollView>
      {sections.map((Section) => (
        <Section key={Section.name} />
      ))}
    </PageBodySafeAreaScrollView>
  );
}
