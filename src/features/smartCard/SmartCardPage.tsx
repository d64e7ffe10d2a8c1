import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { FormPage, SceneHeader, SvgMarkup, TavroText } from '../../components';
import { hp } from '../../core/sizes';
import { pop } from '../../navigation/service';
import { useAppDispatch } from '../../store';
import { skipFlow } from './actions';
import { smartCardPictures } from './pictures';

const LINK = '#2b6fc0';
const LOW = 700;

export interface SmartCardParams {
  /** The ride for which the card is. */
  reservationId?: number;
}

interface SmartCardPageProps extends SmartCardParams {
  picture: keyof typeof smartCardPictures;
  header: string;
  title: string;
  button: string;
  onPress: () => void;
  onBack?: (() => void) | null;
  hasSkip?: boolean;
  isLoading?: boolean;
  /** Whether low phones leave the picture out, since the keyboard needs the room. */
  isPictureExtra?: boolean;
  link?: { text: string; onPress: () => void };
  children?: ReactNode;
}

export const SmallLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.link}>
    <TavroText style={styles.linkText}>{text}</TavroText>
  </TouchableOpacity>
);

/** The parts that all pages about the smart card share. */
export function SmartCardPage(props: SmartCardPageProps) {
  const { picture, header, title, button, onPress, onBack = pop, hasSkip, isLoading, link, children } = props;
  const dispatch = useAppDispatch();
  const skip = {
    text: 'sc_skip',
    style: styles.skip,
    onPress: () => dispatch(skipFlow(props.reservationId)),
  };
  return (
    <>
      <SceneHeader
        title={header}
        onPress={onBack ?? undefined}
        disaplyBackButton={!!onBack}
        rightSideHeader={hasSkip ? skip : undefined}
      />
      <FormPage
        button={button}
        isLoading={isLoading}
        onSubmit={onPress}
        below={link && <SmallLink {...link} />}
        contentStyle={styles.content}
      >
        <TavroText fontWeight={600} style={styles.title}>
          {title}
        </TavroText>
        {!(props.isPictureExtra && hp(100) < LOW) && (
          <View style={styles.picture}>
            <SvgMarkup xml={smartCardPictures[picture]} />
          </View>
        )}
        {children}
      </FormPage>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  title: { fontSize: 18, textAlign: 'center' },
  picture: { alignItems: 'center' },
  skip: { textDecorationLine: 'underline' },
  link: { minHeight: 44, alignSelf: 'center', justifyContent: 'center' },
  linkText: { fontSize: 15, color: LINK, textDecorationLine: 'underline' },
});
