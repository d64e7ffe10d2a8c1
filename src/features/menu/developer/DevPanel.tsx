import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { TavroText } from '../../../components';
import { restart } from '../../../platform/restart';
import { storage } from '../../../platform/storage';
import { useAppDispatch, useAppSelector } from '../../../store';
import { changeGetAllVehicles } from './changeGetAllVehicles';
import { chooseEnvironment, readEnvironment, type Environment } from './environment';

const environments: [Environment, string, string][] = [
  ['pod1', 'Pod 1', '#caf0f8'],
  ['pod2', 'Pod 2', '#ade8f4'],
  ['stage', 'stage', '#90e0ef'],
  ['prod', 'Prod', '#48cae4'],
];

interface OptionProps {
  label: string;
  color: string;
  isChosen: boolean;
  onPress: () => void;
}

const Option = ({ label, color, isChosen, onPress }: OptionProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.option, { backgroundColor: color }]}
  >
    <View style={styles.ring}>{isChosen && <View style={styles.mark} />}</View>
    <TavroText fontWeight={700} style={styles.label}>
      {label}
    </TavroText>
  </TouchableOpacity>
);

/** A panel for developers: which servers the app uses, and how it shows its texts. */
export function DevPanel() {
  const dispatch = useAppDispatch();
  const settings = useAppSelector(({ admin }) => admin.settings);
  const [environment, setEnvironment] = useState<string>();
  const [showsKeys, setShowsKeys] = useState(false);
  const getAllVehicles = settings?.getAllVehicles;

  useEffect(() => {
    readEnvironment().then(setEnvironment, console.warn);
    storage.getItem('isTransMod').then((mode) => setShowsKeys(mode === 'true'), console.warn);
  }, []);

  const toggleKeys = () => storage.setItem('isTransMod', String(!showsKeys)).then(restart, console.warn);

  return (
    <View style={styles.panel}>
      {environments.map(([name, label, color]) => (
        <Option
          key={name}
          {...{ label, color }}
          isChosen={environment === name}
          onPress={() => chooseEnvironment(name).catch(console.warn)}
        />
      ))}
      <Option label="Translations mod" color="#00b4d8" isChosen={showsKeys} onPress={toggleKeys} />
      <Option
        label="Change get all vehicles"
        color="#0096c7"
        isChosen={!!getAllVehicles}
        onPress={() => getAllVehicles != null && dispatch(changeGetAllVehicles(settings, !getAllVehicles))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { marginHorizontal: 30, marginTop: 20, gap: 8 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    gap: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: 'white',
  },
  ring: {
    width: 20,
    height: 20,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: 'white',
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: { width: 10, height: 10, borderRadius: 5, backgroundColor: 'white' },
  label: { color: 'white' },
});
