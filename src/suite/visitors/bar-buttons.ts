/*
 * Decides which buttons stand in the bars of the visitors screen and of a single visit. Both
 * functions ask one overall condition first and return `false` without it; otherwise they return a
 * list in which a button that doesn't apply is a falsy entry, not a missing one.
 */
import { defineMessage } from 'react-intl';
import { isScreenTabletSize } from '../../components/helpers/isScreenTabletSize';
import {
  type BarInput,
  editButton,
  menuButton,
  notOnAndroid,
  onAndroid,
  textButton,
} from '../../components/nav-bars/bar-buttons';
import type { BarButtonIf } from '../../components/nav-bars/ScreenFrame';

const allVisitors = defineMessage({ defaultMessage: 'All Visitors' });
const cancel = defineMessage({ defaultMessage: 'Cancel' });
const registerVisit = defineMessage({ defaultMessage: 'Register Visit' });
const visitorDisplay = defineMessage({ defaultMessage: 'Visitor Display' });

export const getVisitorsButtons = (
  bar: BarInput<'hasAccess' | 'isAdmin' | 'onAll' | 'onDisplay' | 'onRegister'>,
): BarButtonIf[] | false =>
  bar.hasAccess && [
    bar.isAdmin &&
      isScreenTabletSize() &&
      menuButton('NAVBAR_BUTTON_VISITORS_MAIN_VISITOR_DISPLAY_OPEN', visitorDisplay, bar.onDisplay),
    bar.isAdmin && menuButton('NAVBAR_BUTTON_VISITORS_MAIN_VISITORS_ALL', allVisitors, bar.onAll),
    notOnAndroid({
      ...textButton('NAVBAR_BUTTON_VISITORS_MAIN_VISITOR_INVITE', registerVisit, bar.onRegister),
      showInContextMenu: bar.isAdmin,
    }),
  ];

/**
 * While `isCanceling`, both buttons stay in the list but get `false` as their last argument. A
 * host who is an administrator loses the cancel button once `isCheckedIn` is true and keeps the
 * edit button.
 */
export const getVisitButtons = (
  bar: BarInput<'isAdmin' | 'isCanceling' | 'isCheckedIn' | 'isHost' | 'onCancel' | 'onEdit'>,
): BarButtonIf[] | false =>
  bar.isAdmin && [
    editButton('NAVBAR_BUTTON_VISIT_MAIN_VISIT_EDIT', bar.onEdit, !bar.isCanceling),
    bar.isHost &&
      !bar.isCheckedIn &&
      onAndroid(menuButton('NAVBAR_BUTTON_VISIT_MAIN_VISIT_CANCEL', cancel, bar.onCancel, !bar.isCanceling)),
  ];
