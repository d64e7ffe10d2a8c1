import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { framed } from './framed';
import { Subtitle } from './Subtitle';

interface ListItemTripleProps {
  title1?: string | null;
  title2?: string | null;
  title3?: string | null;
  title1Style?: StyleProp<TextStyle>;
  title2Style?: StyleProp<TextStyle>;
  title3Style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  subtitleNumLine?: number;
}

/** Up to three grey lines. An empty text leaves its line out, an absent one leaves it blank. */
export const ListItemTriple = ({ containerStyle, subtitleNumLine, ...lines }: ListItemTripleProps) => (
  <View style={containerStyle}>
    {([1, 2, 3] as const).map((place) => {
      const line = lines[`title${place}`];
      return line === '' || line === null ? null : (
        <Subtitle key={place} textStyle={lines[`title${place}Style`]} numberOfLines={subtitleNumLine}>
          {framed(line)}
        </Subtitle>
      );
    })}
  </View>
);
