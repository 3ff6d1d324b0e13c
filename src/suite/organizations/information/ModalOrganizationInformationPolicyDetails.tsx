/*
 * Shows a location's policy as markdown in a scrolling modal body, with text that people can
 * select.
 */
import { ModalBodyScrollView, TextUniversalMarkdownMedium } from '../../../components';

export default function ModalOrganizationInformationPolicyDetails({ policyDetails }: { policyDetails: string }) {
  return (
    <ModalBodyScrollView>
      <TextUniversalMarkdownMedium selectable>{policyDetails}</TextUniversalMarkdownMedium>
    </ModalBodyScrollView>
  );
}
