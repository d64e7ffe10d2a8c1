import { Subtitle, type SubtitleProps } from './Subtitle';

type Value = string | number;

interface SubtitleConditionalProps extends SubtitleProps {
  text?: Value;
  renderEval?: () => boolean;
  /** The subtitle shows when its text differs from all of these. */
  differentThen?: Value[];
}

export function SubtitleConditional({ text, renderEval, differentThen, ...rest }: SubtitleConditionalProps) {
  const differs = () =>
    Boolean(differentThen?.length) && differentThen!.every((value) => String(value) !== String(text));
  const isShown = renderEval ? renderEval() : differs();
  return isShown ? <Subtitle {...rest}>{text}</Subtitle> : null;
}
