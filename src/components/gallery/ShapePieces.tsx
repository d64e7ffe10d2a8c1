import { StyleSheet } from 'react-native';

import { conf } from '../../core/editions';
import { appIcons, legacyIcons, svgIcons, tripIcons } from '../../icons';
import { Icon } from '../icon/Icon';
import { SvgIcon } from '../icon/SvgIcon';
import { Card } from '../layout/Card';
import { CardBody } from '../layout/CardBody';
import { CardTitle } from '../layout/CardTitle';
import { Circle } from '../layout/Circle';
import { Row } from '../layout/Row';
import { TavroText } from '../TavroText';
import { Piece } from './Piece';
import { useSamples } from './samples';

export function ShapePieces() {
  const words = useSamples();
  const paint = { colorA: conf.colors.primary, colorB: conf.colors.secondary };
  return (
    <>
      <Piece name="Card, CardTitle, CardBody">
        <Card style={styles.card}>
          <CardTitle titleStyle={{ fontSize: 20 }}>{words.question}</CardTitle>
          <CardBody>
            <TavroText style={{ textAlign: 'center' }}>{words.kept}</TavroText>
          </CardBody>
        </Card>
      </Piece>
      <Piece name="Icon, SvgIcon, Circle">
        <Row style={{ alignItems: 'center' }}>
          <Icon name="clock" svgs={tripIcons} width={21} height={21} fill={conf.colors.primary} />
          <Icon name="popUpX" svgs={legacyIcons} width={18} height={18} />
          <SvgIcon name="locationPin" svgs={appIcons} svgType="xml" colors={paint} />
          <SvgIcon name="infoSvg" svgs={svgIcons} svgType="xml" colors={paint} />
          <SvgIcon name="noSuchIcon" svgs={svgIcons} />
          <Circle radios={18} color={conf.colors.primary} />
        </Row>
      </Piece>
    </>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 0, minHeight: 200, borderRadius: 30 } });
