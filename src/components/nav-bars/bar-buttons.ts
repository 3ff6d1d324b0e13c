import { defineMessage, type TypedMessageDescriptor } from 'react-intl';
import { Platform } from 'react-native';
import type { MaterialIconName } from '../icons/MaterialIcon';
import type { BarButton } from './ScreenFrame';

type Rest = [onTap: () => void, enabled?: boolean];

const create = defineMessage({ defaultMessage: 'Create' });
const remove = defineMessage({ defaultMessage: 'Delete' });
const edit = defineMessage({ defaultMessage: 'Edit' });
const save = defineMessage({ defaultMessage: 'Save' });
const search = defineMessage({ defaultMessage: 'Search' });
const share = defineMessage({ defaultMessage: 'Share' });

/** Stands in the bar in words. */
export const textButton = (id: string, text: TypedMessageDescriptor, ...[onTap, enabled]: Rest): BarButton => ({
  enabled,
  id,
  onTap,
  text,
});

/** Stands in the bar as an icon, and says the text to whoever can't see it. */
export const iconButton = (
  id: string,
  icon: MaterialIconName,
  text: TypedMessageDescriptor,
  ...rest: Rest
): BarButton => ({ ...textButton(id, text, ...rest), icon });

/** Stands in the bar's menu. */
export const menuButton = (id: string, text: TypedMessageDescriptor, ...rest: Rest): BarButton => ({
  ...textButton(id, text, ...rest),
  showInContextMenu: true,
});

/** Sends a form. */
export const doneButton = (id: string, text: TypedMessageDescriptor, ...rest: Rest): BarButton => ({
  ...textButton(id, text, ...rest),
  iconAndroid: 'done',
});
export const createButton = (id: string, ...rest: Rest) => doneButton(id, create, ...rest);
export const saveButton = (id: string, ...rest: Rest) => doneButton(id, save, ...rest);

export const editButton = (id: string, ...rest: Rest): BarButton => ({
  ...textButton(id, edit, ...rest),
  iconAndroid: 'edit',
});
export const editInMenu = (id: string, ...rest: Rest) => menuButton(id, edit, ...rest);
export const deleteInMenu = (id: string, ...rest: Rest): BarButton => ({
  ...menuButton(id, remove, ...rest),
  isDestructive: true,
});
export const shareButton = (id: string, ...rest: Rest) => iconButton(id, 'share', share, ...rest);

/** Elsewhere the page's body offers it. */
export const onAndroid = (button: BarButton) => Platform.OS === 'android' && button;

/** Android has a screen for it; elsewhere one types into the bar. */
export const searchOnAndroid = (id: string, ...rest: Rest) => onAndroid(iconButton(id, 'search', search, ...rest));

export const deleteOnAndroid = (id: string, ...rest: Rest) => onAndroid(deleteInMenu(id, ...rest));

/** On Android the page has a floating button for it. */
export const notOnAndroid = (button: BarButton) => Platform.OS !== 'android' && button;
