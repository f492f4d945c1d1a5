import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

/** The least app that has a first screen and a next one: what `npm run bench` measures ours against. */
const Blank = () => {
  const [next, setNext] = useState(false);
  return (
    <View>
      <Text>{next ? 'Next' : 'First'}</Text>
      <Pressable role="button" onPress={() => setNext(true)}>
        <Text>Go</Text>
      </Pressable>
    </View>
  );
};

registerRootComponent(Blank);
