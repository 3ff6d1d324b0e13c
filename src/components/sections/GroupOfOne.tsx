import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { type GroupProps, SectionGroup } from './SectionGroup';

type OwnGroupProps = Pick<
  GroupProps,
  'contentIsInverted' | 'header' | 'headerIsLarge' | 'hideMarginBottom' | 'hideMarginTop'
>;

/** What a group of one row takes beside the properties of its row. */
export interface OneRowGroupProps extends OwnGroupProps {
  textHelper?: ReactNode;
}

interface Props extends OneRowGroupProps {
  children: ReactNode;
  isValid?: boolean;
  textErrorAndroid?: string;
}

/** Help stands under the group; an error does so on iOS, and elsewhere in the row itself. */
export function GroupOfOne({
  children,
  contentIsInverted,
  header,
  headerIsLarge,
  hideMarginBottom,
  hideMarginTop,
  isValid = true,
  textErrorAndroid,
  textHelper,
}: Props) {
  return (
    <SectionGroup
      contentIsInverted={contentIsInverted}
      footer={textHelper}
      footerError={Platform.OS === 'ios' && !isValid && textErrorAndroid}
      header={header}
      headerIsLarge={headerIsLarge}
      hideMarginBottom={hideMarginBottom}
      hideMarginTop={hideMarginTop}
    >
      {children}
    </SectionGroup>
  );
}
