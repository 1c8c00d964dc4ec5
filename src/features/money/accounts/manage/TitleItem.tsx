/*
 * Draws the heading above a group of banks, chosen by the group's id.
 */
import { GenericListHeader } from '@/ui/lists/GenericListHeader';
import { accountsCopy as copy } from '../accountsCopy';

export const TitleTypes = {
  ACTIVE: 'active',
  DISCONNECTED: 'disconnected',
  CONNECTING: 'connecting',
} as const;
export type TitleTypes = (typeof TitleTypes)[keyof typeof TitleTypes];

/**
 * The Record type makes the compiler ask for an entry here whenever TitleTypes gains a value. Only
 * the active group has a subtitle.
 */
const titles: Record<TitleTypes, { title: string; subtitle?: string }> = {
  active: { title: copy.ACTIVE_ACCOUNTS, subtitle: copy.INSTRUCTIONS },
  disconnected: { title: copy.DISCONNECTED_BANKS },
  connecting: { title: copy.CONNECTING_BANKS },
};

export const TitleItem = ({ id }: { id: TitleTypes }) => <GenericListHeader {...titles[id]} />;
