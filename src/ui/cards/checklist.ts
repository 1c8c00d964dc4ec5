import type { ImageName } from '@/ui/pictures/generated/pictureTable';

export const ChecklistItemStatus = { COMPLETE: 'complete', INCOMPLETE: 'incomplete' } as const;
export type ChecklistItemStatus = (typeof ChecklistItemStatus)[keyof typeof ChecklistItemStatus];

/** A part of a step. */
export type ChecklistSubItem = {
  /** Parts without titles are not listed. */
  title?: string;
  status: ChecklistItemStatus;
  onPressGoToRoute?: string;
  routeParams?: object;
};

/** A step of a checklist. */
export type ChecklistItem = {
  key: string;
  title: string;
  subtitle?: string;
  /** Stands in the subtitle's place. */
  errorMessage?: string;
  /** Counts only for a step without parts. */
  status: ChecklistItemStatus;
  subItems: ChecklistSubItem[];
  isAlwaysPressable?: boolean;
  image?: ImageName;
  onPressGoToRoute?: string;
  routeParams?: object;
  testId?: string;
};

const isComplete = ({ status }: { status: ChecklistItemStatus }) => status === ChecklistItemStatus.COMPLETE;

export const isItemComplete = (item: ChecklistItem) =>
  item.subItems.length > 0 ? item.subItems.every(isComplete) : isComplete(item);

/** A step opens when all steps before it are complete. */
export const isItemActive = (items: readonly ChecklistItem[], index: number) =>
  items.slice(0, index).every(isItemComplete);
