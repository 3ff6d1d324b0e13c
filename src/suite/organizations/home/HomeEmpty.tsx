/*
 * Renders the two home pages that have no location to show, one for visitors and one for people
 * with an account. Both take their text colours from the brand, and the big button gets nothing
 * here but brand colours and what the entrance hook returns. The second page also keeps the
 * widgets above its message.
 */
import { useIntl } from 'react-intl';
import {
  ButtonBigPrimary,
  ButtonsBigWrapper,
  Door,
  PageBodyNoData,
  PageBodySafeAreaViewColumn,
} from '../../../components';
import { useAppSelector } from '../../../store/store';
import { getNetworkTitle } from '../selectors';
import { useBrand } from './useBrand';
import { useEntrance } from './useEntrance';
import { Widgets } from './Widgets';

/** Greets whoever is signed out and sees no location. */
export function HomeSignedOut() {
  const intl = useIntl();
  const networkTitle = useAppSelector(getNetworkTitle);
  // Unless the network has both its colours, these two are undefined: spreading undefined adds no
  // props to the button, and the text colours are passed as undefined.
  const { buttonColors, textColor } = useBrand();
  const entrance = useEntrance();
  return (
    <PageBodyNoData
      button={
        <ButtonsBigWrapper>
          <ButtonBigPrimary {...buttonColors} {...entrance} />
        </ButtonsBigWrapper>
      }
      image={<Door height={280} scene="lounge" width={228} />}
      text={intl.formatMessage({ defaultMessage: 'Please authenticate to access locations.' })}
      textColor={textColor}
      title={intl.formatMessage({ defaultMessage: 'Welcome to {networkTitle}' }, { networkTitle })}
      titleColor={textColor}
    />
  );
}

/** For people who have an account but no location yet. */
export function HomeWithoutLocation() {
  const intl = useIntl();
  // Without a configuration, or with one that has no id, this is false, and `button` below
  // receives false in place of an element.
  const hasNetwork = useAppSelector(({ appConfigReducers }) => Boolean(appConfigReducers.appConfig?.id));
  const { buttonColors, textColor } = useBrand();
  const entrance = useEntrance();
  return (
    <PageBodySafeAreaViewColumn>
      <Widgets />
      <PageBodyNoData
        button={
          hasNetwork && (
            <ButtonsBigWrapper>
              <ButtonBigPrimary {...buttonColors} {...entrance} />
            </ButtonsBigWrapper>
          )
        }
        text={intl.formatMessage({
          id: 'suite-page-organizations-my-main-no-coworkings',
          defaultMessage: 'To join a location, you need an invitation. Ask an administrator to invite you.',
        })}
        textColor={textColor}
        title={intl.formatMessage({
          id: 'suite-page-organizations-my-main-no-coworkings-title',
          defaultMessage: "Let's get started",
        })}
        titleColor={textColor}
      />
    </PageBodySafeAreaViewColumn>
  );
}
