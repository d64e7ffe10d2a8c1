import { SceneHeader } from '../../components';
import { backActions } from './backActions';
import { lightHeader, setSceneHeader } from './headers';
import type { HeaderRow } from './rows';

interface Props extends HeaderRow {
  params?: object;
}

/** The header that the route table asks for. */
export function RouteHeader({ title, look, back, shouldForceMethod, params }: Props) {
  const enabled = back !== 'hidden' && back !== 'disabled';
  const onPress = enabled && back ? () => backActions[back](params) : undefined;
  if (look === 'brand') return <SceneHeader title={title} onPress={onPress} />;
  const { containerStyle, titleStyle, iconColor } = lightHeader;
  const arrow = back === 'hidden' ? containerStyle.backgroundColor : iconColor;
  return setSceneHeader(title, onPress, containerStyle, titleStyle, arrow, enabled, shouldForceMethod);
}
