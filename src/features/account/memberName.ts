import { fullName } from '../../core/fullName';
import type { LoginEntry, RootState } from '../../store';

type Names = Pick<LoginEntry, 'fullMemberName' | 'firstName' | 'lastName'>;

/**
 * The name of a membership. Where a company pays it names the company, which tells the memberships of one person apart.
 */
export const memberName = ({ fullMemberName, firstName, lastName }: Names) =>
  fullMemberName || fullName(firstName, lastName);

/** The name of the member who is active now. */
export function activeMemberName({ db: { user, users } }: RootState) {
  const { customerToken, firstName, lastName } = user?.personal ?? {};
  const member = users?.find((one) => one.customerToken === customerToken);
  return memberName({ fullMemberName: member?.fullMemberName, firstName, lastName });
}
