/*
 * Fetches the network's OAuth client and shows its id and secret as two rows that can be shared.
 * The credentials are read from the request's own answer, not through a store selector. Until
 * there is an answer, a page without records takes the place of the rows. Whether the secret is
 * readable is state of this component.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PageBodyNoRecords } from '@/components/bodies/PageBodyNoRecords';
import { PageBodySafeAreaScrollView } from '@/components/bodies/PageBodySafeAreaScrollView';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { openURLEmbedded } from '@/components/feedback/openURL';
import { share } from '@/components/feedback/share';
import { ListItemShare } from '@/components/list-items/ListItemShare';
import { SectionGroup } from '@/components/sections/SectionGroup';
import { useAppSelector } from '@/store/store';
import { useRequest } from '@/store/useRequest';
import { getNetworkId } from '@/suite/organizations/selectors';
import { websiteUrl } from '@/utils/environment';
import { fetchNetworkOauthClientGet } from './requests';

/**
 * The length is fixed at 12, so the mask doesn't tell how long the secret is.
 */
const HIDDEN = '•'.repeat(12);

/** What the network's own programs sign in with. */
export default function PageProductSettingsAPI() {
  const intl = useIntl();
  const networkId = useAppSelector(getNetworkId);
  const request = useRequest(fetchNetworkOauthClientGet, networkId ? { networkId } : undefined);
  // Starts as false at each mount, so a secret that was shown is masked again once the page has
  // been left and mounted anew.
  const [isSecretShown, setIsSecretShown] = useState(false);
  const client = request.answer;
  // Covers loading, failure and an answer without a client alike, which is why the one text speaks
  // of both missing and failed credentials. The hooks must stay above this return, since React
  // needs the same hooks at each render.
  if (!client) {
    const text = intl.formatMessage({
      id: 'Akd7mm',
      defaultMessage: 'Access your data through the quorvint API. The credentials are missing or failed to load.',
    });
    const title = intl.formatMessage({ defaultMessage: 'No API Credentials' });
    return <PageBodyNoRecords request={request} text={text} textFailed={text} title={title} />;
  }
  // The link is an element passed in as a message value, so a translation can place it anywhere in
  // the sentence.
  const viewDocumentation = websiteUrl && (
    <ActionLinkBlue href={`${websiteUrl}/developers/`} hrefOpenMobile={openURLEmbedded} key="documentation">
      {intl.formatMessage({ defaultMessage: 'View Documentation' })}
    </ActionLinkBlue>
  );
  // The two taps on the secret's row differ: the row itself toggles the mask, while its icon
  // shares the real secret even when bullets are shown.
  return (
    <PageBodySafeAreaScrollView>
      <SectionGroup
        footer={intl.formatMessage(
          {
            defaultMessage:
              'These credentials allow you to authenticate API requests, such as inviting members, creating bookings and payments. Treat your secret API credentials as you would any other password. Grant access only to those who need it. {viewDocumentation}',
          },
          { viewDocumentation },
        )}
      >
        <ListItemShare
          isBorderBottom
          isSmallIOS
          label="Client ID"
          onIconTap={() => share({ text: client.id })}
          value={client.id}
          valueIsDescription
        />
        <ListItemShare
          isSmallIOS
          label="Client Secret"
          onIconTap={() => share({ text: client.secret })}
          onTap={() => setIsSecretShown(!isSecretShown)}
          value={isSecretShown ? client.secret : HIDDEN}
          valueIsDescription
        />
      </SectionGroup>
    </PageBodySafeAreaScrollView>
  );
}
