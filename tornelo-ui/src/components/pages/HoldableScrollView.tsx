import { createContext, type Ref, useState } from 'react';
import { Platform, ScrollView, type ScrollViewProps } from 'react-native';

/** Keeps the page around still, or lets it scroll again. */
export const HoldPage = createContext<((isHeld: boolean) => void) | undefined>(undefined);

/** iOS also scrolls a page on which a finger drags something sideways, so what is dragged holds the page. */
export const HoldableScrollView = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => {
  const [isHeld, hold] = useState(false);
  return (
    <HoldPage value={Platform.OS === 'ios' ? hold : undefined}>
      <ScrollView {...props} scrollEnabled={isHeld ? false : props.scrollEnabled} />
    </HoldPage>
  );
};
