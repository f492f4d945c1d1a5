import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

/** The smallest app with two screens: the baseline of `npm run bench`. */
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
