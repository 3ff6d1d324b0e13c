import { Tile, type TileProps } from '../base/Tile';
import { BUTTON_IMAGE_TEXT_SMALL_CONTENT_HEIGHT } from '../layout/sizes';

/** The small picture tile of carousels. */
export function ButtonImageTextSmall(props: TileProps) {
  return (
    <Tile {...props} material="textAppearanceBodySmall" styleContentHeight={BUTTON_IMAGE_TEXT_SMALL_CONTENT_HEIGHT} />
  );
}

/** The large tile of featured carousels, equally high for every item. */
export function ButtonImageTextLarge(props: TileProps) {
  return <Tile {...props} material="textAppearanceBodyMedium" styleContentHeight={56} />;
}
