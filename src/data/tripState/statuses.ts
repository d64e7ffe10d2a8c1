/** How far a reservation is, as the server numbers it. */
export const MainStatusEnum = { Pending: 0, Active: 1, Ready: 2, Ended: 3, Cancelled: 4 } as const;

/** How far its ride is. */
export const SecondaryStatusEnum = { Pending: 1, Ready: 20, StopOver: 30, Active: 40 } as const;
