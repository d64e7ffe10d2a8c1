import { textAlign } from '../../core/rtl';
import { Badge } from '../lists/Badge';
import { ListItemTriple } from '../lists/ListItemTriple';
import { Subtitle } from '../lists/Subtitle';
import { SubtitleConditional } from '../lists/SubtitleConditional';
import { Title } from '../lists/Title';
import { TavroText } from '../TavroText';
import { Piece } from './Piece';
import { useSamples } from './samples';

export function TextPieces() {
  const words = useSamples();
  const side = textAlign(words.language);
  return (
    <>
      <Piece name="TavroText: regular, semi, bold">
        <TavroText style={side}>{words.kept}</TavroText>
        <TavroText fontWeight="semi" style={side}>
          {words.kept}
        </TavroText>
        <TavroText fontWeight="bold" style={side}>
          {words.kept}
        </TavroText>
      </Piece>
      <Piece name="TavroText with a bold span">
        <TavroText style={[{ fontSize: 16 }, side]}>{words.bold}</TavroText>
      </Piece>
      <Piece name="Title, Subtitle, Badge">
        <Title textStyle={side}>{words.car}</Title>
        <Subtitle textStyle={side}>{words.street}</Subtitle>
        <Subtitle isCancel={words.canceled}>{words.street}</Subtitle>
        <Subtitle isCancel={words.canceled} isBadge>
          {words.street}
        </Subtitle>
        <Badge badgeBackgroundStyle={{ alignSelf: 'flex-start', marginTop: 6 }} />
      </Piece>
      <Piece name="ListItemTriple, SubtitleConditional">
        <ListItemTriple title1={words.car} title2={words.street} title3={words.status} />
        <SubtitleConditional text={words.done} renderEval={() => true} />
      </Piece>
    </>
  );
}
