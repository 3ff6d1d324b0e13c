import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import whiteLabel from '../../config/white-label.json';
import type { Header, StackNavigation } from './useHeader';

/** A browser knows nothing of a screen but the title of its tab. */
export function useHeader(_: StackNavigation, { title }: Header) {
  useFocusEffect(
    useCallback(() => {
      document.title = title || whiteLabel.config.name;
    }, [title]),
  );
}
