import type { Ask } from '../../call';
import type { Plan } from '../../world/plans';

/** A plan as lists show it. */
export function planRecord({ headers, language, region }: Ask, { id, name }: Plan) {
  const picture = `http://${headers.host}/sandbox/plans/${language}/${id}.svg?region=${region}`;
  return { id, name, pricePlanImage: picture, pricePlanDetailedImage: picture };
}
