import { useEffect, useRef } from 'react';

const HOST = /^(?:https?:\/\/)?([a-z\d]+(?:(?:-+|\.)[a-z\d]+)*)/i;
const NUMBERS = /^(?:\d{1,3}\.){3}\d{1,3}$/;
const REST = /^(?::\d+)?(?:\/[-a-z\d%_.~+]*)*(?:\?[;&a-z\d%_.~+=-]*)?(?:#[-a-z\d_]*)?$/i;

/** Whether a host ends like a domain: in two letters or more. Two alone must follow a dot, not a hyphen. */
function isDomain(host: string) {
  const end = host.slice(Math.max(host.lastIndexOf('.'), host.lastIndexOf('-')) + 1);
  const afterDot = host.charAt(host.length - end.length - 1) === '.';
  return /[a-z]{2}$/i.test(end) && (afterDot || end.length > 2);
}

/** True when the whole text is a web address; a bare word such as "Error" counts as one. */
export function isURL(text: string) {
  const found = HOST.exec(text);
  if (!found) return false;
  const rest = text.slice(found[0].length);
  return (isDomain(found[1]) || NUMBERS.test(found[1])) && REST.test(rest);
}

/** The message of a failure, which may be anything. */
export const messageOf = (error: unknown) => (error as Error | undefined)?.message;

const hexDigit = () => Math.floor(Math.random() * 16).toString(16);

/** A random id for correlation and list keys, grouped like a UUID. */
export const uuid = () => '8-4-4-4-12'.replace(/\d+/g, (length) => Array.from({ length: +length }, hexDigit).join(''));

const attribute = (name: string) => (svg: string) =>
  new RegExp(`${name}="([^"]*)"`).exec(svg.replace(/\\/g, ''))?.[1] ?? null;

export const svgUtils = {
  dPathExtract: attribute('\\bd'),
  transformExtract: attribute('transform'),
};

/** A shorter delay, or none, would keep the phone and perhaps the server busy. */
const SHORTEST_DELAY = 1000;
/** A longer delay overflows the timer, which then fires at once. */
const LONGEST_DELAY = 2 ** 31 - 1;

/** Repeats the latest callback while the screen is shown, once a second at most; a delay of null pauses. */
export function useInterval(callback: () => unknown, delay: number | null) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  }, [callback]);
  useEffect(() => {
    if (delay === null) return undefined;
    const period = Math.min(Math.max(Number(delay) || 0, SHORTEST_DELAY), LONGEST_DELAY);
    const timer = setInterval(() => latest.current(), period);
    return () => clearInterval(timer);
  }, [delay]);
}
