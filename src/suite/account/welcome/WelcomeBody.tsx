import { type ReactNode, useEffect } from 'react';
import { ModalBodyColumn, ModalBodyKeyboardAwareScrollView } from '@/components/bodies/ModalBodyScrollView';
import { PageBodyNoData } from '@/components/bodies/PageBodyNoData';
import { ButtonBigPrimary } from '@/components/buttons/ButtonBigPrimary';
import { ButtonsFooterWrapper } from '@/components/buttons/ButtonsFooterWrapper';
import { noteNewView } from '@/platform/double-taps';

interface ButtonProps {
  isDisabled?: boolean;
  isLoading?: boolean;
  label: string;
  onTap: () => void;
}

interface Props {
  button: ButtonProps;
  children: ReactNode;
}

/** A step of the welcome: its content over the one button that leads on. */
function WelcomeBody({ button, children }: Props) {
  // Its button appears right under the finger that left the last step: a double tap must not consent unread.
  useEffect(noteNewView, []);
  return (
    <ModalBodyColumn>
      {children}
      <ButtonsFooterWrapper>
        <ButtonBigPrimary {...button} />
      </ButtonsFooterWrapper>
    </ModalBodyColumn>
  );
}

/** A step to fill in. */
export function WelcomeForm({ button, children }: Props) {
  return (
    <WelcomeBody button={button}>
      <ModalBodyKeyboardAwareScrollView>{children}</ModalBodyKeyboardAwareScrollView>
    </WelcomeBody>
  );
}

interface PictureProps {
  button: ButtonProps;
  image: ReactNode;
  paragraphs: readonly ReactNode[];
  title: string;
}

/** A step to read. */
export function WelcomePicture({ button, image, paragraphs, title }: PictureProps) {
  const text = paragraphs.flatMap((paragraph, index) => (index ? ['\n\n', paragraph] : [paragraph]));
  return (
    <WelcomeBody button={button}>
      <PageBodyNoData image={image} largeTitle={title} text={text} />
    </WelcomeBody>
  );
}
