/*
 * Shows a policy text as selectable Markdown in a scrolling modal; the text arrives as a parameter
 * and nothing is fetched.
 */
import { ModalBodyScrollView } from '@/components/bodies/ModalBodyScrollView';
import { TextUniversalMarkdownMedium } from '@/components/texts/TextMarkdown';

export default function ModalOrganizationInformationPolicyDetails({ policyDetails }: { policyDetails: string }) {
  return (
    <ModalBodyScrollView>
      <TextUniversalMarkdownMedium selectable>{policyDetails}</TextUniversalMarkdownMedium>
    </ModalBodyScrollView>
  );
}
