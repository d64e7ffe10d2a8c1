import { listItemContainerRtlSUpport } from '../../core/rtl';
import { legacyIcons, tripIcons } from '../../icons';
import { HorizontalDivider } from '../layout/HorizontalDivider';
import { IconWithText } from '../lists/IconWithText';
import { ListItemContainer } from '../lists/ListItemContainer';
import { TavroHeader } from '../lists/TavroHeader';
import { Piece } from './Piece';
import { useSamples } from './samples';

export function ListPieces() {
  const words = useSamples();
  const side = listItemContainerRtlSUpport(words.language);
  const clock = { icon: 'clock', svgs: tripIcons };
  return (
    <>
      <Piece name="ListItemContainer">
        <ListItemContainer {...side} {...clock} title={words.car} subtitle={words.street} itemRight="₪24" />
        <HorizontalDivider />
        <ListItemContainer
          {...side}
          svgs={legacyIcons}
          icon="calendar"
          title={words.car}
          subtitle={words.street}
          status={words.status}
          isCancel={words.canceled}
          isBadge
          itemRight="12:30"
          iconRight={{ name: 'smallRightArrow', width: 7, height: 12 }}
          onRightIconPress={() => undefined}
        />
        <HorizontalDivider />
        <ListItemContainer {...side} {...clock} title={words.car} loading />
      </Piece>
      <Piece name="TavroHeader">
        <TavroHeader title={words.status} itemRight={words.notNow} />
      </Piece>
      <Piece name="IconWithText">
        <IconWithText
          icon={{ name: 'car', svgs: legacyIcons, width: 54, height: 30 }}
          text={words.kept}
          textStyle={{ textAlign: 'center' }}
        />
      </Piece>
    </>
  );
}
