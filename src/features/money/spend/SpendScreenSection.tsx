import type { PropsWithChildren } from 'react';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { Box } from '@/ui/tokens/Box';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/** The frame that parts of the Spend tab draw themselves in. */
export const SpendScreenSection = ({ title, children }: PropsWithChildren<{ title?: string }>) => (
  <Box backgroundColor={rebrandColors.white} borderRadius="L" p="S">
    {title && (
      <Header
        uppercase
        size={TextSize.SMALL_TITLE}
        weight={HeaderWeight.BOLD}
        style={{ marginBottom: Spacing.XS }}
      >
        {title}
      </Header>
    )}
    {children}
  </Box>
);
