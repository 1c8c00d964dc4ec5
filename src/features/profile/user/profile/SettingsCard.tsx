import { Children, Fragment, type ReactNode } from 'react';
import { Card } from '@/ui/cards/Card';
import { CardHeader } from '@/ui/cards/CardHeader';
import { Divider } from '@/ui/tokens/Divider';
import { Spacing } from '@/ui/tokens/spacing';

/** Rows under a heading, with hairlines between them. */
export const SettingsCard = ({ header, children }: { header: string; children: ReactNode }) => (
  <Card>
    <CardHeader header={header} wrapperStyles={{ paddingVertical: Spacing.S }} />
    {Children.toArray(children).map((row, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
      <Fragment key={index}>
        {index > 0 && <Divider />}
        {row}
      </Fragment>
    ))}
  </Card>
);
