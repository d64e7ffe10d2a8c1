import type { TextStyle, ViewStyle } from 'react-native';

import { SceneHeader } from '../../components';
import { conf } from '../../core/editions';
import { IS_IOS } from '../../core/rtl';

const WHITE = '#ffffff';

/** A white bar with the edition's text colour. */
export const lightHeader = {
  containerStyle: {
    backgroundColor: WHITE,
    height: IS_IOS ? 115 : 85,
    paddingTop: IS_IOS ? 60 : 29,
    alignItems: 'stretch',
  } satisfies ViewStyle,
  titleStyle: {
    fontSize: 16,
    fontWeight: '500',
    lineHeight: 26,
    letterSpacing: 0,
    textAlign: 'center',
    color: conf.colors.textColor,
  } satisfies TextStyle,
  iconColor: conf.colors.textColor,
};

export const setSceneHeader = (
  title: string,
  onPress?: () => void,
  containerStyle?: ViewStyle,
  titleStyle?: TextStyle,
  iconColor?: string,
  enableBackButton?: boolean,
  shouldForceMethod?: boolean,
) => (
  <SceneHeader {...{ title, onPress, containerStyle, titleStyle, iconColor, enableBackButton, shouldForceMethod }} />
);
