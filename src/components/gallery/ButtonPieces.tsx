import { StyleSheet } from 'react-native';

import { conf } from '../../core/editions';
import { appIcons, generalIcons, legacyIcons } from '../../icons';
import { Button } from '../Button';
import { ButtonCircle } from '../buttons/ButtonCircle';
import { ButtonIcon } from '../buttons/ButtonIcon';
import { ButtonPlain } from '../buttons/ButtonPlain';
import { ButtonTxtIc } from '../buttons/ButtonTxtIc';
import { CustomButton } from '../buttons/CustomButton';
import { TavroButton } from '../buttons/TavroButton';
import { Piece } from './Piece';
import { useSamples } from './samples';

export function ButtonPieces() {
  const words = useSamples();
  return (
    <>
      <Piece name="TavroButton: ready, disabled, busy" style={styles.wide}>
        <TavroButton buttonText={words.reserve} />
        <TavroButton buttonText={words.reserve} disabledCondition />
        <TavroButton buttonText={words.reserve} isLoading />
      </Piece>
      <Piece name="ButtonPlain" style={styles.gap}>
        <ButtonPlain>{words.reserve}</ButtonPlain>
        <ButtonPlain clickable={false} textStyle={{ color: conf.colors.textColor }}>
          {words.notNow}
        </ButtonPlain>
      </Piece>
      <Piece name="CustomButton: ready, disabled" style={styles.gap}>
        <CustomButton>{words.reserve}</CustomButton>
        <CustomButton disabled>{words.reserve}</CustomButton>
      </Piece>
      <Piece name="Button: ready, disabled" style={styles.row}>
        {[false, true].map((disabled) => (
          <Button
            key={`${disabled}`}
            disabled={disabled}
            buttonStyle={[styles.small, { backgroundColor: conf.colors.button }]}
            textStyle={styles.smallText}
          >
            {words.reserve}
          </Button>
        ))}
      </Piece>
      <Piece name="ButtonIcon, ButtonTxtIc" style={styles.row}>
        <ButtonIcon icon="search" path={legacyIcons} text={words.search} />
        {[false, true].map((loading) => (
          <ButtonTxtIc
            key={`${loading}`}
            name="calendar"
            svgs={legacyIcons}
            width={21}
            height={18}
            content={words.open}
            loading={loading}
            style={styles.textIcon}
          />
        ))}
      </Piece>
      <Piece name="ButtonCircle" style={styles.row}>
        <ButtonCircle name="settings" svgs={generalIcons} accessibilityLabel="settings" />
        <ButtonCircle
          name="locationPin"
          svgs={appIcons}
          isXmlSvg
          svgPrimaryColor={conf.colors.primary}
          svgSecondaryColor={conf.colors.secondary}
          accessibilityLabel="place"
        />
      </Piece>
    </>
  );
}

const styles = StyleSheet.create({
  wide: { marginHorizontal: -20 },
  gap: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  small: { height: 44, paddingHorizontal: 24, borderRadius: 12, justifyContent: 'center' },
  smallText: { color: 'white' },
  textIcon: { width: 'auto', borderRadius: 12, gap: 8 },
});
