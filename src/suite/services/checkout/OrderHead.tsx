/*
 * Shows the head of the checkout: the product's title with the option's title in brackets, then
 * the product's description and, if there is one, the option's. The product's description can be
 * translated through a request made with the product's id and the wanted language. The option's
 * description is rendered as markdown with a text component of its own, which keeps it quieter
 * than the rest.
 */
import { StyleSheet, type TextProps } from 'react-native';
import { COLUMN, EDGE } from '@/components/layout/sizes';
import { StyledText } from '@/components/texts/StyledText';
import { TextDescription } from '@/components/texts/TextDescription';
import { TextUniversalMarkdownMedium } from '@/components/texts/TextMarkdown';
import { isFilled } from '@/utils/checks';
import { useTheme } from '@/utils/theme';
import { fetchServiceTranslation } from '../requests';
import type { Service, ServiceOption } from '../types';

interface Props {
  option: ServiceOption | undefined;
  service: Service;
}

/** What is ordered: a product, and which of its options. */
export function OrderHead({ option, service }: Props) {
  const { colors } = useTheme();
  // The id is renamed because the translation request expects it as serviceId.
  const { description, id: serviceId, locale, title } = service;
  return (
    <>
      <StyledText material="textAppearanceHeadlineLarge" role="heading" style={styles.title}>
        {title}
        {isFilled(option?.title) && (
          <>
            {' '}
            <StyledText material="textAppearanceTitleLarge" style={styles.option} styleColor={colors.onSurfaceVariant}>
              {`(${option?.title})`}
            </StyledText>
          </>
        )}
      </StyledText>
      <TextDescription fetchTranslationGet={(to) => fetchServiceTranslation({ locale: to, serviceId })} locale={locale}>
        {description}
      </TextDescription>
      {isFilled(option?.description) && (
        <TextUniversalMarkdownMedium Text={TextOfOption}>{option?.description}</TextUniversalMarkdownMedium>
      )}
    </>
  );
}

/**
 * Kept outside OrderHead so that it stays the same component between renders; one defined inside
 * would be remounted each time. The material and colour come after the spread and so win over what
 * the markdown passes.
 */
function TextOfOption(props: TextProps) {
  const { colors } = useTheme();
  return <StyledText {...props} material="textAppearanceBodyMedium" styleColor={colors.onSurfaceVariant} />;
}

const styles = StyleSheet.create({
  option: { fontWeight: '400' },
  title: { ...COLUMN, paddingHorizontal: EDGE, paddingVertical: 4 },
});
