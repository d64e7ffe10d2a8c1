import { fullName } from '../../core/fullName';
import type { LoginEntry, RootState } from '../../store';

type Names = Pick<LoginEntry, 'fullMemberName' | 'firstName' | 'lastName'>;

/** The memberships of one person differ by it alone: it names the company that pays. */
export const memberName = ({ fullMemberName, firstName, lastName }: Names) =>
  fullMemberName || fullName(firstName, lastName);

/** For whom the app runs at this moment. */
export function activeMemberName({ db: { user, users } }: RootState) {
  const { customerToken, firstName, lastName } = user?.personal ?? {};
  const member = users?.find((one) => one.customerToken === customerToken);
  return memberName({ fullMemberName: member?.fullMemberName, firstName, lastName });
}
