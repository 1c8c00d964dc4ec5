import { StyleSheet, View } from 'react-native';
import { addMetadata, SessionRecordingEventName } from '@/analytics/sessionRecording';
import { replaceSpacesAndSpecialChars } from '@/utils/text';
import { ChecklistItemV2 } from './ChecklistItemV2';
import { type ChecklistItem, type ChecklistSubItem, isItemActive, isItemComplete } from './checklist';

type Props = {
  items: readonly ChecklistItem[];
  /** The position counts from 1; the part is the first one still to do. */
  onItemPress: (position: number, item: ChecklistItem, subItem?: ChecklistSubItem) => void;
  /** No step can be pressed meanwhile. */
  isLoading?: boolean;
};

/** Numbered steps, each of which opens when those before it are complete. */
export function ChecklistV2({ items, onItemPress, isLoading = false }: Props) {
  return (
    <View style={styles.list}>
      {items.map((item, index) => {
        const isComplete = isItemComplete(item);
        return (
          <ChecklistItemV2
            key={item.key}
            item={item}
            index={index}
            isComplete={isComplete}
            isDisabled={!isComplete && !isItemActive(items, index)}
            isLoading={isLoading}
            onPress={(pressed, subItem) => {
              const position = index + 1;
              onItemPress(position, pressed, subItem);
              const title = replaceSpacesAndSpecialChars(pressed.title);
              // Recordings are searched for names with this closing brace.
              addMetadata(SessionRecordingEventName.PLUS_ONBOARDING_CHECKLIST_ITEM_PRESS, {
                component: `PlusOnboardingChecklist_${position}_${title}}`,
              });
            }}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 } });
