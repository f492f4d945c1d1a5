import { Body16, type Color, onKeys, openURL } from '@tornelo/tornelo-ui';
import { StyleSheet } from 'react-native';

const WEB_ADDRESS = /(?:https?:\/\/(?:www\.|(?!www))|www\.)[a-z\d](?:[a-z\d-]*[a-z\d])?\.\S{2,}/i;

/** The web address inside a word, without the punctuation of the sentence around it. */
export const addressIn = (word: string) => {
  const [found] = WEB_ADDRESS.exec(word) ?? [];
  if (!found) return;
  const address = found.replace(found.includes('(') ? /[.,;:!?»"]+$/ : /[.,;:!?»")]+$/, '');
  return /^www\./i.test(address) ? `https://${address}` : address;
};

/** A text as pieces for one text block: the words that hold a web address open it. */
export const Hyperlink = (text: string, color: Color) =>
  // Left whole, a text is read out in one go and never breaks before its "?".
  (WEB_ADDRESS.test(text) ? text.split(/( )/) : [text]).map((word, index) => {
    const address = addressIn(word);
    if (!address) return word;
    const open = () => void openURL(address);
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a word is its place
      <Body16 key={index} role="link" color={color} style={styles.link} onPress={open} {...onKeys({ Enter: open })}>
        {word}
      </Body16>
    );
  });

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
