/*
 * Draws the paid and the due bills with one layout: a two-part title above an abacus, inside a
 * SpokenSection that does the talking. The section's name picks the wording, and the data supplies
 * the count, the first name and the bills. Every delay is counted from the same initial delay, so
 * the whole sequence shifts together when a cover sweeps over the section first.
 */
import { RoundupHeaderWrapper } from '@/features/assistant/richChat/titles/RoundupHeaderWrapper';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Abacus } from '../Abacus';
import { SectionNames } from '../roundupEnums';
import { roundupStrings } from '../roundupStrings';
import { TwoPartTitle } from '../TwoPartTitle';
import { SpokenSection } from './SpokenSection';
import { type SectionProps, useInitialDelay } from './sectionProps';

const { normal, second, connectionManagerStatus } = AnimationDurations;

/**
 * Any name but DUE_BILLS gets the wording for paid bills, so the result is never undefined.
 */
const getSpecificStrings = (name: string) =>
  roundupStrings[name === SectionNames.DUE_BILLS ? SectionNames.DUE_BILLS : SectionNames.PAID_BILLS];

/** The bills that were paid, or those that are still to come. */
export function BillsSection({ name, data, ...section }: SectionProps) {
  const { numberOfBills, firstName } = data;
  // Without a list the abacus gets an empty one. The words count by numberOfBills, not by the
  // length of this list.
  const bills = data.bills ?? [];
  const strings = getSpecificStrings(name);
  // The presentation is still in section, since only name and data were taken out of it.
  const initialDelay = useInitialDelay(section);
  const { isActive } = section;
  // As a prompt, the section shows its replies only once the bubbles have finished, because
  // SpokenSection then leaves the ending to their animation.
  return (
    <SpokenSection
      {...section}
      isPrompt
      initialDelay={initialDelay}
      initialMessage={strings.INITIAL_FENU_MESSAGE}
      initialMessageDelay={initialDelay + normal}
      messagesDelay={initialDelay + connectionManagerStatus}
      messages={strings.MESSAGES(numberOfBills, firstName)}
      quickReplies={strings.EXIT_QUICK_REPLIES}
    >
      <TwoPartTitle
        animateIn={isActive}
        delay={initialDelay + second}
        Top={
          <RoundupHeaderWrapper color={rebrandColors.blueTint2} style={{ marginTop: 8 }}>
            {strings.PRE_HEADING}
          </RoundupHeaderWrapper>
        }
        Bottom={
          <RoundupHeaderWrapper isSecondary color={rebrandColors.brightYellow}>
            {strings.HEADING(numberOfBills)}
          </RoundupHeaderWrapper>
        }
      />
      <Abacus bills={bills} animateIn={isActive} delay={initialDelay + second} />
    </SpokenSection>
  );
}
