/** What the server made of a lock or unlock; a lost one it may have carried out or not. */
export type DoorsOutcome = 'accepted' | 'refused' | 'lost';
