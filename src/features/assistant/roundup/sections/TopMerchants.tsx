/*
 * Draws the top merchants as a bar chart inside a SpokenSection, which announces the chart first
 * and comments on it after the bars have had their turn.
 */
import { View } from 'react-native';
import { SpringBar } from '@/features/assistant/richChat/charts/SpringBar';
import { SectionNames } from '../roundupEnums';
import { getTopMerchantsTimings } from '../roundupHelpers';
import { roundupStrings } from '../roundupStrings';
import { SpokenSection } from './SpokenSection';
import { type SectionProps, useInitialDelay } from './sectionProps';

const strings = roundupStrings[SectionNames.TOP_MERCHANTS];

/** Who got most of the money. */
export function TopMerchants({ data, ...section }: SectionProps) {
  const { firstName } = data;
  // A missing list becomes an empty one, as its length feeds both the wording and the timing.
  const merchantSpend = data.merchantSpend ?? [];
  // The comment waits for this plus the timing of the place after the last bar: with three
  // merchants, two seconds and three normal steps, one step after the last bar's own time.
  const initialDelay = useInitialDelay(section);
  return (
    <SpokenSection
      {...section}
      initialDelay={initialDelay}
      initialMessage={strings.INITIAL_MESSAGE(merchantSpend.length)}
      initialMessageDelay={initialDelay}
      messagesDelay={initialDelay + getTopMerchantsTimings(merchantSpend.length)}
      messages={strings.MESSAGES(firstName, merchantSpend.length)}
      quickReplies={strings.EXIT_QUICK_REPLIES}
    >
      <View style={{ marginTop: 20 }}>
        <SpringBar items={merchantSpend} animateIn={section.isActive} delay={initialDelay} />
      </View>
    </SpokenSection>
  );
}
