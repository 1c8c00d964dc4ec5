/*
 * Maps a section's name to the component that draws it and passes the props on untouched. Several
 * names share one component, which reads the name again to choose its words and pictures.
 */
import { type ComponentType, memo } from 'react';
import { SectionNames } from '../roundupEnums';
import { BillsSection } from './BillsSection';
import { BlankSection } from './BlankSection';
import { IntroSection, OutroSection, Overall, TransactionsSection } from './FlowSections';
import { SpendiestSection } from './SpendiestSection';
import type { SectionProps } from './sectionProps';
import { TopMerchants } from './TopMerchants';

/**
 * Partial makes a lookup possibly undefined, so the type checker insists on a fallback. A new
 * section needs an entry here, or it is drawn as a BlankSection.
 */
const sections: Partial<Record<string, ComponentType<SectionProps>>> = {
  [SectionNames.INTRO]: IntroSection,
  [SectionNames.OVERALL]: Overall,
  [SectionNames.SPENDIEST_DAY]: SpendiestSection,
  [SectionNames.SPENDIEST_DAY_OF_WEEK]: SpendiestSection,
  [SectionNames.CHEAPEST_DAY]: SpendiestSection,
  [SectionNames.CHEAPEST_DAY_OF_WEEK]: SpendiestSection,
  [SectionNames.PAID_BILLS]: BillsSection,
  [SectionNames.DUE_BILLS]: BillsSection,
  [SectionNames.TOP_MERCHANTS]: TopMerchants,
  [SectionNames.TRANSACTIONS_QUIZ]: TransactionsSection,
  [SectionNames.OUTRO]: OutroSection,
};

/** Draws a section by its name. */
export const SectionsSwitcher = memo(function SectionsSwitcher(props: SectionProps) {
  // The own-key test keeps a name such as "toString" from finding what the object inherits.
  const Section = (Object.hasOwn(sections, props.name) && sections[props.name]) || BlankSection;
  return <Section {...props} />;
});
