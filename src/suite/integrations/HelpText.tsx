import { useIntl } from 'react-intl';
import { ActionLinkBlue } from '@/components/buttons/ActionLinkBlue';
import { openURLEmbedded } from '@/components/feedback/openURL';

interface Props {
  text: string;
  /** Where the vendor explains more. */
  url?: string;
}

/** What a field is for. It stands within a text. */
export function HelpText({ text, url }: Props) {
  const intl = useIntl();
  if (!url) return text;
  const link = (
    <ActionLinkBlue href={url} hrefOpenMobile={openURLEmbedded} key="link">
      {intl.formatMessage({ defaultMessage: 'Learn More' })}
    </ActionLinkBlue>
  );
  return [text, ' ', link];
}
