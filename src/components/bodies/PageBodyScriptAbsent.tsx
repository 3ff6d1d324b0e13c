/*
 * Turns what is missing into a way out: the hook supplies text, label and handler, and the error
 * body shows them with a button of its own in place of a retry handler.
 */
import type { Missing } from '@/platform/later';
import { useWayOut } from '@/platform/ScriptAbsent';
import { ButtonBigPrimary } from '../buttons/ButtonBigPrimary';
import { ButtonsBigWrapper } from '../buttons/ButtonsBigWrapper';
import { PageBodyError } from './PageBodyError';

/** What a screen shows whose script can't be fetched. */
export function PageBodyScriptAbsent({ missing }: { missing: Missing }) {
  const { label, onTap, text } = useWayOut(missing);
  return (
    <PageBodyError
      button={
        <ButtonsBigWrapper>
          <ButtonBigPrimary label={label} onTap={onTap} />
        </ButtonsBigWrapper>
      }
      text={text}
    />
  );
}
