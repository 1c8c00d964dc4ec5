import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { clipboard } from '@/platform/clipboard';
import { useAppSelector } from '@/state/hooks';
import { selectAppState } from '@/state/shared/selectors';

/** The clipboard's text as of the screen's last focus or the app's last return, and a setter of it. */
export function useClipboard(): [content: string, setContent: (content: string) => void] {
  const [content, setContent] = useState('');
  const appState = useAppSelector(selectAppState);

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: the text may have changed while the app was away
    useCallback(() => {
      clipboard.read().then(
        text => setContent(text || ''),
        () => setContent(''), // a browser asks the user first, who may refuse
      );
    }, [appState]),
  );

  return [content, setContent];
}
