/*
 * Sets the large white title of the outcome pages, in capitals and slightly transparent. The line
 * height is scaled from less than the font size, which packs wrapped lines tightly.
 */
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaledValue } from '@/utils/scaledValue';
import { TestIds } from '@/utils/testIds';

export const SalaryAdvanceHeader = ({ children }: { children?: string }) => (
  <Header
    hasRichText
    uppercase
    testID={TestIds.SALARY_ADVANCE_SUCCESS_SCREEN_HEADER}
    weight={HeaderWeight.BLACK}
    size={scaledValue(72)}
    lineHeight={scaledValue(58)}
    color={rebrandColors.white}
    style={{ opacity: 0.8 }}
  >
    {children}
  </Header>
);
