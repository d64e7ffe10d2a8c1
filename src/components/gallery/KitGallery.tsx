import { useRef } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { conf } from '../../core/editions';
import { softGround } from '../../core/ink';
import { androidFlexDirection, textAlign } from '../../core/rtl';
import { SceneHeader } from '../header/SceneHeader';
import { TavroText } from '../TavroText';
import { BannerPieces } from './BannerPieces';
import { ButtonPieces } from './ButtonPieces';
import { InputPieces } from './InputPieces';
import { ListPieces } from './ListPieces';
import { LoadingPieces } from './LoadingPieces';
import { PopupPieces } from './PopupPieces';
import { useSamples } from './samples';
import { ScreenPieces } from './ScreenPieces';
import { ShapePieces } from './ShapePieces';
import { TextPieces } from './TextPieces';

const sections = {
  texts: TextPieces,
  buttons: ButtonPieces,
  popups: PopupPieces,
  lists: ListPieces,
  inputs: InputPieces,
  banners: BannerPieces,
  loading: LoadingPieces,
  shapes: ShapePieces,
  screens: ScreenPieces,
};

type SectionName = keyof typeof sections;
const names = Object.keys(sections) as SectionName[];

interface KitGalleryParams {
  /** The section to begin at. */
  section?: SectionName;
  /** The popup to open, by the name on its button. */
  overlay?: string;
}

/** All pieces of the kit in their states, to look at and to check. */
export default function KitGallery({ params = {} }: { params?: KitGalleryParams }) {
  const words = useSamples();
  const scroll = useRef<ScrollView>(null);
  const tabs = useRef<ScrollView>(null);
  const tops = useRef<Partial<Record<SectionName, number>>>({});
  const show = (name: SectionName, animated = true) => scroll.current?.scrollTo({ y: tops.current[name], animated });

  return (
    <View style={styles.page}>
      <SceneHeader title={words.title} />
      <View>
        <ScrollView
          ref={tabs}
          horizontal
          showsHorizontalScrollIndicator={false}
          onContentSizeChange={() => words.isHebrew && tabs.current?.scrollToEnd({ animated: false })}
          contentContainerStyle={[styles.tabs, { flexDirection: androidFlexDirection(words.language) }]}
        >
          {names.map((name) => (
            <TouchableOpacity key={name} accessibilityRole="button" onPress={() => show(name)} style={styles.tab}>
              <TavroText fontWeight={600}>{words[name]}</TavroText>
            </TouchableOpacity>
          ))}
        </ScrollView>
      </View>
      <ScrollView ref={scroll} contentContainerStyle={styles.sections}>
        {names.map((name) => {
          const Pieces = sections[name];
          return (
            <View
              key={name}
              onLayout={({ nativeEvent }) => {
                tops.current[name] = nativeEvent.layout.y;
                if (name === params.section) show(name, false);
              }}
              style={styles.section}
            >
              <View style={[styles.heading, { flexDirection: androidFlexDirection(words.language) }]}>
                <View style={[styles.mark, { backgroundColor: conf.colors.secondary }]} />
                <TavroText
                  accessibilityRole="header"
                  fontWeight="bold"
                  style={[styles.title, textAlign(words.language)]}
                >
                  {words[name]}
                </TavroText>
              </View>
              <Pieces overlay={params.overlay} />
            </View>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: softGround },
  tabs: { paddingHorizontal: 16, paddingVertical: 12, gap: 8 },
  tab: { minHeight: 42, justifyContent: 'center', paddingHorizontal: 16, borderRadius: 21, backgroundColor: 'white' },
  sections: { paddingHorizontal: 16, paddingBottom: 40, gap: 16 },
  section: { padding: 20, paddingBottom: 0, borderRadius: 24, backgroundColor: 'white' },
  heading: { alignItems: 'center', gap: 10, marginBottom: 18 },
  mark: { width: 6, height: 22, borderRadius: 3 },
  title: { fontSize: 18, flex: 1 },
});
