import { defineMessage } from 'react-intl';

/** What of a booking can stand in the calendar. */
export const synced = [
  { iconLeftNameAndroid: undefined, key: 'titleSyncEnabled', label: defineMessage({ defaultMessage: 'Title' }) },
  { iconLeftNameAndroid: 'notes', key: 'memoSyncEnabled', label: defineMessage({ defaultMessage: 'Memo' }) },
  {
    iconLeftNameAndroid: 'account-box',
    key: 'userNameSyncEnabled',
    label: defineMessage({ id: 'user-name', defaultMessage: 'Name' }),
  },
  { iconLeftNameAndroid: 'email', key: 'userEmailSyncEnabled', label: defineMessage({ defaultMessage: 'Email' }) },
] as const;
