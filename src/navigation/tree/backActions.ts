import { tripOfPage } from '../../data';
import { Actions } from '../service';

/** What the arrow of a header does, by the names that the route table uses. */
export const backActions = {
  map: () => Actions.main(),

  /** To the map, where the menu opens again if the screen was opened from it. */
  menu(params?: { gotFromMenu?: boolean }) {
    Actions.main({ type: 'reset' });
    if (params?.gotFromMenu === true) Actions.drawerOpen();
  },

  /** One back, to a screen that draws itself anew with what was chosen since. */
  redrawn() {
    Actions.pop();
    Actions.refresh();
  },

  account: () => Actions.editInfo(),

  redrawnAccount() {
    Actions.editInfo();
    Actions.refresh();
  },

  login: () => Actions.newLogin(),

  /** From the page for a code to that for the number. The one for the code closes, so that no way back leads there. */
  phoneLogin() {
    Actions.main();
    Actions.phoneLogin();
  },

  drivingA2A: () => Actions.drivingA2A({ reservationId: tripOfPage() }),
  drivingA2B: () => Actions.navigateTo('drivingA2B'),
};

export type BackAction = keyof typeof backActions;
