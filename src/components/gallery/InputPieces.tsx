import { useState } from 'react';

import { DatesUtils } from '../../core/dates';
import { legacyIcons } from '../../icons';
import { CustomButton } from '../buttons/CustomButton';
import { CustomDatePicker } from '../datePicker/CustomDatePicker';
import { CodeCells } from '../form/CodeCells';
import { Field } from '../form/Field';
import { useFields } from '../form/useFields';
import { BigTextInput } from '../inputs/BigTextInput';
import { Input } from '../inputs/Input';
import { SearchBox } from '../inputs/SearchBox';
import { CardSection } from '../layout/CardSection';
import { Rating } from '../rating/Rating';
import { Piece } from './Piece';
import { useSamples } from './samples';

export function InputPieces() {
  const words = useSamples();
  const [text, setText] = useState('');
  const [date, setDate] = useState(() => new Date());
  const [isOpen, setOpen] = useState(false);
  const { fields } = useFields({
    right: {},
    wrong: { first: words.street, isWrong: () => true, message: words.search, isMarkedWhileTyping: true },
  });
  const field = { value: text, onChangeText: setText };
  const search = {
    ...field,
    placeholder: words.search,
    icon: 'search',
    path: legacyIcons,
    selectedLanguage: words.language,
  };

  return (
    <>
      <Piece name="SearchBox: ready, busy, with a text to apply" style={{ gap: 10 }}>
        <SearchBox {...search} />
        <SearchBox {...search} apply={words.apply} isLoading />
        <SearchBox {...search} value={words.street} apply={words.apply} />
      </Piece>
      <Piece name="Field: at rest, and wrong once it was left">
        <Field field={fields.right} label={words.note} />
        <Field field={fields.wrong} label={words.street} />
      </Piece>
      <Piece name="CodeCells">
        <CodeCells value="12" isFocused isWrong={false} />
      </Piece>
      <Piece name="Input">
        <CardSection>
          <Input {...field} placeholder={words.search} />
        </CardSection>
      </Piece>
      <Piece name="BigTextInput">
        <BigTextInput {...field} placeholderTxt={words.note} isRTL={words.isHebrew} />
      </Piece>
      <Piece name="CustomDatePicker">
        <CustomButton onPress={() => setOpen(true)}>
          {DatesUtils.getDateForDisplayDayMonthYearHourMin(date, DatesUtils.dateFormat.dayMonthYearHourMin)}
        </CustomButton>
        {isOpen && (
          <CustomDatePicker
            isVisible
            mode="datetime"
            dateTime={date}
            onCancel={() => setOpen(false)}
            onDateConfirm={(chosen) => {
              setDate(chosen);
              setOpen(false);
            }}
          />
        )}
      </Piece>
      <Piece name="Rating">
        <Rating rating={3} />
      </Piece>
    </>
  );
}
