/*
 * Joins a screen's content to its bar and decides how the screen can be left. The content below
 * changes the bar, and reports typed or sent work, through the frame in context. That state,
 * together with the screen's row, settles the back button, which removals are refused, what the
 * Escape key does and which options ScreenView hands on. Button, key and frame close the screen by
 * its entry's id, except that a page from an address goes back in the history.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { useAnnounced } from '@/components/base/announcements';
import { FullWidthContext, LargeTitleContext } from '@/components/nav-bars/LargeTitle';
import {
  type Bar,
  type BarButton,
  COLOR_ON_BRAND,
  type ScreenFrame,
  ScreenFrameContext,
} from '@/components/nav-bars/ScreenFrame';
import { TopBar } from '@/components/nav-bars/TopBar';
import { leaveDialog } from '@/platform/dialog';
import { displayMode } from '@/platform/display-mode';
import { onEscapeKey } from '@/platform/escape-key';
import { forgetForward, goBackInHistory, goForwardInHistory } from '@/platform/links';
import { Spoken } from '@/platform/Spoken';
import { addUnsavedWork } from '@/platform/unsaved-work';
import { useTheme } from '@/utils/theme';
import type { Entry } from './entries';
import { getRow } from './load';
import { callOnceInInterval } from './open-guard';
import { ScreenView, type ScreenViewProps } from './ScreenView';
import { closeScreen, isFromBeforeReload, isWayBack, pushPageAtOnce, showModalAtOnce } from './stacks';

interface Props {
  /** What stands under the bar. */
  children: ReactNode;
  entry: Entry;
  navigation: ScreenViewProps['navigation'];
}

/** Android's reader isn't told that another page stands there. */
const SpokenTitle = ({ title }: { title?: string }) => useIsFocused() && <Spoken>{title}</Spoken>;

/** The screen's top bar. What stands under it can change it. */
export function ScreenBar({ children, entry: { id, isFromAddress, name: screenName, props }, navigation }: Props) {
  const intl = useIntl();
  const { isDark } = useTheme();
  const [bar, setBar] = useState<Bar>({});
  const [name, setName] = useState<string>();
  const [isWide, announceWide] = useAnnounced();
  const [isTyped, announceWork] = useAnnounced();
  const [isSent, announceSent] = useAnnounced();
  // Once something was sent, typed text no longer holds back Escape or the pull that closes a
  // modal.
  const hasWork = isTyped && !isSent;
  const { brandColor, SearchBar } = bar;
  // Strangers use a display: whatever ends it mustn't lead them into its owner's account.
  const [isFullScreen, setIsFullScreen] = useState(false);
  // Set while rendering, so React renders again before it draws the children, and the condition
  // ends the loop. Nothing sets it back: a later bar without isFullScreen doesn't end the display.
  if (bar.isFullScreen && !isFullScreen) setIsFullScreen(true);
  const row = getRow(screenName);
  const isModal = screenName.startsWith('Modal');
  const isLocked = row.isLocked === true || isFullScreen;
  const hasLargeTitle = row.hasLargeTitle === true;
  // A locked screen shows a way out if its row has hasClose. The home page has none, as nothing
  // lies under it.
  const hasBack = (!isLocked || row.hasClose === true) && screenName !== 'PageOrganizationsMyMain';
  // The bar's title comes before the one in the props, and that before the row's. An empty string
  // from the bar counts as a title, so the others aren't tried.
  const title = bar.titleText ?? String(props.titleText ?? (row.title ? intl.formatMessage(row.title) : ''));

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Phones hand the way back to an open dialog by themselves, browsers don't.
        const { action } = event.data;
        // Removals that aren't a way back pass. A locked screen refuses without asking
        // leaveDialog; on others, a true answer from it means that the step back was spent on the
        // dialog, and the screen stays.
        if (!isWayBack(action) || !(isLocked || leaveDialog())) return;
        event.preventDefault();
        // preventDefault holds back the navigator alone, so for such an action the browser's
        // history is moved forward again too.
        if (isFromBeforeReload(action)) goForwardInHistory();
      }),
    [isLocked, navigation],
  );

  useEffect(() => {
    // As isFullScreen doesn't turn false again, the cleanup runs when the screen goes. A lock from
    // the row alone doesn't set the display mode.
    if (!isFullScreen) return undefined;
    displayMode.set(true);
    forgetForward();
    return () => displayMode.set(false);
  }, [isFullScreen]);

  // What addUnsavedWork returns is the cleanup, so the work is released when it is sent or the
  // screen goes.
  useEffect(() => (hasWork ? addUnsavedWork() : undefined), [hasWork]);

  useEffect(
    () =>
      isModal && !isLocked && !hasWork
        ? onEscapeKey(() => {
            // A modal keeps listening while another screen covers it. Without this check one key
            // press could close both.
            if (navigation.isFocused()) closeScreen(id);
          })
        : undefined,
    [hasWork, id, isLocked, isModal, navigation],
  );

  // Kept the same between renders, because setBar renders this component again and a new frame
  // each time would render all its readers too.
  const frame = useMemo(
    (): ScreenFrame => ({
      announceSent,
      announceWork,
      close: (then) => closeScreen(id, then),
      isFullScreen,
      openPicker: (picker, pickerProps) => {
        // The prefix of the name decides: "Page" is pushed onto the stack, anything else opens as
        // a modal. This screen's id goes along as the opener.
        const openAtOnce = picker.startsWith('Page') ? pushPageAtOnce : showModalAtOnce;
        void openAtOnce({ name: picker, openers: [id], props: { ...pickerProps } });
      },
      setBar,
      setName,
    }),
    [announceSent, announceWork, id, isFullScreen],
  );

  const isModalIOS = isModal && Platform.OS === 'ios';
  const closeTexts = {
    done: intl.formatMessage({ defaultMessage: 'Done' }),
    cancel: intl.formatMessage({ defaultMessage: 'Cancel' }),
    close: intl.formatMessage({ defaultMessage: 'Close' }),
  };
  // Over what has worked, "Cancel" would seem to undo it.
  const closeKindIOS = isSent ? 'close' : 'cancel';
  // On iOS a modal that is only viewed says "Done", and one with a form "Cancel", then "Close"
  // after sending. Elsewhere it is "Close".
  const closeText = closeTexts[isModalIOS ? (row.isViewOnly ? 'done' : closeKindIOS) : 'close'];
  const back: BarButton = {
    icon: isModalIOS ? undefined : 'arrow-back',
    id: isModal ? 'NAVBAR_BUTTON_CLOSE' : 'NAVBAR_BUTTON_BACK',
    onTap: isFromAddress ? () => callOnceInInterval(goBackInHistory) : () => closeScreen(id),
    text: isModal ? closeText : intl.formatMessage({ defaultMessage: 'Back' }),
  };
  // Here the button moves from the start of the bar to the end, after the content's own right
  // buttons; TopBar then gets no back, or it would stand there twice.
  const isBackAtEnd = isModalIOS && row.isViewOnly === true && hasBack;
  // A page that can be searched has its title in the bar, because what is typed there changes the body.
  const isTitleInBody = hasLargeTitle && Platform.OS !== 'ios' && !SearchBar;
  const largeTitle = isTitleInBody ? { color: brandColor && COLOR_ON_BRAND, isWide, text: title } : undefined;
  return (
    <ScreenView
      hasWork={hasWork}
      isFullScreen={isFullScreen}
      isLocked={isLocked}
      isModal={isModal}
      isOnDark={isDark || brandColor !== undefined}
      name={title || name}
      navigation={navigation}
      title={title}
    >
      {Platform.OS === 'android' && <SpokenTitle title={title || name} />}
      <ScreenFrameContext value={frame}>
        {!isFullScreen && (
          <TopBar
            back={hasBack && !isBackAtEnd ? back : undefined}
            bar={isBackAtEnd ? { ...bar, rightButtons: [...(bar.rightButtons ?? []), back] } : bar}
            hasLargeTitle={hasLargeTitle}
            isModal={isModal}
            isWide={isWide}
            title={title}
          />
        )}
        <LargeTitleContext value={largeTitle}>
          <FullWidthContext value={announceWide}>{children}</FullWidthContext>
        </LargeTitleContext>
      </ScreenFrameContext>
    </ScreenView>
  );
}
