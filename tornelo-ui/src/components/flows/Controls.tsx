import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SegmentedControlHandle } from '../choices/SegmentedControl';
import { TabControl, type TabControlProps } from '../choices/TabControl';
import type { IconName } from '../icons/Icon';
import { type Scene, TabView } from './TabView';

interface TabHandle extends SegmentedControlHandle {
  currentIndex: number;
}

interface TabProps extends Omit<TabControlProps, 'ref' | 'values' | 'onChange'> {
  ref?: Ref<TabHandle>;
  /** Hidden views have no tab and do not count in the indexes. */
  renderScene: (Scene & { icon?: IconName; hidden?: boolean })[];
  onChange?: (index: number) => void;
}

/** Draws the chosen view only. */
const Tab = ({ ref, renderScene, onChange, defaultIndex = 0, containerStyle, onAnimationComplete }: TabProps) => {
  const [currentIndex, setCurrentIndex] = useState(defaultIndex);
  const bar = useRef<SegmentedControlHandle>(null);
  const scenes = renderScene.filter(({ hidden }) => !hidden);
  const scene = scenes[currentIndex];

  useImperativeHandle(ref, () => ({
    navigateToIndex: (index) => bar.current?.navigateToIndex(index),
    currentIndex,
  }));

  return (
    <View style={[styles.box, containerStyle]}>
      <TabControl
        ref={bar}
        values={scenes}
        defaultIndex={defaultIndex}
        onAnimationComplete={onAnimationComplete}
        onChange={(index) => {
          onChange?.(index);
          setCurrentIndex(index);
        }}
      />
      <View key={scene?.title} role="tabpanel" accessibilityLabel={scene?.title} style={styles.box}>
        {scene?.view()}
      </View>
    </View>
  );
};

/** Ways to switch between the views of one page. */
export const Controls = { Segmented: TabView, Tab, TabControl };

const styles = StyleSheet.create({ box: { flex: 1 } });
