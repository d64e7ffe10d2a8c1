import { memo, useState } from 'react';
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, Modal, TavroText, TextInput, useLanguage } from '../../../components';
import { fieldLook } from '../../../components/form/fieldLook';
import { conf } from '../../../core/editions';
import { ink } from '../../../core/ink';
import { isRtl } from '../../../core/rtl';
import { legacyIcons } from '../../../icons';
import { useLabels } from '../labels';
import { findCountries, type Country } from './countries';
import { CountryFlag } from './CountryFlag';

interface CountryPickerProps {
  visible: boolean;
  onPick: (country: Country) => void;
  onClose: () => void;
}

const ROW_HEIGHT = 56;
const rowAt = (_data: unknown, index: number) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index });

interface CountryRowProps {
  country: Country;
  onPick: CountryPickerProps['onPick'];
}

const CountryRow = memo(function CountryRow({ country, onPick }: CountryRowProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${country.name} ${country.callingCode}`}
      onPress={() => onPick(country)}
      style={styles.row}
    >
      <View style={styles.flag}>
        <CountryFlag code={country.code} />
      </View>
      <TavroText numberOfLines={1} style={styles.name}>
        {country.name}
      </TavroText>
      <TavroText style={styles.code}>{country.callingCode}</TavroText>
    </TouchableOpacity>
  );
});

function Countries({ onPick, onClose }: Omit<CountryPickerProps, 'visible'>) {
  const { top, bottom } = useSafeAreaInsets();
  const label = useLabels();
  const rtl = isRtl(useLanguage());
  const [search, setSearch] = useState('');

  return (
    <View style={[styles.page, { paddingTop: top + 12 }]}>
      <View style={styles.head}>
        <IconButton
          name="close"
          xml={legacyIcons.arrowLeft(conf.colors.textColor)}
          onPress={onClose}
          style={styles.close}
        />
        <View style={[fieldLook.box, styles.search]}>
          <TextInput
            value={search}
            onChangeText={setSearch}
            placeholder={label('search')}
            autoCorrect={false}
            style={[styles.searchText, { textAlign: rtl ? 'right' : 'left' }]}
          />
        </View>
      </View>
      <FlatList
        data={findCountries(search)}
        keyExtractor={({ code }) => code}
        getItemLayout={rowAt}
        initialNumToRender={15}
        windowSize={7}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
        ListEmptyComponent={<TavroText style={styles.none}>{label('noCountry')}</TavroText>}
        renderItem={({ item }) => <CountryRow country={item} onPick={onPick} />}
      />
    </View>
  );
}

/** Lists all countries with their calling codes. Each time it opens with an empty search. */
export const CountryPicker = ({ visible, onPick, onClose }: CountryPickerProps) => (
  <Modal visible={visible} animationType="slide" onRequestClose={onClose}>
    {/* The list fills the window, even where the page behind stands between the system's bars. */}
    <SafeAreaProvider>
      <Countries onPick={onPick} onClose={onClose} />
    </SafeAreaProvider>
  </Modal>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  head: { flexDirection: 'row', alignItems: 'center', paddingRight: 20, paddingBottom: 12 },
  close: { width: 56, height: 48, alignItems: 'center', justifyContent: 'center' },
  search: { flex: 1, height: 48 },
  searchText: { ...fieldLook.typed, flex: 1, minWidth: 0, paddingHorizontal: 14 },
  row: { flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingHorizontal: 20 },
  flag: { width: 42, alignItems: 'flex-start' },
  name: { flex: 1, fontSize: 16, textAlign: 'left' },
  code: { fontSize: 15, marginLeft: 12, writingDirection: 'ltr', color: ink.quiet },
  none: { margin: 24, textAlign: 'center', fontSize: 16 },
});
