/*
 * Shows the person's private calendar address to share, with guides for common calendar apps, and
 * lets them replace it with a new one. The address is built from a code in the store, so the
 * settings request on opening and the renewal both reach the view through the store. Renewing asks
 * for confirmation first, because calendars that use the old address stop working.
 */
import { useIntl } from 'react-intl';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { share } from '@/components/feedback/share';
import { useConfirmation } from '@/components/feedback/useConfirmation';
import { useAction } from '@/components/helpers/useAction';
import { ListItemShare } from '@/components/list-items/ListItemShare';
import { SectionButton } from '@/components/sections/SectionButton';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getCompanyApiUrl } from '@/utils/environment';
import { fetchSettingsCalendarCodeUpdate, fetchSettingsGet } from './requests';

const guides = {
  apple: 'https://support.apple.com/102301',
  google: 'https://support.google.com/calendar/answer/37100',
  outlook:
    'https://support.microsoft.com/office/import-or-subscribe-to-a-calendar-in-outlook-com-or-outlook-on-the-web-cff1429c-5af6-41ec-a5b4-74f2c278e98c',
};

export default function PageAccountCalendarSync() {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const confirm = useConfirmation();
  const calendarCode = useAppSelector(({ settingsReducers }) => settingsReducers.calendarCode);
  // The link may have been renewed elsewhere.
  useRequest(() => fetchSettingsGet(), {});
  // The result isn't read here. The button is disabled while this runs, which keeps a second tap
  // from replacing the link once more.
  const renewal = useAction(() => dispatch(fetchSettingsCalendarCodeUpdate()));

  // Derived at each render, so a new code in the store changes both the text shown and the text
  // shared. Before there is a code this would end in "undefined.ics", which is why the section is
  // marked as loading until then.
  const url = `${getCompanyApiUrl()}/settings/v1.0/calendar/${calendarCode}.ics`;
  // Shown before `renewal.run` is called, which happens only by way of the confirmation.
  const question = {
    text: intl.formatMessage({
      id: 'alert-confirmation-generate-new-url-text',
      defaultMessage: "Are you sure you want to generate a new link? If you proceed, previous link won't work anymore.",
    }),
    title: intl.formatMessage({ id: 'alert-confirmation-generate-new-url-title', defaultMessage: 'New Url' }),
  };
  return (
    <PageBodySafeAreaScrollView>
      <SectionGroup footer={<Guides />} isLoading={!calendarCode}>
        <ListItemShare
          iconLeftNameAndroid="link"
          label={intl.formatMessage({ defaultMessage: 'Link' })}
          onIconTap={() => share({ text: url })}
          value={url}
          valueIsDescription
        />
      </SectionGroup>
      <SectionButton
        isDisabled={renewal.isRunning}
        label={intl.formatMessage({ defaultMessage: 'Generate a New Link' })}
        onTap={() => confirm(question, renewal.run)}
        typeAndroid="outlined"
      />
    </PageBodySafeAreaScrollView>
  );
}

/** How to subscribe, where it takes a while, and that the link is a secret. */
function Guides() {
  const intl = useIntl();
  // The order here is the order on the screen; each entry becomes a bullet of its own.
  const links = [
    {
      href: guides.apple,
      label: intl.formatMessage({
        id: 'suite-page-account-calendar-sync-service-apple-calendar',
        defaultMessage: 'Apple Calendar',
      }),
    },
    {
      href: guides.google,
      label: intl.formatMessage({
        id: 'suite-page-account-calendar-sync-service-google-calendar',
        defaultMessage: 'Google Calendar',
      }),
    },
    {
      href: guides.outlook,
      label: intl.formatMessage({
        id: 'suite-page-account-calendar-sync-service-outlook',
        defaultMessage: 'Outlook Calendar',
      }),
    },
  ];
  // Each entry is one line. A bullet is an array of its dash and its link, and the link needs a
  // key because it sits in an array. The empty string leaves a blank line before the warning.
  const paragraphs = [
    intl.formatMessage({
      defaultMessage:
        'Use this link to view all bookings in your personal calendar. Here are guidelines for common calendar apps:',
    }),
    ...links.map(({ href, label }) => [
      '  - ',
      <ActionLinkBlue href={href} key={href}>
        {label}
      </ActionLinkBlue>,
    ]),
    intl.formatMessage({
      id: 'suite-page-account-calendar-sync-google-calendar-sync-note',
      defaultMessage: 'It may take up to 12 hours for your bookings to show up on Google Calendar.',
    }),
    '',
    intl.formatMessage({ defaultMessage: 'Keep this link private. Anyone with this link can view your bookings.' }),
  ];
  // Puts a line break after each entry and drops the last one: 7 entries become 14 parts, then 13.
  // `flatMap` flattens one level only, so a bullet stays together as a nested array. The parts
  // include bare strings, which React Native accepts only inside a `Text`, so whoever renders this
  // has to provide one.
  return paragraphs.flatMap((paragraph) => [paragraph, '\n']).slice(0, -1);
}
