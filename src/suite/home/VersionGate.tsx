/*
 * Asks the service once, on mounting, whether it still accepts this build, and swaps the page for
 * a call to update if it doesn't. The children show while the answer is on its way, so a slow
 * network holds nothing up. The finding lives in component state: nothing here sets it back, but
 * mounting the gate again forgets it and asks anew.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '@/components/buttons/ButtonsBigWrapper';
import { getBuildNumber } from '@/platform/device';
import { openStorePage } from '@/platform/store-page';
import { startUpdate } from '@/platform/update';
import { EXCEPTION_DEPRECATED_APP_VERSION } from '@/store/error-types';
import { toTypedError } from '@/store/errors';
import { useAppSelector } from '@/store/store';
import { fetchSettingsValidateVersionCode } from '@/suite/account/requests';
import { getNetworkId } from '@/suite/organizations/selectors';

/** Shows its children until the service says that it no longer speaks with this version of the app. */
export function VersionGate({ children }: { children: ReactNode }) {
  const networkId = useAppSelector(getNetworkId);
  const [isOutdated, setIsOutdated] = useState(false);
  // An effect event reads the current network id without being a dependency, so a change of
  // network doesn't repeat the check.
  const check = useEffectEvent(() => {
    fetchSettingsValidateVersionCode({ networkId, versionCode: Number(getBuildNumber()) }).catch((error) => {
      // Other failures, such as a lost connection, are passed over, and the app stays usable.
      if (toTypedError(error).type === EXCEPTION_DEPRECATED_APP_VERSION) setIsOutdated(true);
    });
  });
  useEffect(() => check(), []);
  return isOutdated ? <VersionOutdated /> : children;
}

function VersionOutdated() {
  const intl = useIntl();
  // Undefined until the configuration has come, since the outdated notice can show before that.
  const appStoreId = useAppSelector(({ appConfigReducers }) => appConfigReducers.appConfig?.iosAppStoreId);
  const update = async () => {
    // The store page is the fallback: it opens only if `startUpdate` resolves to something falsy.
    if (!(await startUpdate())) await openStorePage(appStoreId);
  };
  return (
    <PageBodyNoData
      button={
        <ButtonsBigWrapper>
          <ButtonBigPrimary
            label={intl.formatMessage({
              id: 'suite-page-organization-version-outdated-button-update',
              defaultMessage: 'Update',
            })}
            onTap={update}
          />
        </ButtonsBigWrapper>
      }
      text={intl.formatMessage({
        id: 'suite-page-organization-version-outdated-title-desc',
        defaultMessage: 'Update the app to restore a full access to the location.',
      })}
      title={intl.formatMessage({
        id: 'suite-page-organization-version-outdated-title',
        defaultMessage: 'Your app is outdated',
      })}
    />
  );
}
