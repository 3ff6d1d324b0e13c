/*
 * Draws a sentence with its amounts in larger type. `getRuns` cuts the text into amounts and the
 * words between them, and the component nests the amounts as texts inside the sentence.
 */
import { useTheme } from '@/utils/theme';
import { StyledText } from './StyledText';

interface Props {
  /** As they stand in the text. */
  amounts: readonly (string | undefined)[];
  children: string;
}

interface Run {
  isAmount: boolean;
  start: number;
  text: string;
}

/**
 * "Pay 5 of 20" with "5" and "20" gives "Pay " at 0, "5" at 4, " of " at 5 and "20" at 9. Amounts
 * already cut out aren't searched again. `start` counts from the start of the whole text, which
 * makes it a unique key.
 */
function getRuns(text: string, amounts: Props['amounts']): Run[] {
  let runs: Run[] = [{ isAmount: false, start: 0, text }];
  for (const amount of amounts) {
    if (!amount) continue;
    runs = runs.flatMap((run) => {
      const place = run.isAmount ? -1 : run.text.indexOf(amount);
      if (place < 0) return run;
      const end = place + amount.length;
      return [
        { ...run, text: run.text.slice(0, place) },
        { isAmount: true, start: run.start + place, text: amount },
        { ...run, start: run.start + end, text: run.text.slice(end) },
      ];
    });
  }
  // An amount at either end of a run leaves an empty piece beside it.
  return runs.filter((run) => run.text !== '');
}

/** A sentence whose amounts stand out. */
export function TextWithAmounts({ amounts, children }: Props) {
  const { colors } = useTheme();
  return (
    <StyledText material="textAppearanceBodyMedium" styleColor={colors.onSurfaceVariant}>
      {getRuns(children, amounts).map(({ isAmount, start, text }) =>
        isAmount ? (
          <StyledText key={start} material="textAppearanceTitleLarge">
            {text}
          </StyledText>
        ) : (
          text
        ),
      )}
    </StyledText>
  );
}
