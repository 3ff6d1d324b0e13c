/*
 * Provides the two home pages without locations, one for people who are signed out and one for
 * those who have an account. Both offer the same entrance button, whose props come from
 * `useEntrance`. The signed-out page greets with the network's title and a picture, the other
 * shows the widgets above its text.
 */
import { useIntl } from 'react-intl';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { Door } from '@/components/illustrations/Door';
import { useAppSelector } from '@/store/store';
import { getNetworkTitle } from '@/suite/organizations/selectors';
import { useEntrance } from './useEntrance';
import { Widgets } from './Widgets';

/**
 * Being a component of its own, it calls `useEntrance` only where the button is really rendered; a
 * page can leave it out without calling a hook conditionally.
 */
function EntranceButton() {
  return (
    <ButtonsBigWrapper>
      <ButtonBigPrimary {...useEntrance()} />
    </ButtonsBigWrapper>
  );
}

/** Greets whoever is signed out and sees no location. */
export function HomeSignedOut() {
  const intl = useIntl();
  const networkTitle = useAppSelector(getNetworkTitle);
  return (
    <PageBodyNoData
      button={<EntranceButton />}
      image={<Door height={280} scene="lounge" width={228} />}
      text={intl.formatMessage({ defaultMessage: 'Please authenticate to access locations.' })}
      title={intl.formatMessage({ defaultMessage: 'Welcome to {networkTitle}' }, { networkTitle })}
    />
  );
}

/** For people who have an account but no location yet. */
export function HomeWithoutLocation() {
  const intl = useIntl();
  // Without a network's id in the configuration there is no entrance button, and the text stands
  // alone.
  const hasNetwork = useAppSelector(({ appConfigReducers }) => Boolean(appConfigReducers.appConfig?.id));
  return (
    <PageBodyNoData
      button={hasNetwork && <EntranceButton />}
      head={<Widgets />}
      text={intl.formatMessage({
        id: 'suite-page-organizations-my-main-no-coworkings',
        defaultMessage: 'To join a location, you need an invitation. Ask an administrator to invite you.',
      })}
      title={intl.formatMessage({
        id: 'suite-page-organizations-my-main-no-coworkings-title',
        defaultMessage: "Let's get started",
      })}
    />
  );
}
