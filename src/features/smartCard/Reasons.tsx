import { TavroText, useSide, useTexts } from '../../components';

/** Lists what the card can be used for. */
export function Reasons({ page }: { page: 'explain' | 'success' }) {
  const text = useTexts();
  const side = useSide();
  return (
    <>
      <TavroText style={side}>
        {text(
          `sc_${page}_first_description`,
          "It's your key in case of no battery in your phone or no internet reception",
        )}
      </TavroText>
      <TavroText style={side}>
        {text(
          `sc_${page}_second_description`,
          "It's takes a minute & you can quickly lock/unlock and avoid any extraction fees",
        )}
      </TavroText>
    </>
  );
}
